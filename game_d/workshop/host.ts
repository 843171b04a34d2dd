import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import type { Voice, VoiceOptions } from "#engine/sound";
import type { Lesson } from "./lesson";

/** All that the workshop asks of the game around it. */
export interface WorkshopHost {
  /** The player's record, as it stands now. */
  saved(): { readonly level: number; readonly lastlevel: number };
  /** Without rewarded videos no further chest is offered. */
  hasVideos(): boolean;
  soundManage(sound: number): void;
  /** None while sound is off. */
  playEffect(name: string, options?: VoiceOptions): Voice | null;
  vibrate(): void;
  /** The skin to swing at; a trial skin is used up by this. */
  takeSkin(): number;
  /** A touch now would reach the wood: no menu and no pop-up takes it. */
  isBenchFree(): boolean;
  /** For a player who hesitates before the wood. */
  readonly dragHint: { show(lesson: Lesson): void; hide(): void };
  readonly swipeHint: { visible: boolean };
  /** From where a swipe began to the finger. */
  readonly swingLine: { show(from: Point, to: Point): void; hide(): void };
  /** Answered by `gounlockbox` or `finishbox`. */
  offerChest(): void;
  addgold(amount: number): void;
  stopRecording(): void;
  /** Just before the level ends: the tool as it came out, which belongs to the host from now on. */
  showTool(tool: Node): void;
  endLevel(score: number): void;
}
