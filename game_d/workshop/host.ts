import type { Point } from "#engine/math";

/** The numbers of the game's sound table that the workshop plays. */
export const SOUNDS = { grinding: 2, handle: 3, slash: 5 } as const;

/** All that the workshop asks of the game around it. */
export interface WorkshopHost {
  /** The saved record, as it stands now. */
  readonly data: { readonly level: number; readonly lastlevel: number; readonly sound: boolean };
  /** Rewarded videos remain, so further chests can be offered. */
  readonly havedideo: boolean;
  soundManage(sound: number): void;
  vibrate(): void;
  /** The skin to swing at; a trial skin is used up by this. */
  takeSkin(): number;
  showSwipeHint(shown: boolean): void;
  /** From where a swipe began to the finger. */
  showSwingLine(from: Point, to: Point): void;
  hideSwingLine(): void;
  /** Answered by `gounlockbox` or `finishbox`. */
  offerChest(): void;
  addgold(amount: number): void;
  stopRecording(): void;
  endLevel(score: number): void;
}
