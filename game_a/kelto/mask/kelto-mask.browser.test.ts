/*
 * Checks that paint keeps its place and its fill rate while a mask is saved, restored, rebuilt or
 * turned. A lopsided L is painted and looked up at seven probe points, in the pixels of a texture
 * or in the cells of the valuation grid, so both can be compared with one row of booleans. Other
 * tests cover the counting of cells, the events and waiting for a sample.
 */
import { expect, test } from "vitest";
import { screen } from "#engine/draw";
import { input } from "#engine/input";
import { Node } from "#engine/node";
import { advance, edit, openTestBench, stroke } from "../lab/test-bench";
import { loadTexFromLocal, saveTexToLocal } from "../store";
import { alphaAt, KeltoInput, type KeltoMask, KeltoTool, type Pixels, readTex2DPixels } from ".";
import { PaintedCells } from "./painted-cells";

/** Draws an L: down the left side, then to the right. All of it is in the upper left quarter. */
const drawL = (mask: KeltoMask) => stroke(mask, [-70, 70], [-70, 30], [-20, 30]);

/** The L's three corners, a point inside its angle, and the positions of its bend if it were mirrored. */
const PROBES = [
  [-70, 70],
  [-70, 30],
  [-20, 30],
  [-30, 65],
  [70, 30],
  [-70, -30],
  [70, -30],
];
/**
 * In the order of `PROBES`: only the three corners are open, so a flip along either axis, or along
 * both, changes the row.
 */
const AN_L = [true, true, true, false, false, false, false];

/**
 * Turns mask units, y up from the middle, into fractions from the top left of a square 360 wide:
 * (-70, 70) becomes u = v = 0.306.
 */
const probe = (isOpen: (u: number, v: number) => boolean) =>
  PROBES.map(([x, y]) => isOpen(0.5 + x / 360, 0.5 - y / 360));
const inPixels = (pixels: Pixels) =>
  probe((u, v) => alphaAt(pixels, Math.floor(u * pixels.width), Math.floor(v * pixels.height)) > 0);
const shown = (mask: KeltoMask) => inPixels(readTex2DPixels(mask.maskSprite!.frame!.texture)!);

function inCells(mask: KeltoMask): boolean[] {
  const { n, painted } = mask.buildValuationGrid()!;
  // Row 0 is at the top. With 128 cells a side, the corner (-70, 70) falls in column 39 of row 39,
  // cell 5031.
  return probe((u, v) => painted[Math.floor(v * n) * n + Math.floor(u * n)] === 1);
}

async function openMask() {
  const bench = await openTestBench();
  const stone = bench.lay();
  return { ...bench, stone, mask: await edit(stone) };
}

test("a painted L isn't mirrored by cells, snapshot, export, store, static view or import", async () => {
  const { stone, mask } = await openMask();
  await drawL(mask);
  expect([shown(mask), inCells(mask)]).toEqual([AN_L, AN_L]);

  const { fillRate } = mask;
  mask.leavePaintRuntime(false);
  mask.enterPaintRuntime();
  expect([inCells(mask), mask.fillRate]).toEqual([AN_L, fillRate]);

  const exported = mask.exportMaskTextureForPersist()!;
  expect([exported.width, inPixels(readTex2DPixels(exported)!)]).toEqual([180, AN_L]);
  const loaded = await loadTexFromLocal(saveTexToLocal(exported));
  // Empties the mask first, so that the L seen below can only come from the loaded texture.
  mask.clearPaintState();
  stone.editable = false;
  expect(shown(mask)).not.toContain(true);
  mask.applyStaticMaskTexture(loaded);
  expect(shown(mask)).toEqual(AN_L);

  await edit(stone);
  expect(inCells(mask)).toEqual(AN_L);
  // The maximum size is part of the layout key, so `update` makes a new canvas, which has no saved
  // paint. Back at 512 the earlier key applies again and the L returns.
  mask.maxCanvasSize = 128;
  await advance(0);
  expect([mask.canvasPixelWidth, mask.fillRate]).toEqual([128, 0]);
  mask.maxCanvasSize = 512;
  await advance(0);
  expect(inCells(mask)).toEqual(AN_L);
});

test("counting cells after each stamp gives the same result as counting the whole picture", async () => {
  const { mask } = await openMask();
  for (let step = 0; step < 40; step++) {
    mask.brushSize = 3 + (step % 13);
    mask.paintAtLocal(120 * Math.sin(step * 2.4), 100 * Math.cos(step * 0.7));
    mask.finishStroke();
  }
  const { canvas, cells } = mask.state;
  // Counts afresh from the pixels of the finished canvas, independently of the earlier stamps.
  const whole = new PaintedCells(cells!, canvas!.read()!).catchUp();
  expect(mask.buildValuationGrid()!.painted).toEqual(whole.anywhere);
  expect(mask.fillRate).toBe(whole.middles / cells!.totalValid);
  mask.clear();
  expect(mask.buildValuationGrid()!.painted).not.toContain(1);
});

