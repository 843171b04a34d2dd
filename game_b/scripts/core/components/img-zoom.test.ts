/*
 * Drives `ImgZoom` with simulated fingers and checks where the picture ends up and how large it
 * is.
 */
import { expect, it } from "vitest";
import { input } from "#engine/input";
import { Node, Scene, scenes } from "#engine/node";
import { ImgZoom } from "./img-zoom";

/** A picture of 400 by 300 inside a mask of 200 by 200, which is centred at the world's origin. */
function openMap(): Node {
  scenes.run(new Scene());
  const mask = scenes.current.addChild(new Node());
  const picture = mask.addChild(new Node());
  mask.setSize(200, 200);
  picture.setSize(400, 300);
  mask.addComponent(ImgZoom, { maskNode: mask, imgNode: picture });
  return picture;
}

it("follows a finger until the picture's edge meets the mask's", () => {
  const map = openMap();
  input.press({ x: 0, y: 0 });
  input.move({ x: 30, y: -20 });
  expect([map.x, map.y]).toEqual([30, -20]);
  // The picture exceeds the mask by 200 by 100, so it can move 100 sideways and 50 up or down from
  // the middle.
  input.move({ x: 500, y: -500 });
  expect([map.x, map.y]).toEqual([100, -50]);
  input.lift({ x: 500, y: -500 });
});

it("grows and shrinks by a step for each move of two fingers, within its limits", () => {
  const picture = openMap();
  const scales: number[] = [];
  const spread = (half: number) => {
    input.move({ x: half, y: 0 }, 2);
    scales.push(+picture.scaleX.toFixed(2));
  };
  input.press({ x: -20, y: 0 }, 1);
  input.press({ x: 20, y: 0 }, 2);
  // The first finger stays at -20, so each number changes the distance. The repeated 80 changes
  // nothing. At 40 the scale is already at its minimum and that distance isn't remembered, so 55
  // is compared with 50 and enlarges.
  for (const half of [30, 80, 80, 60, 50, 40, 55, 65]) spread(half);
  expect(scales).toEqual([1.05, 1.1, 1.1, 1.05, 1, 1, 1.05, 1.1]);
  for (let half = 0; half < 30; half++) spread(70 + half);
  expect(scales.at(-1)).toBe(2);
  // At the maximum the distance is still remembered, so going from 99 back to 80 shrinks at once.
  spread(80);
  expect(scales.at(-1)).toBe(1.95);
  input.cancel();
});
