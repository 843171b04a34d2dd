import type { UiObject } from "#engine/ui";
import { playAudio } from "../audio";
import { RentConfig } from "../tables";
import { LoanPerday, LoanTotal } from "../tuning";
import { KeltoData } from "./kelto-data";

/** Added for each day after the last row of the table. */
const RENT_RISE = 1000;

export function getGold(amount: number): void {
  KeltoData.inst.gold += amount;
  KeltoData.save();
  console.log("金币获得了", KeltoData.inst.gold);
  playAudio("maichu");
}

/** Returns false, and takes nothing, if there isn't enough gold. */
export function spendGold(price: number): boolean {
  if (KeltoData.inst.gold < price) return false;
  KeltoData.inst.gold -= price;
  KeltoData.save();
  console.log("金币支付了", KeltoData.inst.gold);
  playAudio("mairu");
  return true;
}

export function updateGold(label: Pick<UiObject, "text">): void {
  label.text = String(KeltoData.inst.gold);
}

export function addLoan(): void {
  KeltoData.inst.loan.push({ count: LoanPerday, day: 10 });
  getGold(LoanTotal);
}

export function getRentForDay(day: number): number {
  const row = RentConfig.dataList.find((row) => row.day === day);
  const last = RentConfig.lastData;
  if (row || !last) return row?.rent ?? 0;
  return last.rent + RENT_RISE * (day - last.day);
}

export function getTotalLoan(): number {
  return KeltoData.inst.loan.reduce((sum, { count }) => sum + (count ?? 0), 0);
}

export function getTotalDueToday(): number {
  return getRentForDay(KeltoData.inst.day) + getTotalLoan();
}