test.each([5, 15])("saves hardly widen a window of brush %d", async (brushSize) => {
  const { mask } = await openMask();
  mask.brushSize = brushSize;
  await stroke(mask, [-80, -33], [0, 0], [80, 33]);
  const { total } = mask.getOpenProgress();
  const before = mask.fillRate;
  // Length of the window's outline: two straight sides of 173.1 and a full circle from the round
  // ends, about 377.6 for brush 5.
  const rim = 2 * Math.hypot(160, 66) + 2 * Math.PI * brushSize;
  const widenings = Array.from({ length: 20 }, () => {
    const texture = mask.exportMaskTextureForPersist()!;
    mask.importPaintSnapshotFromTexture(texture);
    texture.destroy();
    // Cells gained, times the 7.91 square units of a cell, over the outline's length: the mean
    // shift of the edge. `before` stays fixed, so the last value sums up all twenty saves.
    return ((mask.fillRate - before) * total * (360 / 128) ** 2) / rim;
  });
  expect(Math.abs(widenings[0])).toBeLessThan(0.3);
  expect(Math.abs(widenings[19])).toBeLessThan(0.5);
});

test("the end of a stroke counts the stamps of its frame; both events are emitted once", async () => {
  const { mask } = await openMask();
  const heard: unknown[] = [];
  mask.node.on("mask-stroke-end", ({ fillRate }: KeltoMask) => heard.push(Math.round(fillRate * 10) / 10));
  mask.node.on("fill-complete", () => heard.push("complete"));
  mask.brushSize = 400;
  mask.paintAtLocal(0.7 * 360, 0);
  mask.finishStroke();
  for (const _ of [1, 2]) {
    mask.paintAtLocal(0, 0);
    mask.finishStroke();
  }
  // The second stroke crosses the threshold, and completion is emitted before that stroke's end.
  // The third adds only its own 1, since `fillComplete` stays set.
  expect(heard).toEqual([0, "complete", 1, 1]);
  expect(alphaAt(readTex2DPixels(mask.paintRT)!, 5, 5), "paint beside the stone").toBe(0);
});

test("strokes survive a broken link, a lost context, enabling twice, and an import", async () => {
  const { stone, mask } = await openMask();
  const blank = mask.exportMaskTextureForPersist();
  stone.editable = false;
  await edit(stone);
  mask.importPaintSnapshotFromTexture(blank);
  await drawL(mask);

  mask.maskSprite!.frame = null;
  // Evaluated from left to right: the plain check must see the broken link before the repair mends
  // it.
  expect([mask.verifyPaintLink().linked, mask.verifyAndRepairPaintLink(), shown(mask)]).toEqual([false, true, AN_L]);
  mask.paintRT!.clear();
  screen.emit("restored");
  expect(shown(mask)).toEqual(AN_L);
  await edit(stone);
  expect(shown(mask)).toEqual(AN_L);
});

test("a lost context doesn't undo the stroke that is under way", async () => {
  const { mask } = await openMask();
  // Without `finishStroke`, the stroke is still open when the picture is lost.
  for (const [x, y] of PROBES.slice(0, 3)) mask.paintAtLocal(x, y);
  await advance(mask.sampleInterval);
  const { fillRate } = mask;
  mask.paintRT!.clear();
  screen.emit("restored");
  expect([shown(mask), inCells(mask), mask.fillRate]).toEqual([AN_L, AN_L, fillRate]);
});

test("waiting for a sample of a destroyed mask resolves with its last fill rate", async () => {
  const { stone, mask } = await openMask();
  await drawL(mask);
  // The wait must begin before the node is destroyed; the rate is then returned without a new
  // count.
  const [before, waiting] = [mask.fillRate, mask.awaitFillRateSample()];
  stone.node.destroy();
  expect(await waiting).toBe(before);
});

test.each(["its own touches", "a tool"])("a finger on a turned stone paints under itself, through %s", async (road) => {
  const { canvas, stone, mask } = await openMask();
  if (road === "a tool") {
    const pad = canvas.addChild(new Node("pad"));
    pad.setSize(2000, 2000);
    pad.addComponent(KeltoInput, { activeTool: pad.addChild(new Node("tool")).addComponent(KeltoTool) });
  } else mask.setExternalPaintInput(false);
  stone.node.angle = 100;
  await advance(0);
  // Converts after the turn, so the L must come out upright in the mask's own cells.
  const at = ([x, y]: number[]) => mask.node.toWorld({ x, y });
  input.press(at(PROBES[0]));
  for (const place of PROBES.slice(1, 3)) input.move(at(place));
  input.lift(at(PROBES[2]));
  expect([inCells(mask), mask.fillRate > 0]).toEqual([AN_L, true]);
});
