import { fill, oval } from "#art/kit";
import { type Glyph, glyph } from "../items/glyphs";
import { INK } from "../kit";
import { JADE, type JadeColour } from "./colours";
import type { Ornament } from "./engraving";
import { ORNAMENTS } from "./ornaments";

/** Colour and clarity of each cut jade, by icon number. */
export const SLICES: Record<number, readonly [colour: JadeColour, clear: number, sign?: Glyph]> = {
  130001: [JADE.stone, 0],
  130002: [JADE.whiteGreen, 0.1],
  130003: [JADE.paleGreen, 0.15],
  130004: [JADE.appleGreen, 0.4],
  130005: [JADE.yellow, 0.6],
  130006: [JADE.violet, 0.8],
  130007: [JADE.brightGreen, 0.9],
  130008: [JADE.emperorGreen, 1],
  130009: [JADE.emperorGreen, 1, "账"],
  130010: [JADE.emperorGreen, 1, "在"],
  130011: [JADE.deepestGreen, 1, "戏"],
  130012: [JADE.violet, 0.9, "台"],
  130013: [JADE.yolk, 0.9, "底"],
  130014: [JADE.brightGreen, 0.9, "下"],
};

/**
 * Replaces the character in an item's icon, which also shows what the player still has to cut. Otherwise the riddle
 * would be solved by the task.
 */
export const SECRET: Glyph = "字";

/** A small round label with a character. */
export const label = (sign: Glyph) => [
  fill(oval(26, 28, 17), "#fff3d6", { stroke: INK, strokeWidth: 3.4 }),
  glyph(sign, 26, 28, 21, "#b5203a"),
];

const { whiteGreen, paleGreen, appleGreen, yellow, violet, brightGreen, emperorGreen, yolk } = JADE;

/** Shape and colour of each carving, by icon number. */
export const CARVINGS: Record<number, readonly [ornament: Ornament, colour: JadeColour, clear: number]> = {
  140001: [ORNAMENTS.leaf, whiteGreen, 0.1],
  140002: [ORNAMENTS.pod, whiteGreen, 0.15],
  140003: [ORNAMENTS.earrings, paleGreen, 0.2],
  140004: [ORNAMENTS.disc, paleGreen, 0.25],
  140005: [ORNAMENTS.thumbRing, paleGreen, 0.3],
  140006: [ORNAMENTS.blankTablet, appleGreen, 0.4],
  140007: [ORNAMENTS.pixiu, appleGreen, 0.45],
  140008: [ORNAMENTS.snuffBottle, appleGreen, 0.45],
  140009: [ORNAMENTS.gourd, appleGreen, 0.5],
  140010: [ORNAMENTS.seal, yellow, 0.55],
  140011: [ORNAMENTS.turtle, yellow, 0.6],
  140012: [ORNAMENTS.beads, yellow, 0.6],
  140013: [ORNAMENTS.zodiacTablet, violet, 0.75],
  140014: [ORNAMENTS.buddha, violet, 0.8],
  140015: [ORNAMENTS.lock, violet, 0.8],
  140016: [ORNAMENTS.cabbage, brightGreen, 0.85],
  140017: [ORNAMENTS.bangle, brightGreen, 0.85],
  140018: [ORNAMENTS.tablet, brightGreen, 0.9],
  140019: [ORNAMENTS.sceptre, emperorGreen, 0.95],
  140020: [ORNAMENTS.guanyin, emperorGreen, 0.95],
  140021: [ORNAMENTS.sittingBuddha, emperorGreen, 0.95],
  140022: [ORNAMENTS.goldenBuddha, emperorGreen, 1],
  140023: [ORNAMENTS.claspedBangle, emperorGreen, 1],
  140024: [ORNAMENTS.guanyinPendant, emperorGreen, 1],
  141026: [ORNAMENTS.vineBangle, violet, 0.9],
  141027: [ORNAMENTS.lotusBuddha, brightGreen, 0.95],
  141029: [ORNAMENTS.guanyinPendant, yolk, 0.95],
};

/** Carvings with a cord, which needs space above them. */
export const WORN = new Set<Ornament>([
  ORNAMENTS.blankTablet,
  ORNAMENTS.gourd,
  ORNAMENTS.tablet,
  ORNAMENTS.zodiacTablet,
  ORNAMENTS.buddha,
  ORNAMENTS.lock,
  ORNAMENTS.pixiu,
  ORNAMENTS.guanyinPendant,
]);
