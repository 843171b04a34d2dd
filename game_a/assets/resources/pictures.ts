/*
 * Names the pictures of the bundle and tells how each is drawn. Entries pair an address with a
 * drawing function, so nothing is drawn while the table is built. Button and sign entries are
 * generated from the tables of finishes and signs, and layouts refer to them by the resulting
 * names.
 */
import { withLate } from "#art/recipe";
import { button, FINISHES, type Finish, knob } from "../art/buttons";
import { filling, grip } from "../art/controls";
import { framedPaper, pill, slate } from "../art/panels";
import { card, strip, tile } from "../art/paper";
import { planks } from "../art/places/workshop";
import { icon, largePiece, piece, place } from "../art/recipes";
import { glow, SIGNS, sign, sparkle, videoMark } from "../art/signs";
import { die } from "../art/solids/die";
import { gear } from "../art/solids/tools";
import { bolt, chest, coin, diamond, pendant } from "../art/solids/treasures";
import { rewardPictures } from "./reward-pictures";

/**
 * Each finish gives two pictures, such as `ui/button-gold` and `ui/button-gold-down`; "off" has no
 * pressed one. Layouts build these addresses from the finish's name, so the suffix must stay the
 * same here and there.
 */
const buttons = (Object.keys(FINISHES) as Finish[]).flatMap((finish) =>
  (finish === "off" ? [false] : [false, true]).map((pressed) => [
    `ui/button-${finish}${pressed ? "-down" : ""}`,
    piece(() => button(120, 112, finish, pressed), [48, 52, 48, 48]),
  ]),
);

/**
 * A new entry in `SIGNS` becomes available as `ui/sign-` and its name, without a change here.
 */
const signs = Object.entries(SIGNS).map(([name, lines]) => [`ui/sign-${name}`, piece(() => sign(lines, 48))]);

/** Pictures that are only used in windows and questions. The gold button is also on the title page. */
const LATE = /^(ui\/(button-(?!gold$)|window|card|tile|slate|grip)|places\/|l?icon|diamond|energy)/;

/**
 * The lookahead in `LATE` spares exactly `ui/button-gold`: its pressed picture
 * `ui/button-gold-down` does match. `l?icon` has no end mark, so it covers `icon`, `licon` and
 * `icon/pd`, while `gold` doesn't match. Check the pattern when you add or rename a picture.
 */
export default withLate(LATE, {
  ...Object.fromEntries([...buttons, ...signs]),
  ...rewardPictures,

  "ui/knob": piece(() => knob(92)),
  "ui/window": largePiece(() => framedPaper(608, 560), 52),
  "ui/card": largePiece(() => card(600, 290), 28),
  "ui/strip": piece(() => strip(372, 80), 16),
  "ui/tile": piece(() => tile(104, 100), 20),
  "ui/slate": piece(() => slate(120, 210), 28),
  "ui/pill": piece(() => pill(80, 58), [29, 0, 29, 0]),
  "ui/video": piece(() => videoMark()),
  "ui/glow": { draw: () => glow(432), density: 0.5 },
  "ui/sparkle": { draw: () => sparkle(40), density: 1.5 },
  "places/planks": place(() => planks(), 0, 0),
  "ui/gear": icon(gear, 56),
  "ui/chest": icon(chest),

  "ui/groove": piece(() => pill(40, 14), [8, 0, 8, 0]),
  "ui/groove-filling": piece(() => filling(40, 10), [6, 0, 6, 0]),
  "ui/grip": piece(() => grip(52)),
  "ui/switch": piece(() => pill(110, 44), [22, 0, 22, 0]),
  "ui/switch-filling": piece(() => filling(106, 40), [20, 0, 20, 0]),

  icon: { ...icon(pendant, 128), atlas: "ui" },
  gold: { ...icon(coin, 128), atlas: "ui" },
  diamond: { ...icon(diamond, 128), atlas: "ui" },
  energy: { ...icon(bolt, 128), atlas: "ui" },
  "icon/pd": icon(die, 128),
  /** The icon for `standalone-launcher.ts`. */
  licon: { ...icon(pendant, 128), atlas: "icon" },
});
