import { expect, test, vi } from "vitest";
import { openGround } from "#tools/tile";
import { screen } from "..";

test("a column fills a phone, and is centred in a wide window", async () => {
  const { canvas: ground } = await openGround();
  const resizeTo = (innerWidth: number, innerHeight: number) => {
    vi.stubGlobal("innerWidth", innerWidth);
    vi.stubGlobal("innerHeight", innerHeight);
    window.dispatchEvent(new Event("resize"));
    const { x, width, height } = screen.canvas.getBoundingClientRect();
    return { x, width, height, ground: [ground.width, ground.height] };
  };
  const middle = document.documentElement.clientWidth / 2;
  expect(resizeTo(375, 750)).toMatchObject({ width: 375, height: 750, ground: [750, 1500] });
  expect(resizeTo(1200, 667)).toEqual({ x: middle - 187.5, width: 375, height: 667, ground: [750, 1334] });
  expect(screen.toWorld(middle, 0)).toEqual({ x: 375, y: 1334 });
  vi.unstubAllGlobals();
});
