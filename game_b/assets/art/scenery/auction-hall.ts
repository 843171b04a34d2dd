import { box, fill, linear, oval } from "#art/kit";
import { at, draw, form, glow, INK, line } from "../kit";
import { SEEN } from "./scene";

// The auction house: red velvet, gold cords, and a spotlight on the item for sale.

const VELVET = "#e8485a #b5263f@.5 #7a1838";
const GOLD = "#fff3c4 #eab24f #a9682f";

const edged = { stroke: INK, strokeWidth: 5, strokeLinejoin: "round" } as const;

const pillar = (x: number, floor: number) => [
  fill(box(x - 30, SEEN.top, 60, floor - SEEN.top), linear("#b8586a #7c3352@.6 #592546", [0, 0, 1, 0])),
  line(`M${x - 12},${SEEN.top}V${floor - 50}M${x + 12},${SEEN.top}V${floor - 50}`, "#4a2046", 3, { opacity: 0.45 }),
  fill(`M${x - 44},${floor}l10,-44h68l10,44Z`, linear(GOLD), edged),
];

/** A beam of light from above. */
const beam = (fromX: number, x: number, floor: number, width: number) =>
  fill(
    `M${fromX - 26},${SEEN.top}H${fromX + 26}L${x + width},${floor}H${x - width}Z`,
    linear("#fff3c4@0@.5 #ffe2a0@.6@.22 #ffe2a0@1@0.04"),
  );

/** The hall, 750 wide. `floor` is the y position at which the wall ends and the stage begins. */
export const auctionHall = (height: number, floor: number) => [
  fill(box(0, SEEN.top, 750, height - SEEN.top), linear("#3f2052 #8f3a5c@.4 #5a2848")),
  pillar(238, floor),
  pillar(512, floor),
  glow(375, floor - 290, 520, "#ffc97a"),
  beam(300, 500, floor + 10, 150),
  beam(430, 200, floor + 10, 130),
  fill(box(0, floor, 750, height - floor), linear("#a8573f #5f2b45@.5 #43213f")),
  fill(`M90,${floor - 26}H660L720,${floor + 66}H30Z`, linear("#ffd98f #c9803f"), edged),
  line(
    `M240,${floor - 22}L206,${floor + 62}M375,${floor - 22}V${floor + 62}M510,${floor - 22}L544,${floor + 62}`,
    "#a5643f",
    3,
    {
      opacity: 0.45,
    },
  ),
  fill(oval(520, floor + 24, 150, 26), "#fff6d0", { opacity: 0.4 }),
  fill(`M30,${floor + 66}H720V${floor + 104}H30Z`, linear("#b5653f #7f3f42"), edged),
  line(`M44,${floor + 76}H706`, "#ffcf5a", 5),
];

/** A chandelier whose lower end is at `y`. */
const chandelier = (x: number, y: number) => [
  glow(x, y - 40, 260, "#ffe2a0", 170),
  line(`M${x},0V${y - 96}`, INK, 9),
  line(`M${x},0V${y - 96}`, "#eab24f", 4),
  [-1, 1].map((side) => [
    line(`M${x},${y - 96}Q${x + side * 30},${y + 6} ${x + side * 112},${y - 36}`, INK, 15),
    line(`M${x},${y - 96}Q${x + side * 30},${y + 6} ${x + side * 112},${y - 36}`, "#ffcf5a", 7),
    line(`M${x},${y - 96}Q${x + side * 20},${y + 10} ${x + side * 56},${y - 10}`, INK, 13),
    line(`M${x},${y - 96}Q${x + side * 20},${y + 10} ${x + side * 56},${y - 10}`, "#eab24f", 6),
  ]),
  [
    [-112, -36],
    [-56, -10],
    [0, 0],
    [56, -10],
    [112, -36],
  ].map(([aside, down]) => [
    draw(form(box(x + aside - 9, y + down - 40, 18, 34, 4), "#fffaf0", { w: 4, by: [-2, -2] })),
    draw(form(`M${x + aside - 18},${y + down - 8}h36l-8,14h-20Z`, "#ffcf5a", { w: 4, by: [-2, -3] })),
    fill(`M${x + aside},${y + down - 72}q14,18 0,30q-14,-12 0,-30Z`, "#ffb52e", { stroke: INK, strokeWidth: 3 }),
  ]),
];

