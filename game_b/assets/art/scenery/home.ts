/*
 * Draws the two homes of the player and their furniture. `cosyRoom` and `shabbyRoom` share the
 * window and the floorboards and derive the window's height from `floor`, so the wall's contents
 * move with it. Repairs don't add to a damaged picture but swap parts of it, depending on the
 * flags passed in. Sofa, bed and boards are drawn around their own origin and have to be placed by
 * the caller.
 */
import { box, clipped, fill, linear, type Markup, oval } from "#art/kit";
import { at, draw, form, glow, INK, icon, line, shade } from "../kit";
import { awning, patch, quad, wood } from "../materials";
import { cloud, shanties, skyline } from "./distance";
import { bush } from "./greens";

// Homes, 750 wide: a shabby room that the player repairs board by board, and a comfortable one that can be bought.
// `floor`
// is the y position at which the wall ends.

/** A long round shape with an outline. */
const rod = (outline: string, colour: string, width: number) =>
  line(outline, INK, width + 10) + line(outline, colour, width);

/**
 * `x` and `y` are the upper left corner of the glass. The cracks come last inside the clip, so
 * they lie over the view but under the frame and the crossbars.
 */
function pane(x: number, y: number, width: number, height: number, colour: string, cracks?: Markup) {
  const edge = box(x, y, width, height, 8);
  return [
    clipped(
      edge,
      fill(edge, linear("#5fc0ea #c8eef2 #fff0c4")),
      cloud(x + width * 0.3, y + height * 0.3, 0.45),
      at(x + width * 0.2, y + height + 26, skyline(), 0, 0.62),
      at(x - 40, y + height + 14, shanties(6, width + 80, 8, 0.4)),
      cracks,
    ),
    rod(edge, colour, 20),
    line(`M${x - 8},${y - 9}H${x + width}`, "#fff3cf", 3, { opacity: 0.8 }),
    rod(`M${x + width / 2},${y + 8}v${height - 16}M${x + 8},${y + height / 2}h${width - 16}`, colour, 7),
  ];
}

function floorboards(floor: number, height: number, colour: string) {
  // Thirteen gaps fan out from the middle, 74 apart at the wall and 190 apart at the lower edge.
  // The outer ones lie beyond the page at both ends, so that no corner of the floor is left
  // without boards.
  const gaps = Array.from({ length: 13 }, (_, i) => `M${375 + (i - 6) * 74},${floor}L${375 + (i - 6) * 190},${height}`);
  return [
    fill(box(0, floor, 750, height - floor), linear(`${shade(colour, 0.22)} ${colour} ${shade(colour, 0.12)}`)),
    line(gaps.join(""), shade(colour, 0.45), 4, { opacity: 0.5 }),
    line(`M0,${floor}H750`, INK, 6),
  ];
}

/**
 * `x` is the upper corner nearest the window, and the cloth hangs away from it. With side 1 and x
 * 228 it reaches left to about 172; side -1 mirrors it.
 */
const curtain = (x: number, y: number, side: number) => {
  const edge = `M${x},${y}q${side * 34},120 ${side * 4},290q${-side * 46},10 ${-side * 56},-6q26,-150 ${-side * 4},-286Z`;
  return draw(form(edge, "#7cc7bf", { by: [-6, -3] }));
};

/**
 * The lamp hangs from y 0 at a fixed place and doesn't move with the floor.
 */
const lamp = () => [
  line("M640,0V150", INK, 6),
  draw(
    form("M604,146H676L708,216Q656,236 572,216Z", "#e8574a", {
      inside: line("M580,206Q640,222 704,206", "#ffd75e", 7),
    }),
  ),
  fill(oval(640, 222, 36, 9), "#fffbe0"),
];

/**
 * The second oval is 6 smaller than the first in both directions, which leaves a dark outline.
 */
const rug = (y: number) => [
  fill(oval(375, y, 330, 112), INK),
  fill(oval(375, y, 324, 106), "#e8776a"),
  line(oval(375, y, 270, 84), "#ffe3b0", 12, { strokeDasharray: "26 22" }),
  fill(oval(375, y, 200, 58), "#f29a84"),
];

export function cosyRoom(height: number, floor: number) {
  // The window is 250 high, so its glass ends 280 above the floor and stays clear of the shelf at
  // 170.
  const y = floor - 530;
  const paper = Array.from({ length: 10 }, (_, i) => box(i * 80, 0, 38, floor));
  // The shelf is drawn after the books and the picture, so its board covers their lower edges. The
  // rug and the bush have to follow the floorboards, which would hide them.
  return [
    fill(box(0, 0, 750, floor), linear("#ffe3b0 #ffd19a #f7b98c")),
    fill(paper.join(""), "#fff3cf", { opacity: 0.38 }),
    glow(200, y + 130, 420, "#fff6d8"),
    pane(270, y, 250, 250, "#fff6e4"),
    awning(238, y - 28, 314, 34, { stripes: 9, colours: ["#fff6e4", "#58aca4"], sag: 6 }),
    curtain(228, y - 20, 1),
    curtain(562, y - 20, -1),
    lamp(),
    icon("books", 60, floor - 204, 76),
    icon("framed-picture", 136, floor - 204, 78),
    wood(quad(14, floor - 170, 184, floor - 170, 184, floor - 150, 14, floor - 150), 1, "#c98a4b", {
      seed: 3,
      lying: true,
      w: 5,
    }),
    floorboards(floor, height, "#d99a5c"),
    rug(floor + 246),
    bush(690, floor + 60, 1.1),
  ];
}

