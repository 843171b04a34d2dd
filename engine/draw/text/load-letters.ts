import { assets, download } from "../../assets";
import { clock } from "../../time";
import { lettering } from "./lettering";
import { Typeface } from "./typeface";

interface FontEntry {
  family: string;
  weight: string;
  file: string;
}

/** Loads the game's fonts. Await it before the first text is measured. What fails is left to the system's fonts. */
export async function loadLetters(): Promise<void> {
  if (assets.made === null) return;
  const loading = loadAll(`${assets.made}letters/`);
  await clock.waitFor(loading.catch((error) => console.error(`Can't load the letters: ${error?.message ?? error}`)));
  Typeface.forgetAll();
  lettering.startOver();
}

async function loadAll(folder: string): Promise<void> {
  const fonts: FontEntry[] = await (await download(`${folder}letters.json`)).json();
  await Promise.all(
    fonts.map(async ({ family, weight, file }) => {
      const bytes = await (await download(folder + file)).arrayBuffer();
      document.fonts.add(await new FontFace(family, bytes, { weight }).load());
    }),
  );
}
