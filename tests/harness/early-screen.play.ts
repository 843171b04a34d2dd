import { expect, playThrough } from "#tests/play";
import { FIRST_SCREENS } from "../../tools/first-screens";

/** The shares that the progress bar shows, and whether any of the game's code was there at the first one. */
interface Seen {
  shares: number[];
  hadCode: boolean;
}

const WATCH = `document.addEventListener("DOMContentLoaded", () => {
  const bar = document.querySelector("#early-screen .bar");
  const share = () => Number(bar.style.getPropertyValue("--share"));
  globalThis.seen = { shares: [share()], hadCode: "driver" in globalThis };
  new MutationObserver(() => seen.shares.push(share())).observe(bar, { attributes: true });
})`;

for (const [name, { element }] of Object.entries(FIRST_SCREENS))
  playThrough(
    name,
    `${name} shows its loading screen before any code, until its first screen is there`,
    async (game) => {
      await game.page.addInitScript(WATCH);
      await game.reload();
      const isCovered = () => game.page.evaluate(() => document.getElementById("early-screen") !== null);
      expect(await isCovered()).toBe(true);
      await game.until(element);
      await game.step(0.5);
      expect(await isCovered()).toBe(false);
      const { shares, hadCode } = await game.page.evaluate(() => (globalThis as unknown as { seen: Seen }).seen);
      expect(hadCode).toBe(false);
      expect(shares).toEqual(shares.toSorted((one, other) => one - other));
      expect(shares.at(-1)).toBeGreaterThan(0.5);
    },
  );

const NO_WEBGL = `{
  const { getContext } = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.getContext = function (kind, ...options) {
    return kind === "webgl2" ? null : getContext.call(this, kind, ...options);
  };
}`;

playThrough("game_d", "a browser without WebGL 2 says so", { expectedErrors: [/has no WebGL 2/] }, async ({ page }) => {
  await page.addInitScript(NO_WEBGL);
  await page.reload();
  await page.getByText("无法显示画面").waitFor();
});
