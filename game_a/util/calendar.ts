import { clock } from "#engine/time";
import { OneDayTime } from "./constants";

/** Monday is 1, Sunday 7. */
const weekdayOf = (date: Date) => date.getDay() || 7;

/** Whether the times are on different days in the local time zone. */
export function isCrossDay(time: number, other: number): boolean {
  return new Date(time).toDateString() !== new Date(other).toDateString();
}

/** Whether a Monday has begun between them. Times in different months always count as different weeks. */
export function isCrossWeek(earlier: number, later: number): boolean {
  const [from, to] = [new Date(earlier), new Date(later)];
  if (from.getFullYear() !== to.getFullYear() || from.getMonth() !== to.getMonth()) return true;
  return weekdayOf(from) + to.getDate() - from.getDate() > 7;
}

/** Milliseconds until the next midnight in local time. */
export function getDayLeft(date = clock.date()): number {
  const seconds = (date.getHours() * 60 + date.getMinutes()) * 60 + date.getSeconds();
  return OneDayTime - seconds * 1000 - date.getMilliseconds();
}

/** The time at which the next Monday begins. */
export function getWeekEndTime(date = clock.date()): number {
  return date.getTime() + getDayLeft(date) + (7 - weekdayOf(date)) * OneDayTime;
}
