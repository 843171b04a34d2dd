/*
 * Runs whole stones on the test bench with real textures and storage, from laying and scraping to
 * saving, reloading and destroying them. The tests share a pattern: lay a stone from a stock
 * record, let time advance, then compare the mask, the record's picture key and the stored
 * entries. Several interrupt a stone halfway, since loading and slit creation take more than one
 * step.
 */
import { expect, test, vi } from "vitest";
import { Texture } from "#engine/draw";
import { Node } from "#engine/node";
import { storage } from "#engine/page";
import { loop } from "#engine/time";
import { advance, edit, openTestBench, stroke } from "../lab/test-bench";
import { readTex2DPixels } from "../mask";
import { releaseMaskTexCache, stockEvents, storeStoneMaskTexture } from "../store";
import { type KeltoStone, piecesOf } from ".";

/**
 * Pixels have four bytes each, and the fourth is the alpha, which tells how far the stone is open
 * at that point.
 */
const alphas = ({ mask }: KeltoStone) => readTex2DPixels(mask!.viewTexture)!.data.filter((_, at) => at % 4 === 3);
const save = ({ stockData, mask }: KeltoStone) =>
  storeStoneMaskTexture(stockData!, mask!.exportMaskTextureForPersist()!);

/** Destroys the stone and its cached textures, as if the page had been reloaded. */
async function forget(stone: KeltoStone): Promise<void> {
  stone.node.destroy();
  releaseMaskTexCache(stone.seedCode);
  await advance(0);
}

test("the prefab still creates the same stones for old saves", async () => {
  const { lay, stock } = await openTestBench();
  // The record is copied, so the scale of 0.9 stays out of the shared one, which is checked at the
  // end. The angle of 237 is the 4.1445 radians that the generator test expects for this seed
  // code.
  const stone = lay(0, { ...stock, seed: "abc", scale: 0.9 });
  const pieces = piecesOf(stone).map(({ name, x, y, scaleX }) => `${name} ${[x, y, scaleX * 100].map(Math.round)}`);
  expect([stone.baseShapeIndex, Math.round(stone.node.angle), stone.node.scaleX]).toEqual([2, 237, 0.9]);
  expect(pieces).toMatchInlineSnapshot(`
    [
      "seed_0 106,93,86",
      "seed_1 13,-73,63",
      "seed_2 -153,4,83",
      "seed_3 135,-34,77",
      "seed_4 -88,-120,65",
      "seed_5 -21,117,68",
      "se_0 99,-68,94",
      "se_1 -91,-12,69",
      "crack_shallow_0 39,113,48",
      "crack_shallow_1 -37,-165,42",
      "crack_deep_0 113,30,48",
    ]
  `);
  lay();
  expect(stock.scale).toBe(0.7);
});

test("a reset creates the stone of its seed code with only the slit; new widths apply immediately", async () => {
  const { lay, stock } = await openTestBench();
  const [stone, other] = [lay(), lay(0, { ...stock, seed: "other" })];
  await stroke(await edit(stone), [-100, 0], [100, 0]);
  // The reset has to derive the seed from the new code, which is why the snapshot equals that of
  // the other stone. The fill rate is 0 at first because the stroke is gone and the slit is only
  // created later.
  Object.assign(stone, { seedCode: "other", randomOpenHoleCount: 10 }).doReset();
  expect([stone.snapshot, stone.mask!.fillRate]).toEqual([other.snapshot, 0]);
  await advance(0.2);
  expect(stone.mask!.fillRate).toBeGreaterThan(0);
  stone.skinWidth = 30;
  await advance(0);
  // The interior is inset by the skin on both sides: 380 - 2 * 30 = 320. The mask's canvas has to
  // follow the node.
  expect([stone.baseNode!.width, stone.maskNode!.width, stone.mask!.canvasPixelWidth]).toEqual([380, 320, 320]);
});

test("a slit is created once, stored, and the same after a restart", async () => {
  const { lay, stock, store } = await openTestBench();
  const first = lay(20);
  await advance(0.5);
  const [key, slit] = [stock.mask, alphas(first)];
  expect([key, store.length, first.mask!.isPaintRuntimeActive]).toEqual([
    expect.stringMatching(/^kelto_mask_/),
    1,
    false,
  ]);
  expect(slit.filter((alpha) => alpha > 127).length).toBeGreaterThan(100);

  // Without the cached textures, the second stone can get its slit only from storage. Asking for
  // holes again must neither replace the key nor change a pixel.
  await forget(first);
  const second = lay(20);
  await second.refreshStockMaskView(20);
  expect([stock.mask, alphas(second)]).toEqual([key, slit]);
});

