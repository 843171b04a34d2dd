import { expect, test } from "vitest";
import { Shape } from "#engine/draw";
import { scenes } from "#engine/node";
import { Core, DATA_NAME, LAYER } from "../../../core";
import { openGame, pageFor, pass } from "../../../core/pages/test-pages";
import { Dusk } from "./dusk";
import { dusk, nightGlow } from "./night.layout";
import { NightLight } from "./night-light";

const PATH = "shop/page/ShopPage";

test("a place is dark at night, when its lamps shine, and isn't tinted by day", async () => {
  await openGame(pageFor(PATH, dusk({ w: 10, h: 10 }), nightGlow({})));
  Core.calendar.initData();
  const now = Core.data.get(DATA_NAME.calendarData)!;
  Object.assign(now, { hour: 23, minute: 0 });
  await Core.ui.openPage(LAYER.WINDOW_LAYER, PATH);
  await pass();
  const [sheet] = scenes.current.getComponentsInChildren(Dusk);
  const [lamp] = scenes.current.getComponentsInChildren(NightLight);
  const look = () => {
    const { color, enabled } = sheet.node.getComponent(Shape)!;
    return { isTinted: enabled, isDark: color.r < 150, isLampLit: lamp.node.opacity > 0 };
  };
  expect(look()).toEqual({ isTinted: true, isDark: true, isLampLit: true });
  Object.assign(now, { hour: 18, minute: 0 });
  await pass();
  expect(look()).toEqual({ isTinted: true, isDark: false, isLampLit: true });
  Object.assign(now, { hour: 12, minute: 0 });
  await pass();
  expect(look()).toEqual({ isTinted: false, isDark: false, isLampLit: false });
});
