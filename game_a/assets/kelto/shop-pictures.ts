/*
 * Lists the rooms, panels, signs and tools of the shop with the way each is drawn. The drawings
 * come from the art modules, and the recipe helpers or the literal objects here add how they are
 * stored. The sizes given here belong to the drawings, while the edges of the rooms are computed
 * from constants exported next to their drawings, so that they follow when a room is changed.
 */
import type { Pictures } from "#art/recipe";
import { tab } from "../art/buttons";
import { laidOn, shadowOf } from "../art/layering";
import { beam, tray } from "../art/panels";
import { bubble, priceTag, redBand, tagThread } from "../art/paper";
import { moon, nightLattice, nightSky } from "../art/places/night";
import { HEIGHT } from "../art/places/page";
import { COUNTER_EDGE, counter, LINEN_END, stall } from "../art/places/shop";
import { BENCH, bench, TABLE, table } from "../art/places/workshop";
import { icon, largePiece, piece, place } from "../art/recipes";
import { brushRing, priceGlow, priceMark, spotlight } from "../art/signs";
import { renderSolid } from "../art/solids/solid";
import { brush, chisel, gavel, lens } from "../art/solids/tools";
import { cushion, pendant, stone } from "../art/solids/treasures";

/**
 * The names also decide what counts as late: the pattern in `pictures.ts` matches prefixes, so
 * "shop/brush-ring" is late because of `brush`, and so is every place except the counter. A new
 * picture for the first screen needs a name that the pattern doesn't match.
 */
export const shopPictures: Pictures = {
  // y positions and heights on a phone 1334 high: shopfront 0, 1464; counter and stall -208, 1598; table and bench -88,
  // 1478.
  "places/counter": place(() => counter(), COUNTER_EDGE + 8, 0),
  "places/stall": place(() => stall(), COUNTER_EDGE + 60, HEIGHT - LINEN_END + 34),
  "places/table": place(() => table(), TABLE.top + 110, HEIGHT - TABLE.bottom + 110),
  "places/bench": place(() => bench(), BENCH.top + 32, HEIGHT - BENCH.bottom + 20),

  "shop/beam": largePiece(() => beam(750, 194), [0, 0, 0, 8]),
  "shop/tab": largePiece(() => tab(244, 204, false), [34, 34, 34, 0]),
  "shop/tab-chosen": piece(() => tab(244, 224, true), [34, 34, 34, 0]),
  "shop/tray": largePiece(() => tray(724, 260), 32),
  "shop/bubble": piece(() => bubble(112, 90)),
  "shop/tag": piece(() => priceTag(60, 48), [14, 0, 14, 0]),
  "shop/tag-thread": piece(() => tagThread()),
  "shop/band": piece(() => redBand(136, 52)),
  "shop/price-up": piece(() => priceMark(true)),
  "shop/price-down": piece(() => priceMark(false)),
  "shop/price-glow": { draw: () => priceGlow(96) },
  "shop/brush-ring": piece(() => brushRing(76)),
  "shop/moon": { draw: moon, density: 1 },
  "shop/moon-sky": { draw: nightSky, density: 0.75 },
  "shop/moon-lattice": { draw: nightLattice, density: 1 },
  "shop/spotlight": { draw: () => spotlight(512), density: 1, exact: true },
  "shop/cushion": {
    draw() {
      // Rendered once and used twice, for the outline of the shadow and for the cushion on top of
      // it.
      const lit = renderSolid(cushion, 420, 336);
      // Without a margin, the shadow has to fit into the 420 by 336 pixels of the rendering,
      // unlike that of the customers' hands.
      return laidOn(shadowOf(lit, 0, { blur: 5, x: 5, y: 10, opacity: 0.7 }), lit, 0, 0);
    },
    density: 1,
    trim: true,
    baked: true,
  },

  "shop/stone": icon(stone),
  "shop/chisel": icon(chisel),
  "shop/pendant": icon(pendant),
  "shop/gavel": icon(gavel),
  "shop/lens": icon(lens),
  "shop/brush": icon(brush),
};
