import { box, clipped, fill, filter, group, lamp, moved, oval, polygon, radial, type Spot, stroke } from "#art/kit";
import { brass } from "./materials";
import { wood } from "./wood";

const CORNER_PLATE =
  "M-4 24a28 28 0 0 1 28 -28h62q10 0 10 10l-8 12q-8 12 -22 12h-12a22 22 0 0 0 -22 22v12q0 14 -12 22l-12 8q-12 0 -12 -10z";
const RIVETS: Spot[] = [
  [22, 22],
  [66, 17],
  [17, 66],
];

/** A frame of four boards, `thick` wide, with mitred corners. */
export function frame(width: number, height: number, thick: number): string {
  const inset = (by: number, corner: number) => box(by, by, width - 2 * by, height - 2 * by, corner);
  const hole = inset(thick, 16);
  const body = inset(0, 30) + hole;
  const elm = { kind: "elm", ring: 13 } as const;
  // The boards extend below the corners of the hole. The vertical ones are cut by a mitre at both ends.
  const deep = thick + 8;
  const mitred = (edge: number, inward: number) =>
    polygon([
      [edge, 0],
      [edge + inward, deep],
      [edge + inward, height - deep],
      [edge, height],
    ]);
  const bevel = filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="5"/>
    <feDiffuseLighting surfaceScale="13" diffuseConstant="1.16" lighting-color="#fff">${lamp(60)}</feDiffuseLighting>`,
    `filterUnits="userSpaceOnUse" x="-20" y="-20" width="${width + 40}" height="${height + 40}"`,
  );
  return [
    clipped(
      body,
      wood(0, 0, width, deep, { ...elm, seed: 4 }),
      wood(0, height - deep, width, deep, { ...elm, seed: 6 }),
      clipped(mitred(0, deep), wood(0, 0, deep, height, { ...elm, seed: 7, upright: true })),
      clipped(mitred(width, -deep), wood(width - deep, 0, deep, height, { ...elm, seed: 10, upright: true })),
      fill(body, "#000", { fillRule: "evenodd", filter: bevel, blend: "multiply" }),
    ),
    stroke(hole, "#1c0d06", 3),
    stroke(inset(thick - 4, 19), "#e8b765", 1.6, { opacity: 0.55 }),
  ].join("");
}

/** Brass plates with rivets for the corners of a frame. */
export function cornerPlates(width: number, height: number): string[] {
  const rivet =
    fill(oval(0, 1.5, 6.4), "#3d210a", { opacity: 0.7 }) +
    fill(oval(0, 0, 5.6), radial("#fff2c4 #d7a247 #6e4212", [0.36, 0.32, 0.7]));
  return [1, -1].flatMap((across) =>
    [1, -1].map((down) =>
      moved(
        across > 0 ? 0 : width,
        down > 0 ? 0 : height,
        group({ transform: `scale(${across} ${down})` }, brass(CORNER_PLATE, { bevel: 1.8, height: 3.4 })),
        RIVETS.map(([x, y]) => moved(across * x, down * y, rivet)),
      ),
    ),
  );
}
