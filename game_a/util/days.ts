import { clock } from "#engine/time";
import { OneDayTime } from "./constants";
import { formatSeconds, formatTime } from "./time-texts";

const atHour = (time: number, hour: number) => new Date(time).setHours(hour, 0, 0, 0);

/** Days of the local calendar since a time; below 0 for one to come. */
export function getDayPass(time: number, hour = 1): number {
  // Rounded, since a day on which the clocks are changed is an hour short or long.
  return Math.round((atHour(clock.wallTime, hour) - atHour(time, hour)) / OneDayTime);
}

export function isOneDayPass(time: number, hour = 1): boolean {
  return getDayPass(time, hour) >= 1;
}

export function isOneDayPass24(time: number): boolean {
  return isOneDayPass(time, 0);
}

/** Until a day after the time, or after that hour of its date. */
export function getTimeLeftStr(time: number, hour = 0): string {
  return formatSeconds((hour ? atHour(time, hour) : time) + OneDayTime - clock.wallTime);
}

export function getTimeDifference(start: number, end: number): string {
  return formatTime(end - start);
}
