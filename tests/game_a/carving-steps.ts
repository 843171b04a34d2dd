// Helpers to place carvings on a skinned stone.
import { type Point, Vec2 } from "#engine/math";
import type { Game } from "#tests/play";
import { JADE_TYPES, type JadeType } from "../../game_a/kelto/jade/jade-rows";
import type { EditView } from "../../game_a/kelto/workshop";
import type { Kelto } from "../../game_a/ui/bindings";
import { BENCH_STONE, middleOf } from "./workshop-steps";

declare const editview: EditView;

/** Converts a position on the stone to page pixels. Relative to its middle, y up; its edge is at about 170. */
export async function onStone(game: Game, place: Point): Promise<Point> {
  const offset = await game.page.evaluate((place) => {
    const { stoneNode } = editview.activeSlot!;
    const { x, y } = stoneNode.toWorld(place).minus(stoneNode.worldPosition);
    return { x: (x * innerWidth) / editview.width, y: (-y * innerWidth) / editview.width };
  }, place);
  return Vec2.from(await middleOf(game, BENCH_STONE)).plus(offset);
}

/** The colours of all previews. The selected one comes last. */
export function tints(game: Game): Promise<("green" | "red")[]> {
  return game.page.evaluate(() =>
    editview.children
      .filter((child): child is Kelto.UI_jade_ctrl => child.name === "jade_ctrl")
      .map(({ m_preview: { color } }) => (color.g > color.r ? "green" : "red")),
  );
}

/** The picture or a handle of the selected preview. */
export async function partOf(game: Game, part: "preview" | "scale" | "rotate" | "close"): Promise<string> {
  return `jade_ctrl[${(await tints(game)).length - 1}]/${part}`;
}

export async function chooseJade(game: Game, type: JadeType): Promise<void> {
  await game.tap(`m_jade_list/jade_item[${JADE_TYPES.indexOf(type)}]`);
  await game.step(0.3);
}

export async function moveJade(game: Game, place: Point): Promise<void> {
  await game.drag([await middleOf(game, await partOf(game, "preview")), await onStone(game, place)], 0.2);
  await game.step(0.2);
}

/** By a factor. */
export function scaleJade(game: Game, factor: number): Promise<void> {
  return pullHandle(game, "scale", (arm) => arm.times(Math.sqrt(factor)));
}

/** Clockwise. */
export function turnJade(game: Game, degrees: number): Promise<void> {
  return pullHandle(game, "rotate", (arm) => arm.rotated((degrees * Math.PI) / 180));
}

export async function sendCarvings(game: Game): Promise<void> {
  await game.tap("m_edit/m_send_make");
  await game.step(0.6);
}

async function pullHandle(game: Game, handle: "scale" | "rotate", move: (arm: Vec2) => Vec2): Promise<void> {
  const middle = await middleOf(game, await partOf(game, "preview"));
  const from = Vec2.from(await middleOf(game, await partOf(game, handle)));
  await game.drag([from, move(from.minus(middle)).plus(middle)], 0.2);
  await game.step(0.2);
}
