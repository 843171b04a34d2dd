import { blur, box, dice, fill, group, linear, type Markup, oval, radial, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, mix } from "../art/kit";
import { awning, quad, rock, tin, wood } from "../art/materials";
import { cloud, distance, meadow, nearLeaves, puff, SEEN, scene, wide } from "../art/scenery";
import { piece } from "../art/ui/drawing";

const late = (recipe: PictureRecipe): PictureRecipe => ({ ...recipe, density: 1.5, late: true });

/** The moon and stars above a street, whose houses are in front of them. The upper edge is that of the tallest phone. */
const streetStars = () => [stars(70, () => true), at(150, 340, moon())];

/**
 * The moon and stars in front of an open-air picture, between its clouds and above its city, even if the horizon is as
 * high as that of the hunt.
 */
const openStars = () => [
  stars(130, (x, y) => {
    const isCloud = (x > 226 && x < 374 && y > 196 && y < 312) || (x > 440 && x < 684 && y > 78 && y < 244);
    return !isCloud && y < (x > 336 && x < 672 ? 164 : 334);
  }),
  at(150, 300, moon(), 0, 0.84),
];

function stars(count: number, isSky: (x: number, y: number) => boolean): Markup {
  const roll = dice(11);
  const small = Array.from({ length: count }, () => {
    const [x, y, radius, opacity] = [roll(10, 740), roll(20, 600), roll(1.2, 3.2), roll(0.35, 0.95)];
    return isSky(x, y) && fill(oval(x, y, radius), "#fff6d8", { opacity });
  });
  const large = [
    [700, 262],
    [404, 96],
    [54, 176],
    [620, 330],
    [330, 270],
    [452, 430],
    [676, 470],
    [40, 500],
  ].map(
    ([x, y]) =>
      isSky(x, y) &&
      at(x, y, fill("M0,-12Q1.5,-1.5 12,0Q1.5,1.5 0,12Q-1.5,1.5 -12,0Q-1.5,-1.5 0,-12Z", "#fffbe8"), 0, 1.1),
  );
  return [small, large];
}

const moon = () => [
  fill(oval(0, 0, 150), radial("#fff3c0@0@.5 #fff3c0@.35@.28 #fff3c0@1@0")),
  fill(oval(0, 0, 50), "#fff0c4"),
  fill(oval(-16, -12, 11) + oval(14, 16, 8) + oval(20, -16, 5), "#eed59c", { opacity: 0.8 }),
];

/** Dark clouds that hide the sun, the moon and the stars. The upper edge is that of the tallest phone. */
function overcast(): Markup {
  const roll = dice(7);
  const banks = [0, 1, 2, 3, 4].map((row) =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      const [x, y] = [i * 160 - (row % 2) * 80 + roll(-24, 24), 560 - row * 125 + roll(-20, 20)];
      const colour = mix("#98a5ba", "#56637f", row / 4);
      return fill(
        puff(x, y, 130 + row * 12, 76 + row * 5, 9, row * 6 + i, 0.34),
        linear(`${mix(colour, "#d5dcea", 0.25)} ${colour}`),
      );
    }),
  );
  return [fill(box(0, 0, 750, 900), linear("#a9b4c6 #a9b4c6@.7 #a9b4c6@1@0")), banks];
}

/** Pictures that the scenery of several places consists of. */
export const sceneryPictures = {
  "scenery/day": scene(1, () => [distance(780), meadow(780, SEEN.foot)]),
  /** Leaves in the foreground, along the lower edge of a page. */
  "scenery/leaves": wide(750, 190, 0.5, () => group({ filter: blur(4) }, nearLeaves(150))),
  "scenery/cloud": late({ draw: () => svg(256, 130, cloud(130, 96, 1)) }),
  "scenery/stars": wide(750, 640, 1, streetStars),
  "scenery/open-stars": wide(750, 450, 1, openStars),
  /** Darkens the sky down to the horizon. */
  "scenery/darkness": wide(8, 640, 0.25, () =>
    fill(box(0, 0, 8, 640), linear("#2e3880@0@.85 #2e3880@.6@.65 #2e3880@1@0")),
  ),
  "scenery/overcast": { ...wide(750, 900, 0.5, overcast), late: true },
  "scenery/raindrop": late({ draw: () => svg(8, 64, fill("M3,0H5L6,64H2Z", linear("#eaf4ff@0@0 #eaf4ff@1@.9"))) }),
  /** The light around a lamp or in front of a window. Use it with an additive blend mode. */
  "scenery/glow": wide(260, 260, 0.3, () =>
    at(130, 130, fill(oval(0, 0, 130), radial("#ffc765@0@.75 #ffa94a@.35@.35 #ff8a3c@1@0"))),
  ),
  "scenery/boards": late(piece(230, 150, () => wood(quad(0, 4, 230, 0, 236, 150, -4, 153), 5, "#d99a58", { seed: 3 }))),
  "scenery/tin": late(piece(230, 150, () => tin(quad(0, 4, 230, 0, 236, 150, -4, 153), 8, "#7fb3bd", 4))),
  "scenery/awning": late(piece(240, 124, () => awning(0, 0, 240, 90))),
  "scenery/rock": late(piece(170, 140, () => rock(85, 140, 170, 140, { seed: 8 }))),
} satisfies Pictures;
