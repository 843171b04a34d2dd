import { beforeEach, expect, test, vi } from "vitest";
import { clock, loop } from "#engine/time";
import { UiRoot } from "#engine/ui";
import resources from "../../assets/resources/bundle";
import { TABLES } from "../../assets/resources/tables";
import { openScene, tap } from "../../ui/test-ground";
import { openUi } from "../../ui/tile-ground";
import { DATAHelper, ResConfig, Vq } from "..";
import { SaveInfo } from "../saves/game-data";
import { ResManager } from "./res-manager";
import type { WindowRes } from "./window-res";

const wallet = ResManager.Inst;
const video = vi.spyOn(Vq, "watchAD");
let record: SaveInfo;

const topWindow = () => UiRoot.current?.topWindow as WindowRes | null;

/** Taps the button that starts the video, or next to the window, which declines. */
async function answer(watches: boolean): Promise<void> {
  await loop.step(1);
  tap(watches ? topWindow()!.view.m_ad.toRoot({ x: 100, y: 50 }) : { x: 5, y: 5 });
  await loop.step(1);
}

beforeEach(async () => {
  // The textures can't be loaded in this test, which logs errors.
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(console, "log").mockImplementation(() => {});
  await openUi(openScene("resources", resources));
  ResConfig.fill(TABLES["config/ResConfig"]);
  record = DATAHelper.datas[0] = new SaveInfo();
  video.mockReset().mockResolvedValue(true);
});

test.each([
  ["gold", 80, null, true, 30],
  ["gold", 20, true, true, 120],
  ["gold", 20, false, false, 20],
  ["diamond", 20, true, false, 40],
  ["energy", 1, null, true, 0],
  ["energy", 0, true, true, 2],
  ["energy", 0, false, false, 0],
] as const)("paying %s out of %d, video: %s", async (res, before, watches, paid, after) => {
  record[res] = before;
  const pay = {
    gold: () => wallet.payGold(50),
    diamond: () => wallet.paytDiamond(50),
    energy: () => wallet.payEnergy(),
  };
  const paying = pay[res]();
  if (watches !== null) await answer(watches);
  expect([await paying, record[res], record.save, topWindow()]).toEqual([paid, after, after !== before, null]);
});

test("an aborted video leaves the window open, and free energy needs no video", async () => {
  video.mockResolvedValue(false);
  record.energy = 0;
  const paying = wallet.payEnergy();
  await answer(true);
  expect([video.mock.calls, topWindow()?.view.m_count.text]).toEqual([[["体力"]], "+3"]);
  record.energy_free_time = 1;
  await answer(false);
  expect([await paying, record.energy]).toEqual([true, 0]);
});

test.each([
  [3, null, "3", "15:00"],
  [3, 5, "3", "10:00"],
  [3, 600, "4", "00:00"],
  [8, 20, "8", "已满"],
  // The device's date was ahead, and has been corrected.
  [3, -600, "4", "00:00"],
])("%d energy, %s minutes after the last came back", (energy, minutes, title, time) => {
  Object.assign(record, { energy, energy_time: minutes ? clock.wallTime - minutes * 60_000 : 0 });
  const panel = { title: "", m_withTime: { selectedIndex: 0 }, m_time: { text: "" } };
  wallet.updateEnergyPanel(panel);
  expect(panel).toEqual({ title, m_withTime: { selectedIndex: 1 }, m_time: { text: time } });
  wallet.updateEnergyPanel(panel);
  expect(panel.title).toBe(title);
});
