/*
 * Checks that a stored date is repaired and then advanced. Without constants a step takes 1 second
 * and adds 5 minutes, so 1.5 seconds contain one step.
 */
import { expect, it } from "vitest";
import { loop } from "#engine/time";
import { CalendarMgr } from "./calendar-mgr";
import { Core } from "./core";
import { startGame } from "./rules/test-game";

it.each([
  [null, "第 1 天", "08:05"],
  [{ date: 7, hour: 8, minute: 55 }, "第 7 天", "09:00"],
  [{ date: 99, hour: 23, minute: 55 }, "第100天", "00:00"],
  [{ date: 3, hour: "noon", minute: 10 }, "第 3 天", "08:15"],
  [{ date: 3, hour: 12 }, "第 3 天", "12:05"],
])("after %j comes %s, %s", async (stored, date, time) => {
  await startGame({ Constant: [] });
  Core.data.initData({ calendarData: stored });
  const calendar = new CalendarMgr();
  calendar.init();
  // The second call must replace the first timer; two timers would add 10 minutes.
  calendar.init();
  await loop.step(1.5);
  expect([calendar.date, calendar.time]).toEqual([date, time]);
  calendar.pause();
});