/** The room in which items are handed in. `floor` is the y position at which the wall ends. */
export const auctionFoyer = (height: number, floor: number) => [
  fill(box(0, 0, 750, height), linear("#4a2458 #a04a62@.5 #c0606a")),
  line(Array.from({ length: 13 }, (_, i) => `M${i * 62},0V${floor}`).join(""), "#5a2848", 4, { opacity: 0.3 }),
  glow(375, floor - 560, 560, "#ffc97a"),
  chandelier(375, height - 1170),
  pillar(14, floor),
  pillar(736, floor),
  fill(box(0, floor - 96, 750, 96), linear("#8a4b3f #6b3436"), edged),
  line(`M0,${floor - 84}H750M0,${floor - 10}H750`, "#ffcf5a", 5),
  fill(box(0, floor, 750, height - floor), linear("#e5a560 #a5643f@.6 #7a4338")),
  fill(`M150,${floor}H600L760,${height}H-10Z`, linear("#d8394b #97203c")),
  line(`M172,${floor}L30,${height}M578,${floor}L720,${height}`, "#ffcf5a", 7),
  line(`M0,${floor}H750`, INK, 5),
];

const FOLDS = [0.1, 0.29, 0.48, 0.67, 0.86];

/** One half of the closed curtain. Its lower edge is at `height`. */
export const drape = (width: number, height: number) => [
  draw(
    form(`M-20,-20H${width - 6}V${height - 8}H-20Z`, linear(VELVET), {
      sh: 0,
      inside: [
        FOLDS.map((share) => [
          line(`M${width * share},0V${height}`, "#6b1534", 26, { opacity: 0.4 }),
          line(`M${width * share + 26},0V${height}`, "#ff8a8a", 8, { opacity: 0.45 }),
        ]),
        fill(box(0, height - 58, width, 58), linear(GOLD)),
        line(`M0,${height - 58}H${width}`, INK, 4),
        line(
          Array.from({ length: Math.floor(width / 14) }, (_, i) => `M${i * 14 + 7},${height - 44}V${height}`).join(""),
          "#a9682f",
          4,
          { opacity: 0.7 },
        ),
      ],
    }),
  ),
];

/** The left half of the open curtain, tied with its cord: 190 wide, with its lower edge at `height`. */
export function tiedDrape(height: number): string {
  const waist = height - 360;
  const hem = height - 4;
  return (
    draw(
      form(
        `M-20,${SEEN.top - 20}H178Q186,${waist * 0.5} 126,${waist - 30}Q84,${waist + 70} 60,${waist + 150}Q72,${height - 90} 62,${hem}H-20Z`,
        linear(VELVET),
        {
          sh: 0,
          inside: [20, 62, 104, 146].map((x) => [
            line(`M${x},${SEEN.top - 20}Q${x + 8},${waist * 0.6} ${x * 0.42},${hem}`, "#6b1534", 13, { opacity: 0.4 }),
            line(`M${x + 16},${SEEN.top - 20}Q${x + 22},${waist * 0.6} ${x * 0.42 + 10},${hem}`, "#ff8a8a", 5, {
              opacity: 0.5,
            }),
          ]),
        },
      ),
    ) +
    line(`M104,${waist + 16}Q56,${waist + 104} -20,${waist + 130}`, INK, 26) +
    line(`M104,${waist + 16}Q56,${waist + 104} -20,${waist + 130}`, "#ffcf5a", 15)
  );
}

/** The scalloped upper part of the curtain, 110 high. */
export const valance = () =>
  Array.from({ length: 7 }, (_, i) =>
    draw(
      form(
        `M${i * 108 - 4},-10H${i * 108 + 106}V54Q${i * 108 + 51},122 ${i * 108 - 4},54Z`,
        linear("#d8394b #97203c"),
        {
          w: 4,
          sh: 0,
          inside: line(`M${i * 108 + 4},60Q${i * 108 + 51},106 ${i * 108 + 98},60`, "#ffcf5a", 8),
        },
      ),
    ),
  );

/** The auctioneer's desk with a gem on its front, centred at 0, 0. */
export const lectern = (gem: string) => [
  draw(form("M-120,-100H120L100,102H-100Z", "#8a4b3f", { by: [-10, -6], inside: line("M-112,-78H112", "#ffcf5a", 7) })),
  at(0, 8, gem),
];

/** The pedestal for the item. Its top is 216 wide and at y -62. */
export const pedestal = () => [
  draw(form("M-92,-40H92L74,86H-74Z", "#b5303f", { by: [-10, -6], inside: line("M-84,-22H84", "#ffcf5a", 7) })),
  draw(form("M-108,-62H108V-34H-108Z", "#ffd98f", { by: [-4, -5] })),
];
