import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { clock } from "#engine/time";
import { Logger, LogType } from "./logger";

const spies = (["log", "warn", "error"] as const).map((channel) =>
  vi.spyOn(console, channel).mockImplementation(() => {}),
);

class Shop {
  open(): void {
    Logger.logModel({ gold: 1 }, "游戏数据");
  }
}

beforeEach(() => {
  clock.wallTime = new Date(2026, 0, 1, 9, 5, 3, 42).getTime();
  for (const spy of spies) spy.mockClear();
});

afterEach(() => Logger.init());

it("adds time and caller to a line, and doesn't change the message", () => {
  new Shop().open();
  Logger.warn("low");
  expect(spies[0].mock.calls).toEqual([
    ["%c[09:05:03:042][数据日志][Shop->open]:游戏数据: ", "color:Violet;", { gold: 1 }],
  ]);
  expect(spies[1].mock.calls).toEqual([[expect.stringMatching(/^\[09:05:03:04\d\]:$/), "low"]]);
});

it("writes nothing for disabled categories", () => {
  Logger.setTags(LogType.Net | LogType.Config | LogType.Model);
  Logger.error("lost");
  Logger.logView("page");
  Logger.logNet("sent");
  expect(spies.map((spy) => spy.mock.calls.length)).toEqual([1, 0, 0]);
});
