import type { SoundRecipes, Speech } from "#art/sound";
import { needs } from "../../data/needs";
import { SPEAKERS } from "./speakers";

/** The recipes for all spoken lines in a bundle. */
export function voicesOf(bundle: string): SoundRecipes {
  const lines = needs().filter(({ speaker, path }) => speaker && path.startsWith(`${bundle}/`));
  return Object.fromEntries(
    lines.map(({ path, speaker, text }): [string, Speech] => {
      if (!SPEAKERS[speaker!]) throw new Error(`Nobody knows how ${speaker} sounds`);
      return [path.slice(bundle.length + 1), { text: text!, speaker: SPEAKERS[speaker!] }];
    }),
  );
}
