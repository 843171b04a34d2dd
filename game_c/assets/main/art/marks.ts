/*
 * Draws the marks for findings and the round buttons, each by putting a stroked sign on a
 * brass-edged dark base.
 */
import { box, fill, linear, oval, stroke } from "#art/kit";
import { BRASS, drawing } from "./materials";

/**
 * Stroked twice for the jade mark, 13 wide in dark green and 8 wide in bright green, which leaves
 * an outline of 2.5 on each side.
 */
const TICK = "M18 33l10 11 19-23";

/** Marks for what a sawn end of the stone has shown. */
const FINDINGS = {
  uncut: stroke("M22 32h20", "#7a5433", 7),
  jade: stroke(TICK, "#04321e", 13) + stroke(TICK, linear("#d8ffe8 #2fc583 #076b42"), 8),
  nothing: stroke("M21 21l22 22M43 21L21 43", "#a69a8c", 7),
};

export function finding(what: keyof typeof FINDINGS): string {
  return drawing(64, 64, stroke(box(3, 3, 58, 58, 16), BRASS, 3.5, { fill: "#0c0705" }), FINDINGS[what]);
}

const SIGNS = { close: "M25 24l22 22M47 24L25 46", back: "M41 21L27 35L41 49" };

/** A dark round button. */
export function roundButton(sign: keyof typeof SIGNS): string {
  return drawing(
    72,
    72,
    fill(oval(36, 38, 32), "#000", { opacity: 0.5 }),
    stroke(oval(36, 35, 31), BRASS, 4, { fill: linear("#6b4c37 #2a1a12") }),
    stroke(SIGNS[sign], "#ffdfa6", 7),
  );
}