test("a stone that is hidden while its slit is being created gets it when it is shown again", async () => {
  const { lay, stock } = await openTestBench();
  const stone = lay();
  void stone.refreshStockMaskView(10);
  // The first pass hides the stone while the slit is in progress, the second shows it again. The
  // test makes no further request for holes, so the first one has to survive the interruption.
  for (const active of [false, true]) {
    await advance(0.1);
    stone.node.active = active;
  }
  await advance(1);
  expect(stock.mask).toMatch(/^kelto_mask_/);
});

test("a stone that is destroyed while its slit is being created stores nothing, and all promises resolve", async () => {
  const { lay, stock, store } = await openTestBench();
  const stone = lay();
  const baking = stone.refreshStockMaskView(10);
  await advance(0.1);
  stone.node.destroy();
  // If the promise stayed pending after the destruction, the test would hang here and time out.
  await baking;
  expect([stock.mask, store.length]).toEqual([undefined, 0]);
});

test("an old picture is deleted only after the record with the new one was saved", async () => {
  const { lay, stock, store } = await openTestBench();
  const stone = lay();
  await stroke(await edit(stone), [0, 0], [50, 0]);
  save(stone);
  const first = stock.mask;

  const quiet = vi.spyOn(console, "error").mockImplementation(() => {});
  // Only the next write fails. The record must then keep the key of the old picture, which is
  // still stored.
  vi.spyOn(store, "setItem").mockImplementationOnce(() => {
    throw new Error("full");
  });
  expect([save(stone), stock.mask]).toEqual([false, first]);
  quiet.mockRestore();

  // Old and new picture exist side by side until the event reports that the record was written;
  // only then may the old one go.
  expect([save(stone), store.length]).toEqual([true, 2]);
  stockEvents.emit("written");
  expect(storage.keys()).toEqual([`SaveImage::${stock.mask}`]);
  expect(stock.mask).not.toBe(first);
});

test("a stone that is edited immediately still gets its stored windows; an unreadable picture is ignored", async () => {
  const { lay, stock } = await openTestBench();
  const first = lay();
  await stroke(await edit(first), [0, 0], [50, 0]);
  save(first);
  await forget(first);

  const second = lay();
  // Editing is requested before any time has passed, so the saved windows must be loaded before
  // strokes are accepted.
  second.editable = true;
  await loop.step(0.1);
  expect([second.mask!.isInputEnabled, second.mask!.fillRate > 0.01]).toEqual([true, true]);

  await forget(second);
  // The text claims to be a PNG but holds no picture. The record must drop its key and the mask
  // must stay invisible.
  storage.set(`SaveImage::${stock.mask}`, "data:image/png;base64,AAAA");
  const third = lay();
  await third.refreshStockMaskView();
  expect([stock.mask, third.mask!.maskSprite!.color.a]).toEqual([undefined, 0]);
});

test("the price calculation is connected once while the stone is editable and active", async () => {
  const { lay } = await openTestBench();
  const stone = lay();
  const calls: string[] = [];
  Object.assign(stone, {
    valueCal: {
      linkToStone: () => calls.push("link"),
      unlinkFromStone: () => calls.push("unlink"),
    },
  });
  // Nothing is connected yet, so this must not cause an unlink call.
  stone.editable = false;
  await edit(stone);
  await edit(stone);
  stone.node.active = false;
  expect(stone.mask!.isInputEnabled).toBe(false);
  stone.node.active = true;
  stone.editable = false;
  // Reactivating the stone scheduled the mask's activation for the next tick. That callback runs
  // here, after the disconnection, and must not switch input on again.
  await advance(0);
  expect([calls, stone.mask!.isInputEnabled]).toEqual([["link", "unlink", "link", "unlink"], false]);
});

test("100 visits leave as many textures, nodes and listeners as one, and a sold stone leaves none", async () => {
  const { lay } = await openTestBench();
  const counts = () => [Texture.count, Node.count, loop.listenerCount];
  const visit = async (stone: KeltoStone, number: number) => {
    await stroke(await edit(stone), [number - 50, 0], [number - 50, 20]);
    // Every third visit leaves its stroke unsaved, and odd visits also hide the stone, so both
    // ways of ending a visit are repeated.
    if (number % 3 > 0) save(stone);
    stone.editable = false;
    stone.node.active = number % 2 === 0;
    stone.node.active = true;
    stockEvents.emit("written");
    await advance(0);
  };
  // A first stone creates whatever is made once and then kept, so that it doesn't count as a leak
  // below.
  const warmUp = lay();
  await visit(warmUp, 1);
  await forget(warmUp);
  const empty = counts();

  const stone = lay();
  await visit(stone, 2);
  const afterOne = counts();
  // Visit 104 is even and saved, just like visit 2, so both counts are taken in the same state.
  for (let number = 3; number <= 104; number++) await visit(stone, number);
  expect(counts()).toEqual(afterOne);
  await forget(stone);
  expect(counts()).toEqual(empty);
});
