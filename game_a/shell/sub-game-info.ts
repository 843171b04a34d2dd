import { clock } from "#engine/time";
import { SaveDataBase } from "../framework/saves/save-data";

/** Milliseconds until a sub-game can be entered again. */
const COOLDOWN = 30 * 60_000;

export class SubGameProgress {
  /** Number of videos watched for each level, in the order of `ids`. */
  unlockProgress: number[] = [];
  ids: number[] = [];
  unlocked: number[] = [];
  /** 0 if it was never entered, or if the cooldown was skipped. */
  lastEnterTime = 0;
  index = 0;
  /** For the views. */
  data: { clicked?: boolean } = {};
}

/** The save record of all sub-games. */
export class SubGameInfo extends SaveDataBase {
  gameInfo: Record<number, SubGameProgress> = {};

  hasInfo(gameId: number): boolean {
    return Boolean(this.gameInfo[gameId]);
  }

  getInfo(gameId: number): SubGameProgress {
    if (this.hasInfo(gameId)) return this.gameInfo[gameId];
    this.gameInfo[gameId] = new SubGameProgress();
    this.save = true;
    return this.gameInfo[gameId];
  }

  getUnlockProgress(gameId: number, levelId: number): number {
    const info = this.getInfo(gameId);
    return info.unlockProgress[placeOf(info, levelId)];
  }

  /** Counts one more video, and unlocks the level when the count reaches the target. */
  addUnlockProgress(gameId: number, levelId: number, target = 0): number {
    const info = this.getInfo(gameId);
    const count = ++info.unlockProgress[placeOf(info, levelId)];
    if (target !== 0 && count >= target) this.unlockLevel(gameId, levelId);
    this.save = true;
    return count;
  }

  unlockLevel(gameId: number, levelId: number): void {
    if (this.checkUnlockLevel(gameId, levelId)) return;
    this.getInfo(gameId).unlocked.push(levelId);
    this.save = true;
  }

  checkUnlockLevel(gameId: number, levelId: number): boolean {
    return this.hasInfo(gameId) && this.getInfo(gameId).unlocked.includes(levelId);
  }

  canEnter(gameId: number, cooldown = COOLDOWN): boolean {
    this.getUnlockProgress(gameId, 1);
    return this.getWait(gameId, cooldown) < 0;
  }

  /** Milliseconds until the cooldown ends. */
  getWait(gameId: number, cooldown = COOLDOWN): number {
    // If the device's date was corrected, the last entry may be in the future.
    return cooldown - Math.abs(clock.wallTime - this.getInfo(gameId).lastEnterTime);
  }

  /** Starts the cooldown, or with `reset` ends it. */
  preEnterSubGame(gameId: number, reset = false): void {
    this.getInfo(gameId).lastEnterTime = reset ? 0 : clock.wallTime;
    this.save = true;
  }
}

/** The level's index in both lists. It is added if it isn't there yet. */
function placeOf({ ids, unlockProgress }: SubGameProgress, levelId: number): number {
  if (!ids.includes(levelId)) {
    ids.push(levelId);
    unlockProgress.push(0);
  }
  return ids.indexOf(levelId);
}
