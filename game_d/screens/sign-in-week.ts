import { clock } from "#engine/time";
import { GlobalData } from "../global";
import { lockedOrdinarySkins } from "./skins";

export const SignRewards = [200, 300, 500, 500, 500, 500, 500];
export const DAYS = SignRewards.length;

export type DayState = "signed" | "today" | "coming";

export function today() {
  const date = clock.date();
  return { day: date.getDate(), month: date.getMonth(), year: date.getFullYear() };
}

export function checksign(): boolean {
  const [last, now] = [GlobalData.data.lastsignday, today()];
  return last.day === now.day && last.month === now.month && last.year === now.year;
}

/** The state of the seven days. A week that was completed today is shown as complete until tomorrow. */
export function signInWeek() {
  const { signday, getsignskin } = GlobalData.data;
  const isSigned = checksign();
  const signed = signday % DAYS || (isSigned ? DAYS : 0);
  const isSkinWeek = Math.floor((signday - signed) / DAYS) === Math.floor(getsignskin / DAYS);
  const isskin = isSkinWeek && (signday > getsignskin || lockedOrdinarySkins().length > 0);
  const stateOf = (day: number): DayState =>
    day < signed ? "signed" : day === signed && !isSigned ? "today" : "coming";
  return {
    isSigned,
    /** The prize of the sixth day is a skin. */
    isskin,
    isSkinToday: isskin && signday === getsignskin,
    gold: SignRewards[signday % DAYS],
    days: SignRewards.map((_, day) => stateOf(day)),
  };
}
