import { Vq } from "../../framework";
import { clearStoneMaskTexture, type StockStoneData } from "../store";
import { getRentForDay, getTotalLoan } from "./gold";
import { KeltoData } from "./kelto-data";
import { refreshStonesForBuy } from "./offer";
import { pushJadeToSell } from "./on-sale";
import { resetAllCustomersForNewDay } from "./sell-customers";

export interface DaySettlementResult {
  rent: number;
  loan: number;
  totalPaid: number;
  jadeCount: number;
  newDay: number;
}

/** The caller must check the balance. With `waive`, neither rent nor loans are paid. */
export function settleDayEnd(waive = false): DaySettlementResult {
  const record = KeltoData.inst;
  const [rent, loan] = [getRentForDay(record.day), getTotalLoan()];
  const totalPaid = waive ? 0 : rent + loan;
  const onSaleBefore = record.sell.length;
  for (const stone of record.stock) if (stone.sent) fetchFromCarver(stone);
  const jadeCount = record.sell.length - onSaleBefore;
  record.stock = record.stock.filter(({ sent }) => !sent);
  record.gold -= totalPaid;
  record.loan = [];
  record.day++;
  // `platform` is undefined in simulations and tests.
  Vq.platform?.setRankData(record.gold);
  refreshStonesForBuy();
  resetAllCustomersForNewDay();
  const paid = `扣款=${totalPaid}(租${rent}+贷${loan})`;
  console.log(`[KeltoData] 日结完成 → day=${record.day} ${paid} 玉器=${jadeCount} gold=${record.gold}`);
  return { rent, loan, totalPaid, jadeCount, newDay: record.day };
}

function fetchFromCarver(source: StockStoneData): void {
  const { seed, quality } = source;
  for (const { type, price = 0, stoneWorld, jadeWorld } of source.jades ?? []) {
    if (!stoneWorld && !jadeWorld) {
      console.warn(`[KeltoData] 日结跳过：jade 缺 makeWorld/stoneLoc（旧档需重新加工） seed=${seed} type=${type}`);
      continue;
    }
    const scale = source.scale > 0 ? source.scale : 1;
    const stone = { quality, seed, price: source.price, skinned: true, scale, sent: false };
    const loc = { x: 0, y: 0, rot: 0, scale: 1 };
    pushJadeToSell({ type, loc, stoneWorld, jadeWorld, sellPlaced: false, price, stone });
  }
  clearStoneMaskTexture(source);
}
