import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import type { Voice, VoiceOptions } from "#engine/sound";
import type { Lesson } from "./lesson";

/** What the workshop needs from the rest of the game. */
export interface WorkshopHost {
  /** The current values of the player's record. */
  saved(): { readonly level: number; readonly lastlevel: number };
  /** Without rewarded videos no additional chest is offered. */
  hasVideos(): boolean;
  soundManage(sound: number): void;
  /** Returns null while sound is off. */
  playEffect(name: string, options?: VoiceOptions): Voice | null;
  vibrate(): void;
  /** The skin of the target to swing at. */
  skin(): number;
  /** Called when the target is cut: a trial skin can be used only once. */
  endTrial(): void;
  /** False while a pop-up is open. In the first level, the hint also shows new players how to leave the home menu. */
  mayHint(): boolean;
  /** Shown if the player doesn't know what to do. */
  readonly dragHint: { show(lesson: Lesson): void; hide(): void };
  readonly swipeHint: { visible: boolean };
  /** Shows a line from the start of a swipe to the finger. */
  readonly swingLine: { show(from: Point, to: Point): void; hide(): void };
  /**
   * Called as soon as the score of a won level is known, long before the player sees it. The gold is that of the first
   * chest. Nothing is lost if the page is closed from now on.
   */
  keepWin(score: number, gold: number): void;
  /** The player's reply arrives by `gounlockbox`, which keeps the gold at once, or `finishbox`. */
  offerChest(gold: number): void;
  /** Shows the player gold that was kept before. */
  takegold(amount: number): void;
  stopRecording(): void;
  /** Just before the level ends: the tool as it came out, which belongs to the host from now on. */
  showTool(tool: Node): void;
  endLevel(score: number): void;
}
