import type { Pictures } from "#art/recipe";
import { JADE, type JadeColour, ORNAMENTS, RINDS, type Rind, rawStone, slice } from "../../art/jade";
import { at } from "../../art/kit";
import { itemIcons } from "./items";

const STONES: Record<number, readonly [rind: Rind, seed: number]> = {
  120001: [RINDS.blackSand, 3],
  120002: [RINDS.whiteSalt, 5],
  120003: [RINDS.yellowPear, 7],
  120004: [RINDS.redBerry, 9],
  120005: [RINDS.elephant, 11],
  120006: [RINDS.grey, 13],
  120007: [RINDS.rust, 15],
  121018: [RINDS.river, 18],
};

const SLICES: Record<number, readonly [colour: JadeColour, clear: number]> = {
  130001: [JADE.stone, 0],
  130002: [JADE.whiteGreen, 0.1],
  130003: [JADE.paleGreen, 0.15],
  130004: [JADE.appleGreen, 0.4],
  130005: [JADE.yellow, 0.6],
  130006: [JADE.violet, 0.8],
  130007: [JADE.brightGreen, 0.9],
  130008: [JADE.emperorGreen, 1],
};

const CARVINGS: Record<number, readonly [ornament: keyof typeof ORNAMENTS, colour: JadeColour, clear: number]> = {
  140013: ["zodiacTablet", JADE.violet, 0.8],
  140014: ["buddha", JADE.violet, 0.8],
  140015: ["lock", JADE.violet, 0.8],
  140017: ["bangle", JADE.brightGreen, 0.85],
  140023: ["bangle", JADE.emperorGreen, 1],
};

const drawn = <Row>(rows: Record<number, Row>, draw: (row: Row) => string) =>
  Object.fromEntries(Object.entries(rows).map(([icon, row]) => [icon, () => draw(row)]));

/** Stones, cut jades and carvings, each group in an atlas of its own. */
export const jadeIcons: Pictures = {
  ...itemIcons(
    "stones",
    drawn(STONES, ([rind, seed]) => at(-4, -1, rawStone(rind, seed), 0, 0.245)),
  ),
  ...itemIcons(
    "slices",
    drawn(SLICES, ([colour, clear]) => at(0, 0, slice(colour, clear), 0, 0.33)),
  ),
  ...itemIcons(
    "carvings",
    drawn(CARVINGS, ([name, colour, clear]) =>
      name === "bangle"
        ? at(0, 0, ORNAMENTS.bangle(colour, clear), 0, 0.46)
        : at(0, 10, ORNAMENTS[name](colour, clear), 0, 0.35),
    ),
  ),
};
