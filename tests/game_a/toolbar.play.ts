import { expect, type Game, playThrough } from "#tests/play";
import type { Vq as Services } from "../../game_a/framework";
import { KNOWN_ERRORS } from "./known-errors";

declare const Vq: typeof Services;

const DESKTOP = { desktop: true, size: "1920x1080", expectedErrors: KNOWN_ERRORS };

const boxOf = async (game: Game, selector: string) => (await game.page.locator(selector).boundingBox())!;
const chosen = (game: Game) => game.page.locator('#__device_bar [aria-pressed="true"]').allTextContents();
const started = (game: Game) => game.until(() => game.page.evaluate(() => Vq.logic.updatable), 5);

async function toolbarStorage(game: Game): Promise<Record<string, string>> {
  return Object.fromEntries(Object.entries(await game.storage()).filter(([key]) => key.startsWith("__")));
}

playThrough("game_a", "frames the game like a phone, and the mouse lands inside", DESKTOP, async (game) => {
  const { page } = game;
  expect(await boxOf(game, "#game canvas")).toEqual({ x: 656.5, y: 0, width: 607, height: 1080 });
  expect([await chosen(game), await toolbarStorage(game)]).toEqual([["设计分辨率"], {}]);
  await game.shot("first visit");

  await started(game);
  await page.evaluate(() => void Vq.gui.alert("点击确定"));
  await game.step(0.5);
  const button = (await game.find("Alert/m_btn_ok"))!;
  expect(button.x + button.width / 2).toBeCloseTo(960, 0);
  const stillOpenAfterClick = async (x: number) => {
    await page.mouse.click(x, button.y + button.height / 2);
    await game.step(0.5);
    return Boolean(await game.find("Alert"));
  };
  await game.shot("alert");
  expect([await stillOpenAfterClick(button.x - 8), await stillOpenAfterClick(button.x + 8)]).toEqual([true, false]);

  await game.resize("400x900");
  expect(await boxOf(game, "#game canvas")).toEqual({ x: 0, y: 94.5, width: 400, height: 711 });
});

playThrough("game_a", "a preset reloads the page into its shape", DESKTOP, async (game) => {
  const choose = async (name: string) => {
    await Promise.all([game.page.waitForEvent("load"), game.page.getByRole("button", { name, exact: true }).click()]);
    await game.page.waitForFunction("globalThis.driver");
    await game.page.evaluate("driver.started");
    return [await chosen(game), (await boxOf(game, "#game canvas")).width];
  };
  expect(await choose("iPad Pro")).toEqual([["iPad Pro"], 810]);
  await game.shot("tablet");
  expect(await choose("全屏")).toEqual([["设计分辨率"], 607]);
  expect(await toolbarStorage(game)).toEqual({ __desktop_device: "设计分辨率" });
  await game.resize("900x1000");
  expect(await choose("全屏")).toEqual([["全屏"], 900]);
});

playThrough("game_a", "the panel is dragged within the window, and explains itself", DESKTOP, async (game) => {
  const { mouse } = game.page;
  const [panel, title] = [await boxOf(game, "#__device_bar"), await boxOf(game, "#__device_bar_title")];
  await mouse.move(title.x + 20, title.y + 10);
  await mouse.down();
  await mouse.move(1919, 5);
  expect(await boxOf(game, "#__device_bar")).toMatchObject({ x: expect.closeTo(1920 - panel.width, 0), y: 0 });
  await mouse.move(title.x + 120, 1079);
  await mouse.up();
  await mouse.move(900, 500);
  await game.reload();
  expect(await boxOf(game, "#__device_bar")).toMatchObject({ x: 112, y: expect.closeTo(1080 - panel.height, 0) });

  await game.page.hover("#__device_bar_tips");
  await expect
    .poll(() => game.page.$eval("#__device_bar_tips_pop", (pop) => getComputedStyle(pop).opacity), { timeout: 9000 })
    .toBe("1");
  const tips = await boxOf(game, "#__device_bar_tips_pop");
  expect(tips.y + tips.height).toBeCloseTo(1072, -0.3);
  await game.shot("help");
  await mouse.move(900, 500);
  await game.page.waitForSelector("#__device_bar_tips_pop", { state: "hidden" });
});

playThrough("game_a", "the panel is put away, and comes back by key P or at the edge", DESKTOP, async (game) => {
  const { page } = game;
  const isOpenAfter = async (key: string) => {
    await page.keyboard.press(key);
    return page.isVisible("#__device_bar");
  };
  expect([await isOpenAfter("p"), await isOpenAfter("Alt+p"), await isOpenAfter("Shift+P")]).toEqual([
    false,
    false,
    true,
  ]);
  await page.evaluate(() => document.body.appendChild(document.createElement("input")).focus());
  expect(await isOpenAfter("p")).toBe(true);

  await page.click("#__device_bar_hide");
  await game.reload();
  expect(await page.isVisible("#__device_bar")).toBe(false);
  const restAtEdge = async () => {
    await page.mouse.move(15, 100);
    await page.waitForSelector("#__device_bar_show");
  };
  await restAtEdge();
  await page.waitForSelector("#__device_bar_show", { state: "hidden" });
  await restAtEdge();
  await page.mouse.move(10, 100);
  await page.waitForTimeout(2200);
  await game.shot("tab");
  await page.click("#__device_bar_show", { timeout: 9000 });
  expect([await page.isVisible("#__device_bar"), await toolbarStorage(game)]).toEqual([true, {}]);
});

playThrough(
  "game_a",
  "works without a store",
  { ...DESKTOP, store: "refused", expectedErrors: [...KNOWN_ERRORS, "Storage can't"] },
  async (game) => {
    await game.page.keyboard.press("p");
    await game.page.keyboard.press("p");
    expect([await game.page.isVisible("#__device_bar"), await chosen(game)]).toEqual([true, ["设计分辨率"]]);
  },
);

for (const [device, options] of Object.entries({
  "a phone's user agent": { ...DESKTOP, userAgent: "iPhone", size: "800x600" },
  "a touch screen": { ...DESKTOP, desktop: false, userAgent: "Macintosh", size: "800x600" },
}))
  playThrough("game_a", `${device} gets no toolbar`, options, async (game) => {
    expect(await game.page.locator("#__device_bar").count()).toBe(0);
    expect((await boxOf(game, "#game canvas")).width).toBe(800);
  });
