import type { Point3 } from "#engine/math";
import type { Node } from "#engine/node";
import { group, Material, mesh, shapes } from "#engine/space";
import { ease, tween } from "#engine/time";

/** A thin streak from x = 0 to -1, widest near the far end. */
const sliver = (width: number) =>
  shapes.sheet(24, 1, (column, side) => [
    -column / 24,
    (side - 0.5) * width * Math.sin(Math.PI * (column / 24) ** 1.6),
    0,
  ]);

const light = (color: number, opacity: number) =>
  new Material({ kind: "unlit", color, opacity, side: "both", depthTest: false });

export const LAYERS = [
  { shape: sliver(0.26), material: light(0xffc428, 0.55) },
  { shape: sliver(0.12), material: light(0xffffff, 1) },
];
const LENGTH = 3.6;

/** Shows the streak of a swing through a point, in a direction on the stage. It removes itself. */
export function flash({ x, y, z }: Required<Point3>, direction: number): Node {
  const streak = group(
    "streak",
    LAYERS.map(({ shape, material }, order) => mesh("light", shape, material, { order })),
    { at: [LENGTH / 2, 0, 0], scale: 0.01 },
  );
  const node = group("flash", [streak], { at: [x, y, z], turn: [0, 0, direction] });
  tween(streak)
    .delay(0.03)
    .to(0.12, { scaleX: LENGTH, scaleY: 1 }, { easing: ease.cubicOut })
    .to(0.28, { scaleY: 0, x: LENGTH * 0.3 }, { easing: ease.quadIn })
    .call(() => node.destroy())
    .start();
  return node;
}
