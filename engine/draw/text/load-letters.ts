import { assets, download, firstScreen } from "../../assets";
import { clock } from "../../time";
import { addFont } from "./font";
import { lettering } from "./lettering";

interface FontEntry {
  family: string;
  weight: string;
  file: string;
  /** Whether the first screen doesn't need it. */
  late?: boolean;
}

const RETRY_MS = 5000;

/**
 * Loads the game's fonts. Await it before texts are measured. Fonts that can't be loaded are requested again later. Until
 * then, system fonts are used.
 */
export async function loadLetters(): Promise<void> {
  if (assets.made === null) return;
  const folder = `${assets.made}letters/`;
  const fonts = await clock.waitFor(readList(folder).catch(report));
  if (!fonts) {
    clock.after(RETRY_MS, loadLetters);
    return;
  }
  const isLate = ({ late }: FontEntry) => late && firstScreen.isAwaited;
  const late = fonts.filter(isLate);
  if (late.length > 0) firstScreen.after(() => loadFonts(folder, late));
  await loadFonts(
    folder,
    fonts.filter((font) => !isLate(font)),
  );
}

async function readList(folder: string): Promise<FontEntry[]> {
  return (await download(`${folder}letters.json`)).json();
}

/** Resolves after the first attempt. */
async function loadFonts(folder: string, fonts: FontEntry[]): Promise<void> {
  const missing: FontEntry[] = [];
  const load = async (font: FontEntry) => {
    try {
      await addFont(font.family, font.weight, folder + font.file);
    } catch (error) {
      missing.push(font);
      report(error);
    }
  };
  await clock.waitFor(Promise.all(fonts.map(load)));
  if (missing.length < fonts.length) lettering.measureAnew();
  if (missing.length > 0) clock.after(RETRY_MS, () => loadFonts(folder, missing));
}

function report(error: unknown): void {
  console.error(`Can't load the letters: ${(error as Error | undefined)?.message ?? error}`);
}
