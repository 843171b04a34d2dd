import { blur, box, linear, stroke } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { INK } from "../art/kit";
import { piece } from "../art/ui/drawing";

const SIZE = 120;
/** Covers the hard edge and the corners of the highlighted area. */
const edge = () => {
  const outline = box(-1, -1, SIZE + 2, SIZE + 2, 20);
  return [
    stroke(outline, "#fff2c0", 22, { filter: blur(9), opacity: 0.7 }),
    stroke(outline, INK, 15),
    stroke(outline, linear("#fffdf0 #ffd54a"), 8),
  ];
};

export default { edge: piece(SIZE, SIZE, edge, 44) } satisfies Pictures;
