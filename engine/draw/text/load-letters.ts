import { assets, download, firstScreen } from "../../assets";
import { clock } from "../../time";
import { addFont } from "./font";
import { lettering } from "./lettering";
import { Typeface } from "./typeface";

interface FontEntry {
  family: string;
  weight: string;
  file: string;
  /** Whether the first screen doesn't need it. */
  late?: boolean;
}

const RETRY_MS = 5000;

/**
 * Loads the game's fonts. Await it before texts are measured. If a font can't be loaded, system fonts are used until a
 * later attempt succeeds.
 */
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

/** Resolves after the first attempt. If it has failed, further attempts follow. */
async function attempt(load: () => Promise<void>): Promise<void> {
  const failure = await clock.waitFor(load().catch((error) => error ?? "unknown"));
  Typeface.forgetAll();
  lettering.startOver();
  if (!failure) return;
  console.error(`Can't load the letters: ${failure.message ?? failure}`);
  clock.after(RETRY_MS, async () => {
    await attempt(load);
    lettering.measureAnew();
  });
}

async function loadAll(folder: string, fonts: FontEntry[]): Promise<void> {
  await Promise.all(fonts.map(({ family, weight, file }) => addFont(family, weight, folder + file)));
}
