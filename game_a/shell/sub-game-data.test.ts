/*
 * Plays through the life of a sub-game with a puzzle that exists only in memory: opening its list,
 * entering a level, waiting out the cooldown, unlocking by videos, and being refused. The setup
 * runs once and brings up the platform, the save data and the tables. The `show` methods of the
 * two views are replaced by mocks, so the tests check the arguments that the views receive. The
 * clock and the loop move when a test moves them, and the save record is renewed before each test.
 */
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { assets, DATA } from "#engine/assets";
import { Node, scenes } from "#engine/node";
import { storage } from "#engine/page";
import { clock, loop } from "#engine/time";
import platformConfig from "../assets/resources/platform";
import {
  AutoConfigSetter,
  CommonSaveData,
  ConfigTable,
  DATAHelper,
  GameStateBase,
  rowsById,
  SubGameConfig,
  TimeManager,
  Vq,
} from "../framework";
import { GameEntry } from "../framework/state/game-entry";
import { VqCommon } from "../sdk";
import { SubGameData } from "./sub-game-data";
import { SubGameInfo } from "./sub-game-info";
import { regSubGame, type SubLevelRow } from "./sub-game-registry";
import { SubLevelsView, TipsSubGameView } from "./sub-games";

/**
 * Both ids get a row in the config, but only 2 gets a state class. Id 3 therefore passes the row
 * lookup and fails at the registry.
 */
const [PUZZLE, UNREGISTERED] = [2, 3];
const HALF_AN_HOUR = 1_800_000;
const Levels = new ConfigTable<SubLevelRow>("Levels");
const entered = vi.fn();
const toast = vi.fn();
const [showLevels, showCooldown] = [vi.fn(), vi.fn()];

@regSubGame(PUZZLE, "puzzle", Levels)
class Puzzle extends GameStateBase {
  readonly bundle = "puzzle";

  protected _doEnterState = entered;
  protected _doDestroy(): void {}
}

beforeAll(async () => {
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  // The videos needed run from 0 for level 1 to 4 for level 5, and level 4 alone has an outline,
  // which makes it hot.
  const levels = [1, 2, 3, 4, 5].map((id) => ({ id, name: `第${id}关`, ad: id - 1, outline: id === 4 && "red" }));
  const puzzle = [DATA.at({ "config/Levels": rowsById(levels) })];
  assets.declare({ made: null, bundles: { puzzle: async () => ({ default: puzzle }) } });
  AutoConfigSetter.declare("puzzle", [Levels]);
  const row = { name: "拼图", icon: "icon/pd", bundle: "puzzle", slot: -1, unlockLevel: 3 };
  SubGameConfig.fill(rowsById([PUZZLE, UNREGISTERED].map((id) => ({ id, ...row }))));
  SubGameData.loadViews = () => import("./sub-games");
  vi.spyOn(SubLevelsView.instance, "show").mockImplementation(showLevels);
  vi.spyOn(TipsSubGameView.instance, "show").mockImplementation(showCooldown);

  await VqCommon.platform.initPlatform(platformConfig, "H5");
  const root = new Node();
  scenes.keep(root);
  Object.assign(Vq, { gui: { toast }, timer: root.addComponent(TimeManager), game: root.addComponent(GameEntry) });
  Vq.game.init("none");
  Vq.settings = await CommonSaveData.Load("K");
  await DATAHelper.load("K", false);
  await SubGameData.Init("K", false);
  await loop.step(0);
});

beforeEach(() => {
  // This forgets the recorded calls but keeps the implementations, so the view mocks from the
  // setup stay in place.
  vi.clearAllMocks();
  // The puzzle unlocks at level 3 while `mainGameLevel` is 1, so the tests get past the lock as
  // testers. The last test passes false to meet the lock.
  VqCommon.platform.init(true);
  SubGameData.clearData();
});

