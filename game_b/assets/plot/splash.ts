/*
 * Draws a pale blue splash with white streaks inside its outline. The foam comes last, because it
 * covers the outline's lower edge at y 60.
 */
import { fill, oval } from "#art/kit";
import { at, draw, form, line } from "../art/kit";

const SPLASH =
  "M-290,60Q-330,-60 -230,-40Q-270,-200 -150,-110Q-150,-290 -40,-150Q40,-320 100,-140Q220,-230 200,-70Q320,-80 280,60Z";

/** A splash, about 650 wide, on the water at x, y. */
export const splash = (x: number, y: number) => {
  const streaks = "M-200,30Q-200,-30 -170,-60M-70,30Q-70,-90 -30,-130M100,30Q120,-60 150,-100M220,30Q230,-10 250,-30";
  const foam = fill(oval(-10, 40, 330, 34), "#ffffff", { opacity: 0.85 });
  return at(x, y, [draw(form(SPLASH, "#bfe3f7", { inside: line(streaks, "#ffffff", 12) })), foam]);
};
