import { expect, type Game, playThrough } from "#tests/play";
import { FIRST_SCREENS } from "../../tools/first-screens";

interface File {
  file: string;
  late?: boolean;
  seconds?: number;
  isSpeech?: boolean;
}

for (const [name, { element }] of Object.entries(FIRST_SCREENS))
  playThrough(name, `${name} fetches sounds and late files only when its first screen has loaded`, async (game) => {
    await game.until(element);
    const early = await requests(game);
    const [firstHeld] = early.filter(isHeldBack);
    const disturbed = early.filter((one) => !isHeldBack(one) && one.end > firstHeld?.start);
    expect(disturbed.map(({ file }) => file)).toEqual([]);
    await game.step(1);
    const sounds = (await requests(game)).filter(({ seconds }) => seconds);
    expect(sounds).not.toEqual([]);
    // If speech were loaded late, its beginning would be missing.
    const spoken = sounds.filter(({ isSpeech }) => isSpeech);
    expect(sounds.slice(0, spoken.length)).toEqual(spoken);
  });

const isHeldBack = ({ late, seconds }: File) => late || seconds !== undefined;

/** The requests so far for files that the bundles list, in order. */
async function requests(game: Game): Promise<(File & { start: number; end: number })[]> {
  return game.page.evaluate(async () => {
    const entries = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    const lists = entries.filter(({ name }) => /\/(letters|catalog)-/.test(name));
    const listed = await Promise.all(lists.map(async ({ name }) => (await fetch(name)).json()));
    const files: File[] = listed.flatMap((list) =>
      Array.isArray(list) ? list : Object.values(list).flatMap((kind) => Object.values(kind as object)),
    );
    return entries.flatMap(({ name, startTime, responseEnd }) => {
      const known = files.find(({ file }) => name.endsWith(`/${file}`));
      return known ? { ...known, start: startTime, end: responseEnd } : [];
    });
  });
}
