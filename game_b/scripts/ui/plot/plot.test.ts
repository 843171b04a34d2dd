import { expect, it } from "vitest";
import { use } from "#engine/layout";
import { loop } from "#engine/time";
import { Core, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import type { PlotPage } from "./plot-page";
import { plotPage } from "./plot-page.layout";

async function openStory() {
  await openGame([UI_PATH.PlotPage, use(plotPage)]);
  Core.data.addPlot(1);
  const opened = Core.ui.openPage<PlotPage>(LAYER.MAIN_LAYER, UI_PATH.PlotPage);
  await pass(0.5);
  const page = (await opened)!;
  return { page, cover: page.rc.get("black2") };
}

it("the old scene doesn't flash up between the dark and the next scene", async () => {
  const { page, cover } = await openStory();
  let lastDrawn = "";
  loop.on("paint", () => {
    lastDrawn = cover.active ? "dark" : "scene";
  });
  const next = page.blackInterlude().then(() => [lastDrawn, cover.active]);
  await pass(1);
  expect(await next).toEqual(["dark", false]);
});

it("a scene that is skipped in the dark doesn't come back", async () => {
  const { page, cover } = await openStory();
  page.blackInterlude({ time: 0.2, delayTime: 0.5 });
  await pass(0.3);
  page.blackInterlude();
  await pass(0.1);
  expect([cover.active, cover.opacity]).toEqual([true, 255]);
  await pass(0.5);
  expect(cover.active).toBe(false);
});
