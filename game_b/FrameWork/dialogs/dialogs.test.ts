/*
 * Runs the toast queue in a bare scene with simulated time, and checks the order in which the
 * texts become visible.
 */
import { expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { Node, Scene, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { DialogMgr } from "./dialog-mgr";
import { DialogToast } from "./dialog-toast";

test("toasts are shown one after another, and repeated ones only once", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {}); // there are no pictures
  assets.declare({ bundles: { subResFrame: () => import("../../assets/subResFrame/bundle") }, made: null });
  const scene = new Scene();
  const canvas = scene.addChild(new Node("Canvas"));
  scenes.run(scene);
  await DialogMgr.load();
  for (const text of ["a", "b", "b", "c"]) DialogMgr.openToast(text);
  const seen: string[] = [];
  // While others wait, a toast leaves after 0.15 + 0.7 s, the last one after 0.15 + 1.6 s: about
  // 3.5 s in all.
  for (let seconds = 0; seconds < 5; seconds += 0.1) {
    await loop.step(0.1);
    // Waiting toasts have opacity 0 and leaving ones fade, so neither counts.
    const visible = canvas.children.filter(({ opacity }) => opacity === 255);
    seen.push(visible.map((node) => node.getComponent(DialogToast)!.text).join());
  }
  expect(seen.filter((text, at) => text !== seen[at - 1])).toEqual(["a", "b", "c", ""]);
});
