import { readFileSync } from "node:fs";
import { join } from "node:path";
import sharp, { type Sharp } from "sharp";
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

  /** The CSS of an element that shows the picture in a box of this size, which may follow the window. */
  async css(w: number, h: number, follows: boolean, tint?: Color): Promise<string> {
    const { slices } = this.#entry;
    if (!slices) return this.#stretched(w, h, tint);
    return follows ? this.#sliced(slices, tint) : this.#assembled(w, h, slices, tint);
  }

  async #stretched(w: number, h: number, tint?: Color): Promise<string> {
    const { size, inner } = this;
    const [x, y] = [100 / size.w, 100 / size.h];
    const uri = await uriOf(this.#shrunk(this.#densityIn({ w, h }, w / size.w)), tint);
    const place = `left:${inner.left * x}%;top:${inner.top * y}%;width:${inner.width * x}%;height:${inner.height * y}%`;
    return `${place};background:url(${uri}) 0 0/100% 100%`;
  }

  /** The borders keep their width. At some pixel densities, browsers show seams beside them. */
  async #sliced(slices: number[], tint?: Color): Promise<string> {
    const { borders, inset } = this.#cut(slices);
    const density = this.#densityIn(this.size);
    const uri = await uriOf(this.#shrunk(density), tint);
    const shares = borders.map((width) => Math.round(width * density)).join(" ");
    return `inset:${inset.map(rem).join(" ")};border:0 solid;border-image:url(${uri}) ${shares} fill/${borders.map(rem).join(" ")}`;
  }

  /** A picture of the box, with borders that keep their width. */
  async #assembled(w: number, h: number, slices: number[], tint?: Color): Promise<string> {
    const { borders, inset } = this.#cut(slices);
    const density = this.#densityIn({ w, h });
    const [top, right, bottom, left] = borders.map((width) => Math.round(width * density));
    const size = {
      width: Math.round((w - inset[1] - inset[3]) * density),
      height: Math.round((h - inset[0] - inset[2]) * density),
    };
    const { data: small, info } = await this.#shrunk(density).png().toBuffer({ resolveWithObject: true });
    const columns = spansOf(info.width, size.width, left, right);
    const rows = spansOf(info.height, size.height, top, bottom);
    const parts = columns.flatMap((x) =>
      rows.map(async (y) => ({
        input: await sharp(small)
          .extract({ left: x.from, top: y.from, width: x.size, height: y.size })
          .resize(x.newSize, y.newSize, { fit: "fill" })
          .toBuffer(),
        left: x.to,
        top: y.to,
      })),
    );
    const whole = sharp({ create: { ...size, channels: 4, background: "#0000" } }).composite(await Promise.all(parts));
    const uri = await uriOf(sharp(await whole.png().toBuffer()), tint);
    return `inset:${inset.map(rem).join(" ")};background:url(${uri}) 0 0/100% 100%`;
  }

  /** The widths of the borders, and the distances to the part that isn't transparent, in design pixels. */
  #cut([left, top, right, bottom]: number[]): { borders: number[]; inset: number[] } {
    const { size, inner } = this;
    const [after, below] = [size.w - inner.left - inner.width, size.h - inner.top - inner.height];
    const inset = [inner.top, after, below, inner.left];
    return { borders: [top, right, bottom, left].map((width, side) => Math.max(0, width - inset[side])), inset };
  }

  /** The part of the picture that isn't transparent, in design pixels. */
  get inner(): Inner {
    const { density, trim = [0, 0], rect } = this.#entry;
    const [left, top, width, height] = [trim[0], trim[1], rect[2], rect[3]].map((pixels) => pixels / density);
    return { left, top, width, height };
  }

  /** The density for a box of this size, in which the picture is larger by `scale`. */
  #densityIn({ w, h }: { w: number; h: number }, scale = 1): number {
    return Math.min(this.#entry.density, scale * Math.min(1, Math.sqrt(MOST_PIXELS / (w * h))));
  }

  #shrunk(density: number): Sharp {
    const [left, top, width, height] = this.#entry.rect;
    return sharp(this.#file)
      .extract({ left, top, width, height })
      .resize(Math.max(1, Math.round((width * density) / this.#entry.density)));
  }
}

/** A part of a line of pixels, and where it comes in a longer or shorter line. */
interface Span {
  from: number;
  size: number;
  to: number;
  newSize: number;
}

/** The first border, the middle and the last border of a line whose length changes. */
function spansOf(length: number, newLength: number, first: number, last: number): Span[] {
  return [
    { from: 0, size: first, to: 0, newSize: first },
    { from: first, size: length - first - last, to: first, newSize: newLength - first - last },
    { from: length - last, size: last, to: newLength - last, newSize: last },
  ].filter(({ size, newSize }) => size > 0 && newSize > 0);
}

async function uriOf(image: Sharp, tint?: Color): Promise<string> {
  if (tint) image.ensureAlpha().linear([tint.r / 255, tint.g / 255, tint.b / 255, tint.a / 255], [0, 0, 0, 0]);
  const bytes = await image.webp({ quality: QUALITY, alphaQuality: 60, effort: 6 }).toBuffer();
  return `data:image/webp;base64,${bytes.toString("base64")}`;
}
