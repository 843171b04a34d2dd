import { clock } from "#engine/time";
import { OneDayTime } from "./constants";

/** Monday is 1, Sunday 7. */
const weekdayOf = (date: Date) => date.getDay() || 7;

/** Whether two times lie on different days of the local calendar. */
export function isCrossDay(time: number, other: number): boolean {
  return new Date(time).toDateString() !== new Date(other).toDateString();
}

/** Whether a Sunday has ended between them. Another month always counts as another week. */
export function isCrossWeek(earlier: number, later: number): boolean {
  const [from, to] = [new Date(earlier), new Date(later)];
  if (from.getFullYear() !== to.getFullYear() || from.getMonth() !== to.getMonth()) return true;
  return weekdayOf(from) + to.getDate() - from.getDate() > 7;
}

/** Milliseconds to the next midnight, by the clock on the wall. */
export function getDayLeft(date = clock.date()): number {
  const seconds = (date.getHours() * 60 + date.getMinutes()) * 60 + date.getSeconds();
  return OneDayTime - seconds * 1000 - date.getMilliseconds();
}

/** When the next Monday begins. */
export function getWeekEndTime(date = clock.date()): number {
  return date.getTime() + getDayLeft(date) + (7 - weekdayOf(date)) * OneDayTime;
}
