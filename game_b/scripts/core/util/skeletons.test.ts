/*
 * Loads skeletons from a bundle declared in memory and plays them while the test moves the clock
 * by hand. Each test gets a new skeleton component, while the console spies and their counts are
 * shared by the file.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { SKELETON, Skeleton, thing } from "#engine/figures";
import { Node } from "#engine/node";
import { clock, loop } from "#engine/time";
import { loadBundleSkel, playSkel } from "./skeletons";

const cup = thing({ size: [10, 10], parts: [], animations: { shake: { length: 1 } }, skins: { plain: [], hot: [] } });
const skeletons = SKELETON.at({ "skel/cup": cup, "skel/dice": cup });
assets.declare({ bundles: { pub: async () => ({ default: [skeletons] }) }, made: null });

const warned = vi.spyOn(console, "warn").mockImplementation(() => {});
const logged = vi.spyOn(console, "error").mockImplementation(() => {});

let skel: Skeleton;

beforeEach(() => {
  skel = new Node().addComponent(Skeleton);
});

it("shows the last requested skeleton, and resolves even if it is missing", async () => {
  const loading = [
    loadBundleSkel(skel, "pub/skel/cup"),
    loadBundleSkel(skel, "pub/skel/dice", { skinName: "hot", animName: "shake" }),
  ];
  // Both loads set the awaited path before either continues. The first then finds "pub/skel/dice"
  // there instead of its own path and leaves the skeleton alone, but its promise still resolves.
  await Promise.all(loading);
  expect([skel.data?.name, skel.skin, skel.looping]).toEqual(["dice", "hot", "shake"]);
  await loadBundleSkel(skel, "pub/skel/lost");
  expect([skel.data, logged.mock.calls.length]).toEqual([null, 1]);
});

it("calls back once at the end, also for loops and missing animations", async () => {
  await loadBundleSkel(skel, "pub/skel/cup");
  skel.timeScale = 0.5;
  const [looped, cancelled, missing] = [vi.fn(), vi.fn(), vi.fn()];
  // One pass of 1 second at half speed takes 1 / 0.5 = 2 seconds.
  expect(playSkel(skel, 0, "shake", true, looped).time).toBe(2);
  clock.cancel(playSkel(skel, 0, "shake", false, cancelled).setTimeoutId);
  await loop.step(1.9);
  expect(looped).not.toHaveBeenCalled();
  // This reaches 4.9 seconds, past the ends of two passes at 2 and 4, yet the looped callback is
  // expected once.
  await loop.step(3);
  playSkel(skel, 0, "dance", false, missing);
  // The duration of "dance" is 0, so its callback is due at the next step.
  await loop.step(0.1);
  const calls = [looped, cancelled, missing, warned].map(({ mock }) => mock.calls.length);
  expect(calls).toEqual([1, 0, 1, 1]);
});
