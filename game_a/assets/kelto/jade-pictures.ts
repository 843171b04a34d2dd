/*
 * Creates the pictures of every type of jade by drawing the same carving in several layers: body,
 * highlights, outline, preview, rim, icon and shadow. The layers are drawn at different
 * resolutions, but except for the icon they all cover 420 units, so that they fit on top of each
 * other.
 */
import type { PictureRecipe, Pictures } from "#art/recipe";
import type { JadeType } from "../../kelto/jade/jade-rows";
import type { Carving } from "../art/jades/carving";
import { dragon } from "../art/jades/dragon";
import { buddha, guanyin } from "../art/jades/figures";
import { base, brightLine, drawCarving, icon, type Layer, light, outline, preview } from "../art/jades/layers";
import { hairpin, sceptre } from "../art/jades/ornaments";
import { bead, bracelet, buckle, drop, gourd, lock, plaque } from "../art/jades/plain";
import { shadowOf } from "../art/layering";

/** The size of every picture except the icon. */
const SIZE = 420;

/** `side` is the texture size in pixels, as large as this type is shown at its maximum scale. */
function picturesOf(prefix: string, carving: () => Carving, side: number, endings = ["di", "miaobian"]): Pictures {
  // The prefix isn't always the name of the type: `shouzhuo` has the files `shouzu_…`. The endings
  // of the body and the outline vary too, so paths can't be derived from the type alone.
  const path = `res/加工/${prefix}`;
  // The density cancels the texture size: 504 pixels at 504 / 420 = 1.2 are 420 units, as are 168
  // pixels at 0.4.
  const whole = (layer: Layer): PictureRecipe => ({
    draw: () => drawCarving(carving(), layer, side),
    density: side / SIZE,
    mipmaps: true,
    baked: true,
  });
  return {
    [`${path}_${endings[0]}`]: {
      // Half the resolution with half the density, so the size remains the same.
      draw: () => drawCarving(carving(), base, side / 2),
      density: side / 2 / SIZE,
      alone: true,
      baked: true,
    },
    [`${path}_gaoguang`]: whole(light),
    [`${path}_${endings[1]}`]: whole(outline),
    [`${path}_yulan`]: whole(preview),
    [`${path}_rim`]: { ...whole(brightLine), late: true },
    [`${path}_ui`]: { draw: () => drawCarving(carving(), icon, 180), density: 1.5, baked: true },
    [`${path}_shadow`]: {
      // 126 pixels at a density of 0.3 are 420 units, and the margin of 15 pixels is the overhang
      // of 50.
      draw: () => shadowOf(drawCarving(carving(), base, 126), 15, { blur: 5, opacity: 1 }),
      density: 0.3,
      overhang: 50,
      atlas: "shadows",
      baked: true,
    },
  };
}

/** By type, so that none can be forgotten. */
const CARVINGS: Record<JadeType, Pictures> = {
  shouzhuo: picturesOf("shouzu", bracelet, 504),
  pingan: picturesOf("pingan", buckle, 336),
  wushi: picturesOf("wushi", plaque, 336),
  suidi: picturesOf("suidi", drop, 168),
  zhuzi: picturesOf("zhuzi", bead, 168),
  fazan: picturesOf("fazan", hairpin, 420),
  ruyi: picturesOf("ruyi", sceptre, 378, ["di", "mianbian"]),
  suo: picturesOf("suo", lock, 336),
  hulu: picturesOf("hulu", gourd, 252, ["di", "mianbian"]),
  guanyin: picturesOf("guanyin", guanyin, 336, ["di", "mianbian"]),
  fo: picturesOf("fo", buddha, 336),
  long: picturesOf("long", dragon, 336, ["ditu", "mianbian"]),
};

/**
 * The prefixes must differ, since a later type would silently replace equal paths of an earlier
 * one.
 */
export const jadePictures: Pictures = Object.assign({}, ...Object.values(CARVINGS));
