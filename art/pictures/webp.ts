import sharp from "sharp";
import type { PictureRecipe, Pixels } from "../recipe";
import { spreadColours } from "./pixels";

export type Encoding = Pick<PictureRecipe, "exact" | "fullChroma" | "quality">;

export function encode(pixels: Pixels, { exact, fullChroma, quality = 90 }: Encoding): Promise<Buffer> {
  const { width, height, data } = pixels;
  const image = () => sharp(data, { raw: { width, height, channels: 4 } });
  if (fullChroma) return image().jpeg({ quality, chromaSubsampling: "4:4:4", mozjpeg: true }).toBuffer();
  if (exact || quality === 100) return image().webp({ lossless: true, exact }).toBuffer();
  spreadColours(pixels);
  return image().webp({ quality, alphaQuality: 100, smartSubsample: true }).toBuffer();
}

export async function decode(file: string): Promise<Pixels> {
  const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return { width: info.width, height: info.height, data };
}
