/*
 * Checks where loaders put their content and what remains of it when the address changes or the
 * loader is destroyed. Loading is asynchronous, so the tests set an address, step the loop and
 * then look at the frame or skeleton.
 */
import { expect, test, vi } from "vitest";
import { assets } from "../../assets";
import { PICTURE } from "../../draw";
import { SKELETON, thing } from "../../figures";
import { box } from "../../layout";
import { Node } from "../../node";
import { loop } from "../../time";
import { component, type LoaderOptions, loader, type UiLoader, type UiSkeletonLoader } from "..";
import { show } from "../test-ground";

const open = (options: LoaderOptions = {}) =>
  show(component("page", {}, [loader("icon", { w: 200, h: 100, ...options })])).at<UiLoader>("icon");

/** Left, top, width and height relative to the loader. */
function placeIn(icon: UiLoader, { worldRect }: Node): number[] {
  // The top edge is `yMax` because y points up in the world. Adding 0 turns -0 into 0, which
  // `toEqual` would tell apart.
  const { x, y } = icon.fromWorld({ x: worldRect.x, y: worldRect.yMax });
  return [x, y, worldRect.width, worldRect.height].map((value) => Math.round(value) + 0);
}

// The picture is 20 by 80. For "scale", the smaller of 200 / 20 and 100 / 80 is 1.25, which gives
// 25 by 100, and the free 175 pixels are halved and rounded down to 87.
test.each<[LoaderOptions, number[]]>([
  [{ fill: "none", align: "right", verticalAlign: "bottom" }, [180, 20, 20, 80]],
  [{ fill: "scale", pivot: [0.5, 0.5] }, [87, 0, 25, 100]],
  [{ fill: "scale", shrinkOnly: true }, [90, 10, 20, 80]],
  [{ fill: "matchHeight", align: "left" }, [0, 0, 25, 100]],
  [{ fill: "matchWidth", verticalAlign: "top" }, [0, 0, 200, 800]],
  [{ fill: "free" }, [0, 0, 200, 100]],
  [{ fill: "noBorder" }, [0, -350, 200, 800]],
])("%j lays out a picture and a hosted tree alike", async (options, place) => {
  const icon = open({ ...options, url: "shop://tall" });
  await loop.step(0.1);
  expect(placeIn(icon, icon.content)).toEqual(place);

  const guest = new Node();
  guest.setSize(20, 80);
  // The guest arrives while the loader is small, so its final place proves that resizing lays it
  // out again.
  icon.setSize(10, 10);
  icon.host(guest);
  icon.setSize(200, 100);
  expect([placeIn(icon, guest), icon.frame]).toEqual([place, null]);
  icon.url = "shop://wide";
  expect(guest.isValid).toBe(false);
});

test("a skeleton is scaled like a picture and plays; a loader that is destroyed before stays empty", async () => {
  const nod = { length: 1, loop: true, moves: { head: { y: [0, 0, 50, 9, 100, 0] } } };
  const cat = thing({ size: [20, 80], parts: [box("head")], animations: { rest: { length: 1 }, nod } });
  const cages = ["nod", ""].map((plays) => loader("", { w: 200, h: 100, plays }));
  const { page } = show(component("page", {}, cages));
  const [playing, gone] = page.children as UiSkeletonLoader[];
  assets.declare({ bundles: { zoo: async () => ({ default: [SKELETON.at({ cat })] }) }, made: null });
  playing.url = gone.url = "zoo://cat";
  // Destroyed while its skeleton is still loading, so the late result must not be shown.
  gone.destroy();
  await vi.waitFor(async () => {
    await loop.step(0.1);
    expect(playing.skeleton).not.toBeNull();
  });
  const { skeleton } = playing;
  expect([playing.url, skeleton?.looping, gone.skeleton]).toEqual(["zoo://cat", "nod", null]);
  expect(placeIn(playing, skeleton!.node)).toEqual([87, 0, 25, 100]);
  // Destroying the page also clears the loader's address and destroys the skeleton.
  page.destroy();
  await loop.step(0.1);
  expect([playing.url, playing.skeleton, skeleton!.isValid]).toEqual(["", null, false]);
});

test("a late result is ignored if the address has changed or the loader was destroyed", async () => {
  const icon = open({ autoSize: true });
  await assets.load(PICTURE, "shop://wide");
  icon.url = "shop://tall";
  expect(icon.frame).toBeNull();
  // "wide" is completed with `bundle`. The load of "tall" is still pending and has to be dropped
  // when it ends.
  Object.assign(icon, { bundle: "shop", url: "wide" });
  await loop.step(0.1);
  expect([icon.frame?.name, icon.width, icon.height]).toEqual(["wide", 100, 50]);

  const dead = open({ url: "shop://tall" });
  dead.destroy();
  await loop.step(0.1);
  expect(dead.frame).toBeNull();
});
