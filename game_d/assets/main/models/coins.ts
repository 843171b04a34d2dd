import type { Node } from "#engine/node";
import { mesh, type Placing, type Shape, shapes } from "#engine/space";
import { GOLDEN } from "./candy";
import { fused, plate, star, turned } from "./kit";

/** A coin of radius 1, lying flat with the star on top. */
export function coin(around = 32): Shape {
  // biome-ignore format: a profile reads best in one line
  const disc = turned(0xffc021, [[0, -0.15], [0.94, -0.15], [1, -0.06], [1, 0.06], [0.94, 0.15], [0.78, 0.15], [0.74, 0.08], [0, 0.08]], { sharp: true, around });
  const face =
    around > 20 ? plate(0xffe27a, star(0.44), 0.2, 0.06) : shapes.extrude(star(0.52), 0.14).painted(0xffe27a);
  return shapes.fuse([disc, face.placed({ at: [0, 0.08, 0], turn: [90, 0, 0] })]);
}

const STRAYS: Placing[] = [
  { at: [-0.86, -0.02, -0.42], turn: [-57, 0, 17] },
  { at: [0.9, -0.04, -0.36], turn: [-52, 0, -20] },
  { at: [0.1, 0, -0.76], turn: [-63, 0, 3] },
];

/** The coins overlap like scales and lean outwards; the top ones face the player. */
const HEAP = fused(() => {
  const [one, count] = [coin().scaled(0.24), 46];
  const piled = Array.from({ length: count }, (_, index) => {
    const far = Math.sqrt((count - 1 - index) / count);
    const [x, z] = [Math.sin(index * 2.4) * far * 0.78, Math.cos(index * 2.4) * far * 0.5];
    const tip = index === count - 1 ? -58 : -24 + z * 22 + 9 * Math.sin(index * 7);
    return one.turned(0, index * 41, 0).placed({ at: [x, 0.78 * (1 - far) ** 0.9, z], turn: [tip, 0, -x * 26] });
  });
  return [...piled, ...STRAYS.map((placing) => one.placed(placing))];
});

export function coinHeap(): Node {
  return mesh("coins", HEAP, GOLDEN);
}
