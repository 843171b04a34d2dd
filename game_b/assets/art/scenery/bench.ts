import { box, fill, linear, oval } from "#art/kit";
import { draw, form, INK, line } from "../kit";

/** The workbench for cutting and carving, 750 wide: a steel plate on a wooden block. The plate's edge is at y. */
export const bench = (y: number, height: number) => [
  fill(box(0, y + 70, 750, height - y - 70), linear("#8a5a4a #54304a")),
  draw(form(`M36,${y}Q375,${y - 26} 714,${y}L742,${y + 92}H8Z`, linear("#dfe8f2 #a9b7cc #7f8dab"), { sh: 0 })),
  line(`M52,${y + 12}Q375,${y - 12} 698,${y + 12}`, "#ffffff", 5, { opacity: 0.8 }),
  [70, 680].map((x) => fill(oval(x, y + 62, 9), "#5f6a86", { stroke: INK, strokeWidth: 4 })),
];
