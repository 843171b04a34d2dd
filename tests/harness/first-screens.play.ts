import { expect, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import { FIRST_SCREENS } from "../../tools/first-screens";

declare const driver: Driver;

/** What waits for the first screen: sounds and late sheets. */
const HELD_BACK = /[^/]*(\.mp3|-late-[^/]*)$/;

for (const [name, { element }] of Object.entries(FIRST_SCREENS))
  playThrough(name, `${name} fetches sounds and late sheets only after its first screen`, async (game) => {
    const asked = await game.page.evaluateHandle(
      ({ element, heldBack }) => {
        const [{ fetch }, asked] = [globalThis, { early: [] as string[], all: [] as string[] }];
        for (const { name } of performance.getEntriesByType("resource"))
          if (heldBack.test(name)) asked.early.push(name);
        globalThis.fetch = (url, ...rest) => {
          const [file] = heldBack.exec(`${url}`) ?? [];
          if (file) asked.all.push(file);
          if (file && !driver.find(element)?.visible) asked.early.push(file);
          return fetch(url, ...rest);
        };
        return asked;
      },
      { element, heldBack: HELD_BACK },
    );
    await game.until(element);
    await game.step(1);
    const { early, all } = await asked.jsonValue();
    expect(early).toEqual([]);
    expect(all).toContainEqual(expect.stringContaining(".mp3"));
  });
