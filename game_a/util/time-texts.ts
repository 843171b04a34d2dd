/*
 * Formats durations as clock-like texts. The functions take milliseconds, except that those ending
 * in `_Sec` take seconds and `formatTime` does so on request. All of them get their fields from
 * `split`, and only `formatTime` removes whole days first; elsewhere the hours go on past 24.
 */
import { clock } from "#engine/time";
import { OneDayTime, OneHourTime } from "./constants";

const twoDigits = (count: number) => String(count).padStart(2, "0");

/**
 * Negative times count as 0 and fractions of a second are cut off. 3,725,000 ms are 3725 s: 1
 * hour, 62 % 60 = 2 minutes and 5 seconds.
 */
function split(milliseconds: number): [hours: number, minutes: number, seconds: number] {
  const seconds = Math.floor(Math.max(0, milliseconds) / 1000);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
}

/** "01:02:03", or "02:03" if `short`. Whole days are dropped. */
export function formatTime(time = clock.wallTime, short = false, inSeconds = false): string {
  return formatSeconds((inSeconds ? time * 1000 : time) % OneDayTime, short);
}

/** For milliseconds: "25:02:03", or "02:03" if `short`. */
export function formatSeconds(milliseconds: number, short = false): string {
  const fields = split(milliseconds).map(twoDigits);
  // `short` drops the hours even if they aren't 0: 3,725,000 ms become "02:05".
  return fields.slice(short ? 1 : 0).join(":");
}

/** "01:02:03", or "02:03" for less than an hour. */
export function toHHMMSS(milliseconds: number): string {
  return formatSeconds(milliseconds, milliseconds < OneHourTime);
}

export function toHHMMSSCN(milliseconds: number): string {
  const [hours, minutes, seconds] = split(milliseconds);
  return `${hours > 0 ? `${hours}时` : ""}${minutes}分${seconds}秒`;
}

export function toHHMMSS_Sec(seconds: number): string {
  return toHHMMSS(seconds * 1000);
}

export function toHHMMSSCN_Sec(seconds: number): string {
  return toHHMMSSCN(seconds * 1000);
}
