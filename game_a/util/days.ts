import { clock } from "#engine/time";
import { OneDayTime } from "./constants";
import { formatSeconds, formatTime } from "./time-texts";

const atHour = (time: number, hour: number) => new Date(time).setHours(hour, 0, 0, 0);

/** Days in the local calendar since a time; negative for a future time. */
export function getDayPass(time: number, hour = 1): number {
  // Rounded, since days on which daylight saving time changes are an hour shorter or longer.
  return Math.round((atHour(clock.wallTime, hour) - atHour(time, hour)) / OneDayTime);
}

export function isOneDayPass(time: number, hour = 1): boolean {
  return getDayPass(time, hour) >= 1;
}

export function isOneDayPass24(time: number): boolean {
  return isOneDayPass(time, 0);
}

/** Time left until a day after `time`, or until that hour of its date. */
export function getTimeLeftStr(time: number, hour = 0): string {
  return formatSeconds((hour ? atHour(time, hour) : time) + OneDayTime - clock.wallTime);
}

export function getTimeDifference(start: number, end: number): string {
  return formatTime(end - start);
}
