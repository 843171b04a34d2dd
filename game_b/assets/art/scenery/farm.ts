/*
 * Draws three vegetable beds in front of a wooden fence. The beds come after the fence and run
 * from the farthest to the nearest, so that crops overlap what is behind them.
 */
import { cast, draw, flow, form, icon, line } from "../kit";
import { quad, wood } from "../materials";
import { tuft } from "./greens";

/**
 * `width` and `size` are factors, not lengths. A width of 1.1 makes the bed 330 wide and puts its
 * five crops 59.4 apart, while `size` scales the crops and lifts them to match.
 */
function bed(y: number, width: number, crop: string, size: number): string {
  const [half, tilled] = [150 * width, 130 * width];
  const edge = flow(
    `${-half},${y} ${-140 * width},${y - 22} 0,${y - 28} ${140 * width},${y - 24} ${half},${y} 0,${y + 10}`,
    true,
    0.14,
  );
  const soil = form(edge, "#a0673f", {
    w: 4,
    by: [-4, -8],
    inside: line(`M${-tilled},${y - 8}H${tilled}`, "#6b3f35", 4, { strokeDasharray: "9 12", opacity: 0.5 }),
  });
  return draw(soil) + [-2, -1, 0, 1, 2].map((i) => icon(crop, i * 54 * width, y - 34 * size, 54 * size)).join("");
}

/** Fields in front of a fence, about 380 wide and 200 high, standing on 0, 0. */
export const farm = (crops: readonly [string, string, string] = ["sheaf-of-rice", "tomato", "leafy-green"]) => [
  cast("M-180,6L190,-4L206,14L-170,26Z", 0.24),
  [-168, -112, -56, 0, 56, 112, 168].map((x, i) =>
    wood(quad(x - 8, -196 + (i % 3) * 5, x + 8, -200 + (i % 2) * 8, x + 9, -128, x - 8, -126), 1, "#d99a58", {
      seed: i + 2,
    }),
  ),
  wood(quad(-186, -176, 184, -184, 186, -168, -184, -160), 1, "#e0a860", { seed: 4, lying: true }),
  bed(-112, 0.94, crops[0], 0.94),
  bed(-56, 1.02, crops[1], 0.86),
  bed(4, 1.1, crops[2], 1.02),
  tuft(-176, 8, 0.8),
  tuft(178, 2, 0.9),
];
