// Not on the first screen: @late
import { LoadingManager } from "../framework/loading/loading-manager";
import { DATAHelper } from "../framework/saves/game-data";
import type { GameStateBase } from "../framework/state/game-state-base";
import { AutoConfigSetter } from "../framework/tables/auto-config-setter";
import { ConfigManager } from "../framework/tables/config-manager";
import { SubGameConfig, type SubGameRow } from "../framework/tables/resources-tables";
import { Vq } from "../framework/vq";
import { SubGameInfo } from "./sub-game-info";
import { type SubLevelRow, subGames } from "./sub-game-registry";

/** An instance is one entry in a sub-game's list of levels. The static members are for all sub-games. */
export class SubGameData {
  /** Set by `Init`. */
  static saveData: SubGameInfo;
  static LastEnter = { gameId: 1, levelId: 1 };
  /** Set at start-up. The views are only downloaded when the first sub-game is opened. */
  static loadViews: () => Promise<typeof import("./sub-games")>;

  level = 1;
  gameName = "测试";
  levelName = "第1关";
  icon = "icon_1";
  /** Rewarded videos that unlock it. */
  ad = 0;
  hot = 0;
  gameId!: number;

  static get mainGameLevel(): number {
    console.error("这里传入主玩法当前所在章节===============");
    return 1;
  }

  /** The number of levels of the sub-game that was entered last. */
  static get maxCfgId(): number | undefined {
    return subGames.get(SubGameData.LastEnter.gameId)?.config.dataList.length;
  }

  static async Init(_keyBase: string, useCloud: boolean): Promise<void> {
    SubGameData.saveData = await DATAHelper.getData("SUB_GAME_DATA", SubGameInfo, useCloud);
    DATAHelper.registData(SubGameData.saveData);
  }

  static clearData(): void {
    if (!SubGameData.saveData) return;
    SubGameData.saveData = DATAHelper.renew(SubGameData.saveData, SubGameInfo);
    SubGameData.saveData.save = true;
  }

  /** Creates the state for entering a sub-game, and starts the cooldown. */
  static getSubState(gameId: number): GameStateBase | null {
    const entry = subGames.get(gameId);
    if (!entry) return null;
    SubGameData.saveData.preEnterSubGame(gameId);
    return new entry.state(entry.stateName);
  }

  /** Opens a sub-game and returns its levels. The list is empty if the sub-game is locked or cooling down. */
  static async loadSubGameData(gameId: number, show = true): Promise<SubGameData[]> {
    const game: SubGameRow | undefined = SubGameConfig.data[gameId];
    if (game && SubGameData.mainGameLevel < game.unlockLevel && !Vq.isGM) {
      Vq.gui.toast(`通关第${game.unlockLevel - 1}章解锁`);
      return [];
    }
    const table = subGames.get(gameId)?.config;
    if (!game || !table) throw new Error(`未配置的subGameSpace  gameId=${gameId}`);
    AutoConfigSetter.SetConfig(game.bundle);
    await ConfigManager.StartLoad(undefined, game.bundle);
    const levels = table.dataList.map((level) => entryOf(game, level));
    for (const { level } of levels) SubGameData.saveData.getUnlockProgress(gameId, level);
    return !show || (await offer(gameId, levels)) ? levels : [];
  }

  /** Tells testers where players find the sub-game. */
  static getExtraGameTips(gameId: number): string {
    if (!Vq.isGM) return "";
    const { unlockLevel, slot, name } = SubGameConfig.data[gameId];
    const way = `通关主线第${unlockLevel - 1}章,主界面${slot > 0 ? "" : "-更多玩法"}`;
    return `<outline color=#000000 width=4>${way}进入<color=#00ff00>${name}</color>玩法</outline>`;
  }
}

function entryOf(game: SubGameRow, { id, name, ad, outline }: SubLevelRow): SubGameData {
  const ofGame = { gameId: game.id, gameName: game.name, icon: game.icon };
  return Object.assign(new SubGameData(), ofGame, { level: id, levelName: name, ad, hot: outline ? 1 : 0 });
}

/** Shows the levels, or the cooldown. Returns false for the cooldown. */
async function offer(gameId: number, levels: SubGameData[]): Promise<boolean> {
  const [{ SubLevelsView, TipsSubGameView }] = await Promise.all([
    SubGameData.loadViews(),
    LoadingManager.instance.loadUIPackage(["SubGame"]),
  ]);
  const mayEnter = SubGameData.saveData.canEnter(gameId);
  const showLevels = () => SubLevelsView.instance.show(levels);
  if (mayEnter) showLevels();
  else TipsSubGameView.instance.show([gameId, (isWaived) => isWaived && showLevels()]);
  return mayEnter;
}
