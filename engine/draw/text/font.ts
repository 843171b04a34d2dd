import { AssetKind, download } from "../../assets";
import { lettering } from "./lettering";
import { Typeface } from "./typeface";

/** A font that a bundle's "files.ts" generates, or one that was imported with "?url". */
type FontEntry = { family: string; weight?: string } & ({ file: string } | { url: string });

export interface Font {
  /** The family name for text styles. */
  name: string;
  /** Null if there is no page. */
  face: FontFace | null;
}

/** A font that is loaded in addition to those for the start of the game. */
export const FONT = new AssetKind<Font, FontEntry>("font", {
  async make({ family, weight, ...place }, { bundle }) {
    const face = await addFont(family, weight, "url" in place ? place.url : bundle.urlOf(place.file));
    lettering.measureAnew();
    return { name: family, face };
  },
  release: ({ face }) => face && document.fonts.delete(face),
});

/** Uses this font for texts whose style has none, and for characters that are missing in other fonts. */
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
