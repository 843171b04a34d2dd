import { expect, playThrough } from "#tests/play";
import { FIRST_SCREENS } from "../../tools/first-screens";

for (const [name, { element }] of Object.entries(FIRST_SCREENS))
  playThrough(name, `${name} fetches sounds and late sheets only after its first screen`, async (game) => {
    const heldBack = () =>
      game.page.evaluate(() =>
        performance.getEntriesByType("resource").flatMap(({ name }) => /[^/]*(\.mp3|-late-.*)$/.exec(name)?.[0] ?? []),
      );
    await game.until(element);
    expect(await heldBack()).toEqual([]);
    await game.step(1);
    await expect.poll(heldBack, { timeout: 20_000 }).toContainEqual(expect.stringContaining(".mp3"));
  });
