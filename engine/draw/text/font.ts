import { AssetKind, download } from "../../assets";
import { lettering } from "./lettering";
import { Typeface } from "./typeface";

/** What a bundle's "files.ts" makes of a font, or one imported with "?url". */
type FontEntry = { family: string; weight?: string } & ({ file: string } | { url: string });

export interface Font {
  /** The family by which styles ask for it. */
  name: string;
  /** None where there is no page. */
  face: FontFace | null;
}

/** A font beside those that the game starts with. */
export const FONT = new AssetKind<Font, FontEntry>("font", {
  async make({ family, weight, ...place }, { bundle }) {
    const face = await addFont(family, weight, "url" in place ? place.url : bundle.urlOf(place.file));
    lettering.measureAnew();
    return { name: family, face };
  },
  release: ({ face }) => face && document.fonts.delete(face),
});

/** Gives it all texts whose style names no font, and the characters that other fonts lack. */
export function setDefaultFont(name: string): void {
  Typeface.fallback = name;
  lettering.measureAnew();
}

export async function addFont(family: string, weight = "1 1000", url: string): Promise<FontFace | null> {
  if (typeof FontFace === "undefined") return null;
  const bytes = await (await download(url)).arrayBuffer();
  const face = await new FontFace(family, bytes, { weight }).load();
  document.fonts.add(face);
  return face;
}