test("opening lists the levels; after an entry, the list waits half an hour unless that is waived", async () => {
  const levels = await SubGameData.loadSubGameData(PUZZLE);
  // Each string is level, videos and hot mark: "431" is level 4 with 3 videos, marked as hot.
  expect(levels.map(({ level, ad, hot }) => `${level}${ad}${hot}`)).toEqual(["100", "210", "320", "431", "540"]);
  expect(levels[4]).toMatchObject({ gameId: PUZZLE, gameName: "拼图", levelName: "第5关", icon: "icon/pd" });
  expect(showLevels).toHaveBeenCalledExactlyOnceWith(levels);

  await Promise.all([Vq.logic.onEnterMoreGame(PUZZLE, 4), loop.step(0.2)]);
  // The 5 also shows that the entry updated `LastEnter`: its initial game 1 isn't registered here
  // and would give undefined.
  expect([Vq.logic.state instanceof Puzzle, entered.mock.calls, SubGameData.maxCfgId]).toEqual([
    true,
    [[PUZZLE, 4]],
    5,
  ]);

  // Exactly at the limit the wait is 0, and `canEnter` needs a negative one, so the sub-game is
  // still cooling down.
  clock.wallTime = SubGameData.saveData.getInfo(PUZZLE).lastEnterTime + HALF_AN_HOUR;
  expect(await SubGameData.loadSubGameData(PUZZLE)).toEqual([]);
  const [gameId, onClosed] = showCooldown.mock.calls[0][0];
  expect(gameId).toBe(PUZZLE);
  // The callback does nothing for false and shows the levels for true. Together with the first
  // opening that makes two calls.
  for (const isWaived of [false, true]) onClosed(isWaived);
  expect(showLevels).toHaveBeenCalledTimes(2);
  clock.wallTime += 2;
  expect(await SubGameData.loadSubGameData(PUZZLE)).toHaveLength(5);
  // The device's date was ahead, and has been corrected.
  clock.wallTime -= 24 * 2 * HALF_AN_HOUR;
  // 48 half hours back, the last entry lies about 23.5 hours ahead. The wait uses the absolute
  // distance, so it is negative again.
  expect(await SubGameData.loadSubGameData(PUZZLE)).toHaveLength(5);
});

test("videos unlock a level, and the next start knows it", async () => {
  const record = SubGameData.saveData;
  // Reading the progress already adds level 5 with a count of 0, which is why 5 comes first in the
  // stored `ids`.
  record.getUnlockProgress(PUZZLE, 5);
  expect([record.addUnlockProgress(PUZZLE, 3, 2), record.checkUnlockLevel(PUZZLE, 3)]).toEqual([1, false]);
  // The second video reaches the target of 2 and unlocks level 3. The third is still counted, but
  // doesn't add the level to `unlocked` twice.
  for (const level of [3, 3]) record.addUnlockProgress(PUZZLE, level, 2);
  // Without a target the video is counted and nothing is unlocked.
  record.addUnlockProgress(PUZZLE, 2);
  await loop.step(0.1);
  expect(storage.get("K_gamedata_SUB_GAME_DATA")).toContain(
    '{"2":{"unlockProgress":[0,3,1],"ids":[5,3,2],"unlocked":[3],"lastEnterTime":0,"index":0,"data":{}}}',
  );
  const loaded = await DATAHelper.loadData("SUB_GAME_DATA", SubGameInfo, false);
  expect([loaded.checkUnlockLevel(PUZZLE, 3), loaded.getUnlockProgress(PUZZLE, 2)]).toEqual([true, 1]);
});

test("a sub-game that is locked or unknown leaves the record alone", async () => {
  await expect(SubGameData.loadSubGameData(UNREGISTERED)).rejects.toThrow("未配置的subGameSpace  gameId=3");
  expect(SubGameData.getSubState(UNREGISTERED)).toBeNull();
  expect(SubGameData.getExtraGameTips(PUZZLE)).toContain("第2章,主界面-更多玩法进入");

  VqCommon.platform.init(false);
  // The lock is checked before the registry, so the same id that threw above now gives a toast and
  // an empty list.
  expect(await SubGameData.loadSubGameData(UNREGISTERED)).toEqual([]);
  expect(toast).toHaveBeenCalledExactlyOnceWith("通关第2章解锁");
  expect([SubGameData.saveData.gameInfo, SubGameData.getExtraGameTips(PUZZLE)]).toEqual([{}, ""]);
});
