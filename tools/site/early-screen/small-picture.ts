import { readFileSync } from "node:fs";
import { join } from "node:path";
import sharp from "sharp";
import type { Catalog, PictureEntry } from "#engine/assets";
import type { Color } from "#engine/math";
import { madeFolder } from "../../project.ts";
import { rem } from "./place.ts";

/** Large pictures are reduced to about this number of pixels. */
const MOST_PIXELS = 190_000;
const QUALITY = 50;

interface Inner {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** A picture of a game's bundles that is small enough to be part of the page. */
export class SmallPicture {
  readonly #entry: PictureEntry;
  readonly #file: string;

  constructor(game: string, address: string) {
    const [bundle, path] = address.includes("://") ? address.split("://") : ["main", address];
    const folder = join(madeFolder(game), bundle);
    const catalog: Catalog = JSON.parse(readFileSync(join(folder, "catalog.json"), "utf8"));
    this.#entry = catalog.picture![path];
    if (!this.#entry) throw new Error(`There is no picture "${address}"`);
    this.#file = join(folder, catalog.sheet![this.#entry.sheet].file);
  }

  /** In design pixels. */
  get size(): { w: number; h: number } {
    const { density, trim, rect } = this.#entry;
    const [w, h] = trim ? trim.slice(2) : rect.slice(2);
    return { w: w / density, h: h / density };
  }

  /** The size of an element, like that of a sprite: without a height, it depends on the picture's proportions. */
  fitted({ w, h }: { w?: number; h?: number }): { w: number; h: number } {
    const { size } = this;
    return { w: w ?? size.w, h: h ?? (w === undefined ? size.h : (size.h * w) / size.w) };
  }

  /** The CSS of an element that shows the picture in a box of this size. */
  async css(w: number, h: number, tint?: Color): Promise<string> {
    const { slices } = this.#entry;
    return slices ? this.#sliced(slices, tint) : this.#stretched(w, h, tint);
  }

  async #stretched(w: number, h: number, tint?: Color): Promise<string> {
    const { size, inner } = this;
    const [x, y] = [100 / size.w, 100 / size.h];
    const { uri } = await this.#encode(densityFor({ w, h }) * (w / size.w), tint);
    const place = `left:${inner.left * x}%;top:${inner.top * y}%;width:${inner.width * x}%;height:${inner.height * y}%`;
    return `${place};background:url(${uri}) 0 0/100% 100%`;
  }

  /** The borders keep their width. */
  async #sliced([left, top, right, bottom]: number[], tint?: Color): Promise<string> {
    const { size, inner } = this;
    const [after, below] = [size.w - inner.left - inner.width, size.h - inner.top - inner.height];
    const borders = [top - inner.top, right - after, bottom - below, left - inner.left].map((width) =>
      Math.max(0, width),
    );
    const { uri, density } = await this.#encode(densityFor(size), tint);
    const slices = borders.map((width) => Math.round(width * density)).join(" ");
    const inset = [inner.top, after, below, inner.left].map(rem).join(" ");
    return `inset:${inset};border:0 solid;border-image:url(${uri}) ${slices} fill/${borders.map(rem).join(" ")}`;
  }

  /** The part of the picture that isn't transparent, in design pixels. */
  get inner(): Inner {
    const { density, trim = [0, 0], rect } = this.#entry;
    const [left, top, width, height] = [trim[0], trim[1], rect[2], rect[3]].map((pixels) => pixels / density);
    return { left, top, width, height };
  }

  async #encode(wanted: number, tint?: Color): Promise<{ uri: string; density: number }> {
    const [left, top, width, height] = this.#entry.rect;
    const density = Math.min(this.#entry.density, wanted);
    const image = sharp(this.#file).extract({ left, top, width, height });
    if (tint) image.ensureAlpha().linear([tint.r / 255, tint.g / 255, tint.b / 255, tint.a / 255], [0, 0, 0, 0]);
    const bytes = await image
      .resize(Math.max(1, Math.round((width * density) / this.#entry.density)))
      .webp({ quality: QUALITY, alphaQuality: 60, effort: 6 })
      .toBuffer();
    return { uri: `data:image/webp;base64,${bytes.toString("base64")}`, density };
  }
}

const densityFor = ({ w, h }: { w: number; h: number }) => Math.min(1, Math.sqrt(MOST_PIXELS / (w * h)));
