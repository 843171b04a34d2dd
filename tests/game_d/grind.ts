import type { Point } from "#engine/math";
import type { Game } from "#tests/play";
import { Blank, MODELS, mountedHead, planOf, SHAFT_HEIGHT, UNITS_PER_PIXEL } from "../../game_d/levels";
import { GuidedHand, type Manner } from "../../game_d/levels/guided-hand";
import { STAGE_SIZE } from "../../game_d/stage-size";

/** Stage pixels per second. */
const SPEED = 260;
const REACH = 700 * UNITS_PER_PIXEL;
/** Position of the shaft relative to a blank that lies on the bench. */
const AT_REST = { x: 0, y: SHAFT_HEIGHT };

export interface GrindOptions extends Manner {
  /** Called when a step is ready. */
  beforeStep?(step: number): Promise<unknown>;
  /** Called in the middle of each step, while the finger is down. */
  midway?(step: number): Promise<unknown>;
  /** Called after each step has been released and checked. */
  afterStep?(step: number): Promise<unknown>;
}

/** Plays all grinding steps of a level with this model, following its guides. The menu must be closed. */
export async function grindLevel(game: Game, modelNumber: number, options: GrindOptions = {}): Promise<void> {
  const model = MODELS[modelNumber - 1];
  const { blade, guides } = planOf(modelNumber - 1);
  // A copy of the wood for the simulation. The game's own wood is only changed by touch.
  const blank = new Blank(model, blade.top.length);
  const hand = new GuidedHand(options);
  for (const [step, guide] of guides.entries()) {
    if (step > 0 && step === model.FlipStep) blank.turnOver();
    await game.step(step === 0 ? 0.5 * Math.abs(model.BladeCopies) + 0.1 : 0.6);
    await options.beforeStep?.(step);
    const head = mountedHead(model.LevelRecipe[step]);
    const stroke = hand.stroke({ blank, head, guide, blade });
    for (const shaft of stroke) blank.grind(head, shaft);
    guide.breakCrumbs(blank);

    const above = { x: stroke[0].x, y: SHAFT_HEIGHT };
    // The finger starts a new drag where the rest of the stroke fits on the stage.
    const hold = stroke.findIndex(({ x }) => Math.abs(x - stroke.at(-1)!.x) < REACH);
    await moveBlank(game, [AT_REST, above, ...stroke.slice(0, hold + 1)]);
    await moveBlank(game, stroke.slice(hold), options.midway && (() => options.midway!(step)));
    await game.step(0.1);
    await options.afterStep?.(step);
  }
}

/** Drags the blank so that the shaft moves along these positions. The drag starts where the finger has enough space. */
export async function moveBlank(game: Game, way: Point[], midway?: () => Promise<unknown>): Promise<void> {
  const xs = way.map(({ x }) => x);
  const middle = (Math.min(...xs) + Math.max(...xs)) / 2;
  const finger = way.map(({ x, y }) => ({
    x: 375 + (x - middle) / UNITS_PER_PIXEL,
    y: 1250 + (y - SHAFT_HEIGHT) / UNITS_PER_PIXEL,
  }));
  const half = Math.ceil(finger.length * 0.45);
  await slide(game, finger.slice(0, half + 1), { lift: false });
  await midway?.();
  await slide(game, finger.slice(half), { press: false });
}

/**
 * A point of a swipe through the middle of the stage: 0 degrees is to the right, 90 is down; `place` goes from -1 to 1.
 */
export function onSwipe(game: Game, degrees: number, place: number): Point {
  const [x, y] = [Math.cos, Math.sin].map((part) => 230 * part((degrees * Math.PI) / 180));
  return onPage(game, { x: 375 + x * place, y: 812 + y * place });
}

export function swipe(game: Game, degrees: number, options = {}): Promise<void> {
  return game.drag([onSwipe(game, degrees, -1), onSwipe(game, degrees, 1)], 0.2, options);
}

export function onPage(game: Game, { x, y }: Point): Point {
  const { width, height } = game.page.viewportSize()!;
  const scale = Math.min(width / STAGE_SIZE.width, height / STAGE_SIZE.height);
  return { x: width / 2 + (x - STAGE_SIZE.width / 2) * scale, y: height / 2 + (y - STAGE_SIZE.height / 2) * scale };
}

function slide(game: Game, points: Point[], options: { press?: boolean; lift?: boolean }): Promise<void> {
  const length = points.reduce(
    (sum, { x, y }, index) => sum + (index && Math.hypot(x - points[index - 1].x, y - points[index - 1].y)),
    0,
  );
  return game.drag(
    points.map((point) => onPage(game, point)),
    length / SPEED,
    options,
  );
}