/** A sofa in two layers, centred at 0, 0. People who sit on it are drawn between `back` and `seat`. */
export function sofa(colour: string): { back: string; seat: string } {
  // `side` is -1 or 1 and mirrors the arm. It is 78 wide at the top and narrows slightly on the
  // outside towards its foot.
  const arm = (side: number) => {
    const [out, middle, inner] = [side * 268, side * 230, side * 190];
    return form(`M${out},-34Q${out},-74 ${middle},-74Q${inner},-74 ${inner},-34V110H${side * 262}Z`, colour, {
      by: [-6, -7],
    });
  };
  // Returns options for `form`, so the result can be passed on directly or spread next to others.
  const seam = (outline: string, depth: number) => ({ inside: line(outline, shade(colour, depth), 5) });
  const rest = "M-236,60V-120Q-236,-190 -170,-190H170Q236,-190 236,-120V60Z";
  // The backrest reaches down to y 60, behind a seat that starts at 0, so no gap shows between the
  // layers. The arms belong to the seat and therefore cover the sides of a person sitting there.
  return {
    back: draw(form(rest, colour, { by: [-8, -9], ...seam("M-78,-186V40M78,-186V40", 0.3) })),
    seat: draw(form("M-200,0H200V96H-200Z", colour, seam("M0,4V92", 0.35)), arm(-1), arm(1)),
  };
}

/** A board with which the room is repaired. */
export const mendingBoard = (x: number, y: number, turn: number, width = 230) => {
  const half = width / 2;
  // The corners are a few units off a true rectangle, which makes the board look roughly sawn.
  const corners = quad(-half, -22, half, -24, half + 4, 20, -half - 3, 22);
  // The seed comes from the angle, so boards turned by 3 and -3 share one. Use different angles
  // for boards that lie close together.
  return at(x, y, wood(corners, 1, "#f0c080", { seed: Math.abs(turn) + 2, lying: true, w: 5 }), turn);
};

/**
 * `x` and `y` are the left tip of the hole, not its middle. It extends 226 to the right.
 */
const hole = (x: number, y: number) =>
  at(x, y, [
    draw(form("M0,0l60,-34l40,16l70,-20l56,40l-30,54l-70,10l-50,26l-64,-30Z", "#3a2440", { by: [6, 9], sh: 0.1 })),
    line("M20,6l30,14l-14,20M190,0l-24,18", "#e0b27a", 8),
  ]);

/**
 * A flag that is left out counts as not repaired.
 */
export interface Repairs {
  window?: boolean;
  floor?: boolean;
}

export function shabbyRoom(height: number, floor: number, mended: Repairs = {}) {
  const y = floor - 480;
  // The tint and the cracks use the position and size given to `pane` below, so a change to the
  // window has to be made in both places.
  const cracks = [
    fill(box(400, y, 240, 230), "#20355f", { opacity: 0.35 }),
    line(`M420,${y + 20}l60,70l-30,40l70,90M620,${y + 30}l-50,60l24,30l-40,70`, "#eafcff", 6),
  ];
  // A repaired window loses its cracks and gets two boards. They are 270 wide and centred on glass
  // that is 240 wide, so they overlap the frame on both sides. The purple tint lies over the wall
  // but under everything that follows, which keeps the window and the patches bright.
  return [
    wood(quad(-20, -20, 770, -20, 770, floor + 20, -20, floor + 20), 11, "#b98a62", { seed: 5 }),
    fill(box(0, 0, 750, floor), "#4b2a6b", { opacity: 0.26 }),
    patch(270, y - 10, 96, 84, -6, "#8fa0a9"),
    patch(664, y + 290, 84, 70, 8, "#58aca4"),
    pane(400, y, 240, 230, "#a8714c", !mended.window && cracks),
    mended.window && [mendingBoard(520, y + 56, -5, 270), mendingBoard(520, y + 174, 4, 270)],
    floorboards(floor, height, "#a8754f"),
    mended.floor
      ? [mendingBoard(160, floor + 210, 3, 240), mendingBoard(166, floor + 258, -2, 250)]
      : hole(60, floor + 310),
  ];
}

/** A bed, about 500 wide, centred at 0, 0. */
export function bed(mended: boolean) {
  // The torn sheet has a deep notch in its upper edge, through which the loose board can be seen.
  const sheet = mended ? "M-222,-60H222V24H-222Z" : "M-222,-60L20,-52L90,0L222,-44V30L96,64L10,20L-222,24Z";
  const stripes = line("M-160,-60V30M-60,-60V30M150,-60V40", "#e8a0a0", 12, { opacity: 0.7 });
  // The loose board has to come before the sheet, which partly covers it. The pillow and the bed
  // frame follow in the same call as the sheet.
  return [
    draw(form("M-250,30V-150Q-250,-176 -226,-176T-202,-150V30Z", "#8a5a48")),
    !mended &&
      at(90, 40, wood(quad(-110, -16, 110, -18, 114, 14, -112, 16), 1, "#a8714c", { seed: 4, lying: true, w: 5 }), 16),
    draw(
      form(sheet, "#fff0d2", { inside: stripes }),
      form("M-214,-92Q-150,-112 -96,-88V-56H-214Z", "#ffffff"),
      form("M-232,20H232V52H-232Z", "#a8714c"),
      form("M-214,52h24v48h-24Z", "#8a5a48"),
      form("M190,52h24v48h-24Z", "#8a5a48"),
    ),
  ];
}
