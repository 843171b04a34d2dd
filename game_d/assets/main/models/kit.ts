import { clamp, toRadians, Vec3 } from "#engine/math";
import { Outline, type Pair, type Placing, type Shape, shapes, type Tone, type Triple } from "#engine/space";

export function ball(color: Tone, radius: number, at: Triple = [0, 0, 0], more: Placing = {}): Shape {
  const around = radius < 0.06 ? 10 : radius < 0.13 ? 16 : 28;
  return shapes
    .ball(radius, around)
    .placed({ at, ...more })
    .painted(color);
}

/** For round parts of the machine, which is small on the screen and always there. */
export const PLAIN = { around: 28, smooth: 2 };

/**
 * A shape turned about y. The points [radius, height] of its profile go from bottom to top, and are rounded unless
 * `sharp`.
 */
export function turned(color: Tone, profile: readonly Pair[], { sharp = false, around = 36, smooth = 4 } = {}): Shape {
  const shape = shapes.lathe(profile, { around, smooth: sharp ? 0 : smooth });
  return (sharp ? shape.creased(35) : shape).painted(color);
}

/** A bent rod with round ends. */
export function rod(color: Tone, radius: number, ...path: Triple[]): Shape {
  const around = radius < 0.03 ? 6 : 14;
  const ends = [path[0], path.at(-1)!].map((at) => shapes.ball(radius, around).moved(...at));
  return shapes.fuse([shapes.tube(path, radius, { around }), ...ends]).painted(color);
}

/** A ring. It lies flat by default. */
export function hoop(color: Tone, radius: number, thickness: number, at: Triple, turn: Triple = [90, 0, 0]): Shape {
  return shapes.ring(radius, thickness).placed({ at, turn }).painted(color);
}

/** A leaf or petal that starts at `root`, is tilted from upright towards -x, then rotated about y. */
export function leaf(color: Tone, [length, width]: Pair, root: Triple, lean: number, swing = 0, thick = 0.3): Shape {
  return shapes
    .ball(0.5, 14)
    .placed({ at: [0, length / 2, 0], scale: [width, length, width * thick] })
    .placed({ at: root, turn: [0, swing, lean] })
    .painted(color);
}

/**
 * A plate of any outline. Its edges are rounded like those of a cushion, since flat faces reflect light evenly and look
 * dull.
 */
export function plate(color: Tone, outline: readonly Pair[], depth: number, bevel = 0.04): Shape {
  const shape = shapes.extrude(outline, depth, { bevel, bevelSteps: bevel < 0.04 ? 2 : 4 }).creased(40);
  const { center, size } = shape.bounds;
  const lean = (way: number) => clamp(way / Math.min(0.6, size.length / 2), -1, 1) * 0.55;
  return shape
    .with("normal", 3, ({ position, normal }) =>
      normal.plus(new Vec3(lean(position.x - center.x), lean(position.y - center.y))).normalized(),
    )
    .painted(color);
}

/** A centred box with strongly rounded edges. */
export function slab(color: Tone, [width, height, depth]: Triple, corner = 0.08, bevel = 0.04): Shape {
  const [across, up] = [width - 2 * bevel, height - 2 * bevel];
  const radius = clamp(corner - bevel, 0.002, Math.min(across, up) / 2);
  return plate(color, Outline.roundRect(across, up, radius).points(corner > 0.1 ? 5 : 2), depth, bevel);
}

/** The outline of a star with rounded corners, one of which points up. */
export function star(radius: number): Pair[] {
  const corner = (index: number) => new Vec3(...onRing(index * 36, index % 2 ? radius * 0.56 : radius, 0));
  const outline = new Outline();
  for (let index = 0; index < 10; index++) {
    const tip = corner(index);
    const [from, to] = [9, 1].map((step) => tip.lerp(corner(index + step), index % 2 ? 0.16 : 0.3));
    outline.to(from.x, from.z).curveTo(tip.x, tip.z, to.x, to.z);
  }
  return outline.points(2);
}

/** A point on a ring around the y axis; 180 degrees faces the player. */
export function onRing(degrees: number, radius: number, y: number): Triple {
  return [Math.sin(toRadians(degrees)) * radius, y, Math.cos(toRadians(degrees)) * radius];
}

export function around<Thing>(count: number, make: (degrees: number, index: number) => Thing): Thing[] {
  return Array.from({ length: count }, (_, index) => make((index / count) * 360, index));
}

export function bothSides(make: (side: number) => Shape[]): Shape[] {
  return [-1, 1].flatMap(make);
}

/** Combines several parts into one shape, created when it is first drawn. */
export function fused(parts: () => Shape[]): Shape {
  return shapes.later(() => shapes.fuse(parts()));
}
