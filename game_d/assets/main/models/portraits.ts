import { inBrowser, type Pictures } from "#art/recipe";
import type { Subject } from "./booth";

const BOOTH = new URL("./booth.ts", import.meta.url);

const portrait = (subject: Subject, width: number, height: number, span: number, density: number) => ({
  draw: inBrowser(BOOTH, subject, width, height, span, density),
  density,
  baked: true,
});

/** Build-time recipes that render the models as pictures. */
export const PORTRAITS = {
  ...Object.fromEntries(
    Array.from({ length: 12 }, (_, skin) => [`texturl/store/skin/${skin}.png`, portrait(skin, 226, 226, 2.1, 3)]),
  ),
  "texturl/finish/coins.png": portrait("coins", 680, 440, 2.5, 1.25),
  "texturl/main/coins.png": portrait("coins", 100, 70, 2.5, 2),
  "texturl/main/pineapple.png": portrait(1, 116, 116, 2.1, 2),
  "prizes/chest.png": portrait("chest", 600, 600, 2, 1.5),
} satisfies Pictures;
