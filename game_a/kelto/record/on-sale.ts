import { rollSellJadeDisplayLoc } from "../geometry";
import { getGold } from "./gold";
import { KeltoData, type SellJadeData } from "./kelto-data";

export function pushJadeToSell(jade: SellJadeData): void {
  KeltoData.inst.sell.push(jade);
  KeltoData.save();
}

/** Returns null, and changes nothing, if there is no carving with that index. */
export function sellJadeAt(index: number, price: number): SellJadeData | null {
  const { sell } = KeltoData.inst;
  const jade = sell[index];
  if (!jade) return null;
  sell.splice(index, 1);
  getGold(price);
  return jade;
}

export function ensureSellJadeDisplayLocs(): void {
  for (const jade of KeltoData.inst.sell) {
    if (jade.sellPlaced) continue;
    jade.loc = rollSellJadeDisplayLoc();
    jade.sellPlaced = true;
    KeltoData.save();
  }
}
