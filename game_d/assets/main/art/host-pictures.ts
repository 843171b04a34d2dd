import sharp from "sharp";
import { box, fill, group, linear, moved, oval, radial, rasterise, rimmed, stroke, svg } from "#art/kit";
import { type FileRecipe, type Files, inBrowser, type Pixels } from "#art/recipe";
import type { Subject } from "../models/booth";
import { knife } from "./knife";
import { rays } from "./lights";
import { GOLD_FACE, WHITE_LIP } from "./palette";

const BOOTH = new URL("../models/booth.ts", import.meta.url);
const [WIDTH, HEIGHT] = [500, 400];

/** Pictures for sharing: the target of the knife, and the colour of the light behind it. */
const SHARED: [subject: Subject, light: string][] = [
  [0, "#DCEFFF #6FB4FF"],
  [1, "#B9F7DD #14BD80"],
  [3, "#FFF3B8 #FFB91F"],
  [7, "#E9DEFF #9A6BFF"],
  [8, "#9CCBFF #2E6FC4"],
  [10, "#FFE0EC #FF7FB0"],
];

const raw = ({ width, height }: Pixels) => ({ raw: { width, height, channels: 4 as const } });

function sharePicture(subject: Subject, light: string): FileRecipe {
  const photograph = inBrowser(BOOTH, subject, 350, 350, 2.1, 1);
  const make = async () => {
    const sky = fill(box(0, 0, WIDTH, HEIGHT), radial(light, [0.66, 0.48, 0.75]));
    const ground = rasterise(svg(WIDTH, HEIGHT, sky, moved(-90, -230, rays(840))));
    const held = group({ transform: "translate(104 256) scale(-.52 .52) rotate(98)" }, knife());
    const blade = rasterise(svg(WIDTH, HEIGHT, held));
    const target = await photograph();
    const layers = [
      { input: Buffer.from(target.data), ...raw(target), left: 150, top: 25 },
      { input: Buffer.from(blade.data), ...raw(blade) },
    ];
    return { bytes: await sharp(ground.data, raw(ground)).composite(layers).jpeg({ quality: 88 }).toBuffer() };
  };
  return { kind: "loose", extension: "jpg", make, baked: true };
}

/** The "more games" button of 40 x 60: three games and a plus sign. */
function moreGames(): string {
  const game = (x: number, y: number, colors: string) => fill(box(x, y, 12, 12, 3.5), linear(colors));
  return svg(
    40,
    60,
    fill(box(1, 11, 38, 42, 11), WHITE_LIP),
    rimmed(box(2, 8, 36, 40, 10), linear("#fff #DDEBFB"), "#fff", 2),
    game(6.5, 14.5, "#FF8A78 #E02820"),
    game(21.5, 14.5, GOLD_FACE),
    game(6.5, 29.5, "#7FBBFF #1F74F5"),
    fill(oval(27.5, 35.5, 6.5), linear("#8DF3C6 #14BD80")),
    stroke("M27.5 32V39M24 35.5H31", "#fff", 2.2),
  );
}

async function moreGamesFile() {
  const pixels = rasterise(moreGames(), 3);
  return { bytes: await sharp(pixels.data, raw(pixels)).png().toBuffer() };
}

/** Shown by a host and not by the game: host builds copy each file `catalog.loose[path].file` to that path. */
export const hostPictures: Files = {
  ...Object.fromEntries(
    SHARED.map(([subject, light], index) => [`res/atlas/texturl/share/${index + 1}.jpg`, sharePicture(subject, light)]),
  ),
  "GameUI/morebutton.png": { kind: "loose", extension: "png", make: moreGamesFile },
};
