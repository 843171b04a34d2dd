import { beforeAll, expect, test, vi } from "vitest";
import { loop } from "#engine/time";
import contents from "../../assets/resources/bundle";
import platformConfig from "../../assets/resources/platform";
import { CommonSaveData, DATAHelper, TimeManager, Vq } from "../../framework";
import { VqCommon } from "../../sdk";
import { openScene, tap } from "../../ui/test-ground";
import { UIManager } from "../../ui/ui-manager";
import { SidebarData } from "./sidebar-data";
import { SidebarView } from "./sidebar-view";

beforeAll(async () => {
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const canvas = openScene("resources", contents);
  await VqCommon.platform.initPlatform(platformConfig, "H5");
  Vq.timer = canvas.addComponent(TimeManager);
  Vq.gui = new UIManager(canvas);
  Vq.settings = await CommonSaveData.Load("K");
  await DATAHelper.load("K", false);
});

test("after quick taps on the chest, a tap on the instructions still shows the next one", async () => {
  const data = Object.assign(new SidebarData(), { type: 1 });
  for (const _tap of [1, 2]) data.sendToView();
  await vi.waitFor(() => expect(SidebarView.instance.isOpened).toBe(true));
  await loop.step(0.5);
  const { m_guide } = SidebarView.instance.ui;
  tap(m_guide.toRoot({ x: 300, y: 300 }));
  expect(m_guide.m_step.selectedPage).toBe("second");
});
