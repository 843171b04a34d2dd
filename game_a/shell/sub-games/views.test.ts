import { beforeAll, expect, test, vi } from "vitest";
import { loop } from "#engine/time";
import contents from "../../assets/resources/bundle";
import { CommonSaveData, LoadingManager, TimeManager, Vq } from "../../framework";
import { openScene, tap } from "../../ui/test-ground";
import { UIManager } from "../../ui/ui-manager";
import { SubGameData } from "../sub-game-data";
import { SubGameInfo } from "../sub-game-info";
import { SettingView, SubEndData, SubEndView, TipsSubGameView } from ".";

beforeAll(async () => {
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const canvas = openScene("resources", contents);
  Vq.timer = canvas.addComponent(TimeManager);
  Vq.gui = new UIManager(canvas);
  Vq.settings = await CommonSaveData.Load("K");
  await LoadingManager.instance.loadUIPackage(["SubGame"]);
});

test.each([
  [{ isWin: true, time: 65_000, killCount: 7, enemyCount: 10 }, ["on", "1分5秒", "7", 70]],
  [{ isWin: false, time: 3_725_000.9, killCount: 0, enemyCount: 0 }, ["off", "1时2分5秒", "0", 0]],
  [{ isWin: true, time: 999, killCount: 0, enemyCount: 0 }, ["on", "0分0秒", "0", 100]],
])("a level that went like %j", async (data, shown) => {
  SubEndData.showEnd(data);
  const { m_win, m_txt_timer, m_txt_damage, m_progress } = SubEndView.instance.ui;
  expect([m_win.selectedPage, m_txt_timer.text, m_txt_damage.text, m_progress.value]).toEqual(shown);
  SubEndView.instance.hide();
  await loop.step(0.1);
});

test("each pause answers once, though the settings keep their component when a level is left", async () => {
  const chosen = vi.fn();
  const view = SettingView.instance;
  for (const button of ["m_btn_exit", "m_btn_exit", "m_btn_cont"] as const) {
    view.show(chosen);
    await loop.step(0.5);
    expect(view.ui.m_btn_close.node.isLive).toBe(false);
    tap(view.ui[button].toRoot({ x: 40, y: 40 }));
    await loop.step(0.5);
  }
  expect(chosen.mock.calls).toEqual([[true], [true], [false]]);
  view.show();
  await loop.step(0.5);
  tap(view.ui.m_btn_close.toRoot({ x: 40, y: 40 }));
  expect(view.isOpened).toBe(false);
});

test("the cooldown stops counting when it is closed, even if quick taps have opened it twice", async () => {
  SubGameData.saveData = new SubGameInfo();
  const view = TipsSubGameView.instance;
  const refresh = vi.spyOn(view, "refresh");
  for (const _tap of [1, 2]) view.show([1, () => {}]);
  await loop.step(0.5);
  view.hide();
  refresh.mockClear();
  await loop.step(0.5);
  expect(refresh).not.toHaveBeenCalled();
});
