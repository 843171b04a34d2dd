import type { PictureRecipe, Pictures } from "#art/recipe";
import type { Carving } from "../art/jades/carving";
import { dragon } from "../art/jades/dragon";
import { buddha, guanyin } from "../art/jades/figures";
import { base, drawCarving, drawShadow, icon, type Layer, light, outline, preview } from "../art/jades/layers";
import { hairpin, sceptre } from "../art/jades/ornaments";
import { bead, bracelet, buckle, drop, gourd, lock, plaque } from "../art/jades/plain";

/** The box of every picture but the icon. */
const SIZE = 420;

/** `side` is in pixels: as many as the type shows at its largest. */
function picturesOf(prefix: string, carving: () => Carving, side: number, endings = ["di", "miaobian"]): Pictures {
  const path = `res/加工/${prefix}`;
  const whole = (layer: Layer): PictureRecipe => ({
    draw: () => drawCarving(carving(), layer, side),
    density: side / SIZE,
    mipmaps: true,
    baked: true,
  });
  return {
    [`${path}_${endings[0]}`]: whole(base),
    [`${path}_gaoguang`]: whole(light),
    [`${path}_${endings[1]}`]: whole(outline),
    [`${path}_yulan`]: whole(preview),
    [`${path}_ui`]: { draw: () => drawCarving(carving(), icon, 180), density: 1.5, baked: true },
    [`${path}_shadow`]: {
      draw: () => drawShadow(carving(), 84, 10),
      density: 0.2,
      overhang: 50,
      atlas: "shadows",
      baked: true,
    },
  };
}

export const jadePictures: Pictures = {
  ...picturesOf("shouzu", bracelet, 630),
  ...picturesOf("pingan", buckle, 420),
  ...picturesOf("wushi", plaque, 420),
  ...picturesOf("suidi", drop, 210),
  ...picturesOf("zhuzi", bead, 210),
  ...picturesOf("fazan", hairpin, 504),
  ...picturesOf("ruyi", sceptre, 504, ["di", "mianbian"]),
  ...picturesOf("suo", lock, 420),
  ...picturesOf("hulu", gourd, 336, ["di", "mianbian"]),
  ...picturesOf("guanyin", guanyin, 420, ["di", "mianbian"]),
  ...picturesOf("fo", buddha, 420),
  ...picturesOf("long", dragon, 420, ["ditu", "mianbian"]),
};
