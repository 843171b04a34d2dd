/*
 * Draws the contract's sheet, its signature, a thumbprint, a pencil and a scroll, and binds them
 * to names. The sheet carries only unreadable lines and a rule to sign on; signature and
 * thumbprint are separate pictures, so they can be shown independently of it.
 */
import { box, clipped, dice, fill, linear, moved, oval, stroke } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, INK, icon, line, soft } from "../art/kit";
import { piece, thing } from "../art/ui/drawing";

/**
 * `SHEET` and the frame repeat these measures as plain numbers, so a new size has to be entered
 * there as well.
 */
const [WIDTH, HEIGHT] = [650, 812];
const SHEET = "M0,10L14,0H636L650,12V800L638,812H10L0,800Z";
const RULE = "#c9ac8a";

/** A clause in illegibly small print: lines with words of different lengths. */
function clause(y: number, width: number, next = dice(y)): string[] {
  // `width` is the x position of the line's right end, not its length. The dice start from `y`,
  // which gives each line its own pattern of words.
  const words: string[] = [];
  for (let x = 56; x < width; ) {
    const length = next(24, 86);
    // The last word is cut at the end of the line: one that starts at 580 with length 60 stops at
    // 606 if `width` is 606.
    words.push(line(`M${x},${y}H${Math.min(x + length, width)}`, RULE, 9, { opacity: 0.62 }));
    // Every step is at least 24 + 18 = 42, so the loop ends.
    x += length + 18;
  }
  return words;
}

const sheet = () => [
  soft(SHEET, 12, 10),
  draw(form(SHEET, linear("#fffdf2 #fdeccb #f2d3a0"), { sh: 0 })),
  stroke(box(18, 18, 614, 776, 8), "#d9a45a", 4),
  line("M85,160H565", "#e8574a", 5),
  [560, 500, 540, 320].map((width, i) => clause(228 + i * 46, width + 46)),
  line("M330,644H600", RULE, 5),
];

/** The strokes of the signature 林远. */
const NAME = [
  "M2,-14Q22,-20 42,-20",
  "M24,-42Q20,2 22,38",
  "M22,-12Q14,10 0,20",
  "M25,-10Q34,4 46,0Q52,-10 56,-18",
  "M48,-16Q72,-24 96,-25",
  "M74,-50Q70,0 72,44Q66,44 60,36",
  "M71,-14Q62,10 46,24",
  "M75,-12Q86,12 108,18",
  "M152,-38Q170,-43 188,-44",
  "M138,-14Q170,-24 206,-24",
  "M164,-18Q160,6 142,16",
  "M182,-22Q178,2 184,10Q196,16 210,6Q212,0 212,-6",
  "M118,-40Q126,-36 130,-28",
  "M112,-4Q124,-10 130,-8Q118,8 124,14Q130,20 112,32",
  "M108,34Q122,26 140,34Q186,50 246,30",
];

/**
 * Inside the callback, `stroke` is a path and hides the imported function of that name. The last
 * path, index 14, is the long sweep at the bottom and is drawn thicker.
 */
const signature = () => NAME.map((stroke, i) => line(stroke, INK, i === 14 ? 9 : 7.5));

/** The ridges of a thumbprint. */
function thumb(): string {
  // Seven ovals with the same proportions. The largest, about 39 by 54, exceeds the clip of 36 by
  // 47, so the outer ridges are cut off at the edge of the print.
  const ridges = [6, 14, 22, 30, 38, 46, 54].map((size) => stroke(oval(0, 6, size * 0.72, size), "#e6303f", 4.6));
  const worn = [line("M-40,-22L40,14", "#e6303f", 0), fill(oval(-16, 22, 7, 3), "#e6303f")];
  return clipped(oval(0, 0, 36, 47), ridges, worn);
}

/** A pencil whose tip is at 0, 0. */
const pencil = () =>
  at(
    0,
    0,
    [
      draw(form("M0,0L-11,-30H11Z", "#f6d9a8", { w: 4, by: [-3, -1] })),
      fill("M0,0L-4,-11H4Z", INK),
      draw(form(box(-11, -112, 22, 83, 2), "#f2a72c", { w: 4.5, by: [-6, 0] })),
      line("M3,-108V-34", "#c9761b", 3),
      draw(form(box(-12, -124, 24, 15, 2), "#b9c4d4", { w: 4, by: [-5, 0] })),
      draw(form("M-11,-124V-134Q-11,-142 0,-142T11,-134V-124Z", "#f08a86", { w: 4, by: [-4, -2] })),
    ],
    32,
  );

/**
 * Signature and pencil are drawn around their own origins and moved into their pictures: the
 * pencil's tip ends up at 12, 130, which matters to whoever lets it point at something.
 */
export default {
  sheet: { ...piece(WIDTH, HEIGHT, sheet), density: 1.5 },
  signature: piece(252, 110, () => moved(2, 55, signature())),
  thumb: thing(80, 100, () => at(0, 0, thumb(), 14)),
  pencil: piece(104, 138, () => moved(12, 130, pencil())),
  scroll: thing(130, 130, () => icon("scroll", 0, 0, 118, { ring: 4 })),
} satisfies Pictures;
