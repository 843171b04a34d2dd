/*
 * Checks how the canvas, its size in pixels and its coordinates follow a resized page, using
 * stubbed window values.
 */
import { expect, test, vi } from "vitest";
import { screen } from "..";
import { block, openEasel, RED } from "./easel";

test("the window is what the page reports at each resize, wherever its style puts the canvas", async () => {
  block(await openEasel(), RED);
  const { canvas, gl } = screen;
  Object.assign(canvas.parentElement!.style, { position: "fixed", left: "30px", top: "10px" });
  const resized = vi.fn();
  screen.on("resized", resized);
  for (const [name, value] of Object.entries({ innerWidth: 200, innerHeight: 300, devicePixelRatio: 3 }))
    vi.stubGlobal(name, value);
  // The two events in a row must lead to a single `resized` call.
  window.dispatchEvent(new Event("resize"));
  window.dispatchEvent(new Event("resize"));
  await Promise.resolve();

  const pixel = new Uint8Array(4);
  gl.readPixels(399, 599, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  expect([...pixel], "drawn again without a tick").toEqual([255, 0, 0, 255]);
  expect(resized).toHaveBeenCalledOnce();
  expect([canvas.width, canvas.height, canvas.clientWidth, canvas.clientHeight]).toEqual([400, 600, 200, 300]);
  // Less the canvas offset of (30, 10), the point is (50, 75): a quarter from the left and from
  // the top, and y points up in the world.
  expect(screen.toWorld(80, 85)).toEqual({ x: 25, y: 75 });
  expect(screen.safeArea).toEqual({ x: 0, y: 0, width: 100, height: 100 });
  vi.unstubAllGlobals();
});
