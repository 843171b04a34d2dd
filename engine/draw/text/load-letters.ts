import { assets, download, firstScreen } from "../../assets";
import { clock } from "../../time";
import { addFont } from "./font";
import { lettering } from "./lettering";
import { Typeface } from "./typeface";

interface FontEntry {
  family: string;
  weight: string;
  file: string;
  /** The first screen doesn't wait for it. */
  late?: boolean;
}

/** Loads the game's fonts. Await it before the first text is measured. What fails is left to the system's fonts. */
export async function loadLetters(): Promise<void> {
  if (assets.made === null) return;
  const folder = `${assets.made}letters/`;
  await attempt(async () => {
    const fonts: FontEntry[] = await (await download(`${folder}letters.json`)).json();
    const isLate = ({ late }: FontEntry) => late && firstScreen.isAwaited;
    const late = fonts.filter(isLate);
    if (late.length > 0) firstScreen.after(() => attempt(() => loadAll(folder, late)));
    await loadAll(
      folder,
      fonts.filter((font) => !isLate(font)),
    );
  });
}

async function attempt(load: () => Promise<void>): Promise<void> {
  await clock.waitFor(load().catch((error) => console.error(`Can't load the letters: ${error?.message ?? error}`)));
  Typeface.forgetAll();
  lettering.startOver();
}

async function loadAll(folder: string, fonts: FontEntry[]): Promise<void> {
  await Promise.all(fonts.map(({ family, weight, file }) => addFont(family, weight, folder + file)));
}
