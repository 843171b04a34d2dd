/*
 * Shows sprites side by side in different ways of drawing: tinted, turned, sliced, trimmed, partly
 * filled, blended, flipped and grey. Two helpers build the repeated cells, and the shelf places
 * them. After the shelf has been added, one sprite is looked up by path to flip its frame, and the
 * button works on the live sprites.
 */
import { tile } from "#tools/tile";
import { middle, part, picture } from "../../layout";
import { type Blend, type Fill, Grey, Sprite } from "..";
import { shelf } from "./shelf";

const filled = (address: string, fill: Fill, fillStart: number, fillRange: number, tint?: string) =>
  picture("filled", address, { tint, fill, fillStart, fillRange });

const blended = (blend: Blend) => [
  picture("under", "draw://sunset"),
  picture("over", "draw://star", { ...middle(100, 100, 170), tint: "#e0662f", blend }),
];

export const sprites = tile("Sprites", async ({ add, button }) => {
  // The two grey cells hold the same pictures: `grey: true` applies to the sunset alone, while the
  // `Grey` part also reaches the star inside it.
  const all = await add(
    shelf({
      plain: [picture("sunset", "draw://sunset")],
      "tint and alpha": [
        picture("red", "draw://star", { w: 140, tint: "#ff5d5d" }),
        picture("blue", "draw://star", { x: 60, y: 60, w: 140, tint: "#58b6ffb0" }),
      ],
      "turned, mirrored": [picture("sunset", "draw://sunset", { ...middle(100, 100, 150), turn: 15, scale: [-1, 1] })],
      "slices, shadow": [
        picture("panel", "draw://panel", { w: 200, h: 130 }),
        picture("low", "draw://panel", { y: 160, w: 200, h: 40 }),
      ],
      "clear borders": [picture("star", "draw://star-in-corner", { w: 200 })],
      trimmed: [picture("star", "draw://star-in-corner", { w: 200, parts: [part(Sprite, { trimmed: true })] })],
      "from the left": [filled("draw://sunset", "horizontal", 0, 0.7)],
      "from the foot": [filled("draw://star", "vertical", 0, 0.6, "#ffc83d")],
      clockwise: [filled("draw://ring", "radial", 0.25, -0.7, "#5fe0a0")],
      add: blended("add"),
      multiply: blended("multiply"),
      screen: blended("screen"),
      flipped: [picture("sunset", "draw://sunset")],
      "grey alone": [
        picture("sunset", "draw://sunset", { grey: true }, [
          picture("star", "draw://star", { x: 110, y: 10, w: 80, tint: "#ff5d5d" }),
        ]),
      ],
      grey: [
        picture("sunset", "draw://sunset", { parts: [part(Grey)] }, [
          picture("star", "draw://star", { x: 110, y: 10, w: 80, tint: "#ff5d5d" }),
        ]),
      ],
    }),
  );
  const flipped = all.getChildByPath("flipped/sunset")!.getComponent(Sprite)!;
  // The flip is part of the frame, so the sprite is given a changed frame and its node keeps its
  // scale.
  flipped.frame = flipped.frame!.with({ flipY: true });
  button("Halve the fills", () => {
    // Each press halves what is left, 0.7 to 0.35 to 0.175; a negative range keeps its sign, and
    // so its direction.
    for (const sprite of all.getComponentsInChildren(Sprite)) sprite.fillRange /= 2;
  });
});
