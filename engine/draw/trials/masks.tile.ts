/*
 * Builds a gallery of masked pictures, with a cell for each way to clip: by a picture's alpha at
 * several thresholds, by a rectangle, by a hole, by another node, and nested, with grey content or
 * cached. `through` wraps children in a picture that masks them, and the shelf turns the caption
 * of each cell into the name of its box. The button flips the masks in place, so clipped and
 * unclipped content can be compared.
 */
import { tile } from "#tools/tile";
import { box, type Child, middle, nodeAt, part, picture, shape, text } from "../../layout";
import { Component } from "../../node";
import { Cached, Grey, Mask } from "..";
import { shelf } from "./shelf";

class Spin extends Component {
  override update(dt: number): void {
    // Multiplying by dt ties the turn to elapsed time, so the star turns at one speed at any frame
    // rate.
    this.node.angle += 20 * dt;
  }
}

const WORDS = { font: "Noto Serif SC", size: 170, weight: 900 };
const WHOLE = { w: 200, h: 200 };
const sunset = picture("sunset", "draw://sunset");
const spinningStar = picture("star", "draw://star", { ...middle(100, 100, 240), tint: "#ffc83d", parts: [part(Spin)] });

const through = (address: string, children: Child[], threshold = 0.5) =>
  picture("mask", address, { w: 200, parts: [part(Mask, { threshold })] }, children);

export const masks = tile("Masks", async ({ add, button }) => {
  // `nodeAt` paths begin with the caption, since the shelf names the box after it, so a changed
  // caption needs a changed path. In the turned rectangle, -45 on the picture cancels the 45 of
  // its mask: the window is tilted, the sunset upright.
  const all = await add(
    shelf({
      "by alpha": [through("draw://star", [sunset])],
      "threshold 0.1": [through("draw://glow", [sunset], 0.1)],
      "threshold 0.6": [through("draw://glow", [sunset], 0.6)],
      rectangle: [box("mask", { ...WHOLE, parts: [part(Mask, { shape: "rect" })] }, [spinningStar])],
      "turned rectangle": [
        box("mask", { ...middle(100, 100, 140, 140), turn: 45, parts: [part(Mask, { shape: "rect" })] }, [
          picture("sunset", "draw://sunset", { ...middle(70, 70), turn: -45 }),
        ]),
      ],
      hole: [
        box("mask", { ...middle(100, 100, 110, 80), parts: [part(Mask, { shape: "hole" })] }, [
          picture("sunset", "draw://sunset", middle(55, 40)),
        ]),
      ],
      nested: [through("draw://ring", [sunset, through("draw://star", [shape("red", { ...WHOLE, fill: "#e8433f" })])])],
      "by a shape": [
        picture("sunset", "draw://sunset", { parts: [part(Mask, { shape: nodeAt("by a shape/sunset/bar") })] }, [
          shape("bar", { y: 50, w: 200, h: 100, radius: 50, fill: "#fff" }),
        ]),
      ],
      "by letters": [
        picture(
          "sunset",
          "draw://sunset",
          { parts: [part(Mask, { shape: nodeAt("by letters/sunset/word"), threshold: 0.5 })] },
          [text("word", "玉", WORDS, middle(100, 100))],
        ),
      ],
      "grey inside": [through("draw://ring", [sunset, box("grey", { parts: [part(Grey)] }, [spinningStar])])],
      cached: [box("cache", { ...WHOLE, parts: [part(Cached)] }, [through("draw://ring", [sunset, spinningStar])])],
    }),
  );
  button("Switch the masks", () => {
    for (const mask of all.getComponentsInChildren(Mask)) mask.enabled = !mask.enabled;
  });
});
