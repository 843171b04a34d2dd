// The steps of the play screen, done by touch. Positions are in stage pixels.
import type { Point } from "#engine/math";
import type { Game } from "#tests/play";
import type { Fw as Framework } from "../../game_c/framework";
import { GameStep } from "../../game_c/game/names";

declare const Fw: typeof Framework;

/** Distance in stage pixels between two places of the shelf. */
const SHELF = { column: 231, row: 139 };

export const stateOf = (game: Game) => game.page.evaluate(() => ({ ...Fw.state }));

export const untilStep = (game: Game, step: GameStep) =>
  game.until(async () => (await stateOf(game)).gameStep === step);

/** Converts a position relative to the stage's middle to page pixels. */
export function fromMiddle(game: Game, x: number, y: number): Point {
  const { width, height } = game.page.viewportSize()!;
  const scale = Math.min(width / 750, height / 1334);
  return { x: width / 2 + x * scale, y: height / 2 + y * scale };
}

/** Waits until the play screen is open, and returns its stones. */
export async function batch(game: Game) {
  await game.until("GameView/Panel1");
  await game.step(0.7);
  return (await stateOf(game)).lvd!.stone;
}

/** Selects a stone by its index. */
export async function pick(game: Game, index: number): Promise<void> {
  await game.tap(fromMiddle(game, ((index % 3) - 1) * SHELF.column, [0, -1, 1][Math.floor(index / 3)] * SHELF.row));
  await game.step(0.5);
}

/** Taps a button of the current panel, and waits until the next one is there. */
export async function use(game: Game, button: string): Promise<void> {
  await game.until(`GameView/${button}`);
  await game.tap(`GameView/${button}`);
  await game.step(0.4);
}

/** Drags the small saw up by this many pixels. Above 150 it makes sparks, above 350 it cuts. */
export function dragSaw(game: Game, pixels = 370, lift = true): Promise<void> {
  return game.drag([fromMiddle(game, 120, 320), fromMiddle(game, 120, 320 - pixels)], pixels / 500, { lift });
}

export async function holdBigSaw(game: Game, seconds = 0.6, lift = true): Promise<void> {
  await game.drag([fromMiddle(game, 0, 330)], seconds, { lift });
}

/** Drags the stencil from the side to this position. */
export function dragMask(game: Game, x = 0, y = 0, lift = true): Promise<void> {
  return game.drag([fromMiddle(game, -200, 260), fromMiddle(game, x, y)], 0.25, { lift });
}

/** From the opened stone to the carving that can be polished. */
export async function carve(game: Game): Promise<void> {
  await use(game, "Panel4/BtnNext");
  await game.step(0.3);
  await dragMask(game);
  await use(game, "Panel5/BtnNext");
  await untilStep(game, GameStep.polish);
  await game.step(0.5);
}

/** Moves the polisher down the carving and back up in a zigzag. */
export function rub(game: Game, seconds = 3, lift = true): Promise<void> {
  const down = Array.from({ length: 9 }, (_, line) => fromMiddle(game, line % 2 ? 190 : -150, -260 + line * 75));
  return game.drag([...down, ...down.toReversed()], seconds, { lift });
}

/** Polishes until the carving is finished, and returns the seconds that this took. */
export async function polish(game: Game, limit = 45): Promise<number> {
  for (let seconds = 0; seconds < limit; seconds += 3) {
    if ((await stateOf(game)).gameStep === GameStep.result) return seconds;
    await rub(game);
  }
  throw new Error(`Rubbed for ${limit} s in vain`);
}

/** From the shelf to the result, without sawing off the ends. The stone must contain jade. */
export async function makeWork(game: Game, index: number): Promise<void> {
  await pick(game, index);
  await use(game, "Panel2/BtnYes");
  await holdBigSaw(game);
  await carve(game);
  await polish(game);
}
