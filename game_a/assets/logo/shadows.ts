import { blur, box, clipped, fill, group, linear, oval, stroke, svg } from "#art/kit";

const INK = "#3a1404";

/** The cat's silhouette behind the paper of the round window. Its lower end is cut off by the sill. */
export function catShadow(): string {
  const ears = "M58 236Q42 130 66 84Q130 104 168 160zM362 236Q378 130 354 84Q290 104 252 160z";
  const whiskers = "M66 290L10 276M66 306L12 312M354 290L410 276M354 306L408 312";
  const body = "M120 360Q84 410 86 500H334Q336 410 300 360z";
  const shapes = [ears, body, oval(210, 268, 166, 126), oval(210, 160, 84, 66), oval(210, 82, 17)];
  const cat = group({ filter: blur(3.5) }, ...shapes.map((shape) => fill(shape, INK)), stroke(whiskers, INK, 4));
  return svg(420, 460, clipped(box(0, 0, 420, 460), cat));
}

/** The waving arm. Its shoulder is at the lower left. */
export function pawShadow(): string {
  return svg(
    170,
    220,
    group({ filter: blur(3.5) }, stroke("M40 180Q100 160 108 90", INK, 56), fill(oval(110, 66, 42), INK)),
  );
}

/** Darkens the lower end of the counter, behind small text. */
export function dusk(): string {
  return svg(32, 500, fill(box(0, 0, 32, 500), linear("#140602@0@0 #140602@.55@.7 #140602@1@.9")));
}
