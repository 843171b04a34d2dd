import { box, fill, linear } from "#art/kit";
import { INK, line, soft } from "../kit";

export function bubble(width: number, height: number): string[] {
  const edge = box(0, 0, width, height, 28);
  return [soft(edge, 6, 6, 0.28), fill(edge, linear("#ffffff #fff3dc")), line(edge, INK, 5)];
}

/** The tail of a speech bubble, which points to the lower left. Its top covers the bubble's outline. */
export function tail(): string[] {
  const wedge = "M14,0L0,44L50,0";
  return [fill(`${wedge}V-5H14Z`, "#fff4de"), line("M13,1L0,44L51,1", INK, 5)];
}
