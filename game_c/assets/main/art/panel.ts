/*
 * Draws the surfaces that text is put on: wooden panels, brass plates and dark counters. Each
 * takes its size as parameters, while corners and line widths stay fixed, so that a picture can be
 * stretched between its corners.
 */
import { blur, box, clipped, fill, linear, polygon, type Spot, shadow, stroke } from "#art/kit";
import { BRASS, drawing, rosewood, SOOT } from "./materials";

const CORNER = 30;

/** A panel with a brass inlay near its edge; keep text inside the inlay. */
export function panel(width: number, height: number): string {
  const board = box(0, 0, width, height, CORNER);
  const inlay = stepped(width, height, 14, 11);
  return drawing(
    width,
    height,
    shadow(board, "#000", { blur: 9, y: 8, opacity: 0.75 }),
    rosewood(board, linear("#6d432b #3f2618@.25 #24150d"), 3, 0.38),
    clipped(
      board,
      stroke(box(-3, -3, width + 6, height + 6, CORNER), "#000", 16, { opacity: 0.55, filter: blur(5) }),
      stroke(`M${CORNER} 1.5H${width - CORNER}`, "#ffdcae", 3, { opacity: 0.6 }),
    ),
    stroke(box(1, 1, width - 2, height - 2, CORNER - 1), BRASS, 2.5),
    stroke(inlay, "#000", 3, { opacity: 0.6, transform: "translate(0 2)", strokeLinejoin: "miter" }),
    stroke(inlay, BRASS, 2, { strokeLinejoin: "miter" }),
  );
}

/** A rectangle whose corners are cut in by two steps. */
function stepped(width: number, height: number, inset: number, step: number): string {
  // With an inset of 14 and a step of 11 these are 14, 25 and 36, so a corner runs from (14, 36)
  // over (25, 25) to (36, 14).
  const [near, middle, far] = [inset, inset + step, inset + 2 * step];
  const corner: Spot[] = [
    [near, far],
    [middle, far],
    [middle, middle],
    [far, middle],
    [far, near],
  ];
  // Mirroring turns the direction around, so the spots are also reversed. Without that, the
  // outline would cross itself. The same is done for the lower half, which gives 20 spots in one
  // round.
  const top = [...corner, ...corner.toReversed().map(([x, y]): Spot => [width - x, y])];
  return polygon([...top, ...top.toReversed().map(([x, y]): Spot => [x, height - y])]);
}

/** A brass plate for an engraved name or number. */
export function plate(width: number, height: number): string {
  // Inset by half the stroke's width of 3, so that the outline ends exactly at the given size.
  const edge = box(1.5, 1.5, width - 3, height - 3, 9);
  return drawing(
    width,
    height,
    shadow(edge, "#000", { blur: 4, y: 4, opacity: 0.65 }),
    fill(edge, linear("#ffe9b0 #c68f45@.35 #a87434@.6 #e9bd74"), { stroke: SOOT, strokeWidth: 3 }),
    stroke(box(4.5, 4.5, width - 9, height - 9, 6), "#fff3cf", 2.5, { opacity: 0.45 }),
  );
}

/** Dark background of the counters for coins and stars. */
export function counter(width: number, height: number): string {
  const edge = box(1, 1, width - 2, height - 2, height);
  return drawing(
    width,
    height,
    shadow(edge, "#000", { blur: 5, y: 3, opacity: 0.65 }),
    fill(edge, linear("#030202 #0a0707@.15 #241811"), { stroke: "#a8733a", strokeWidth: 2 }),
  );
}
