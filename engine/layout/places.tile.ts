import { tile } from "#tools/tile";
import { at, type Element, FILL, middle, picture, shape, text, use } from ".";

const WORDS = { font: "Noto Sans SC", size: 26, fill: "#26303f" };
const ROUND = { radius: 16 };

/** A small prefab that the page uses twice. */
const purse = shape("Purse", { w: 180, h: 60, fill: "#ffd98a", radius: Infinity }, [
  picture("coin", "draw://star", { ...at(-58, 0, 36), tint: "#c98a1e" }),
  text("amount", "1200", WORDS, at(16, 0)),
]);

const held = (name: string, place: Parameters<typeof shape>[1]): Element =>
  shape(name, { ...ROUND, ...place }, [
    text("", name, WORDS, { ...middle(place.w! / 2, place.h! / 2), fit: "shrink", follow: FILL }),
  ]);

const page = shape("Page", { ...middle(375, 560, 560, 760), fill: "#cfe3f7", radius: 24 }, [
  use(purse, { ...middle(110, 50), follow: { x: 0, y: 0 } }),
  use(purse, { ...middle(450, 50), follow: { x: 1, y: 0 } }),
  held("stretched", { x: 20, y: 110, w: 520, h: 70, fill: "#9cc8f2", follow: { w: 1, y: 0 } }),
  held("from the anchor", { ...at(0, 0, 260, 160), fill: "#fff" }),
  held("at the foot", { x: 20, y: 670, w: 200, h: 70, fill: "#a6e0b8", follow: { x: 0, y: 1 } }),
  held("corner", { x: 400, y: 670, w: 140, h: 70, fill: "#f2b1a0", follow: { x: 1, y: 1 } }),
]);

export const alignment = tile("Alignment", async ({ add, button }) => {
  const shown = await add(page);
  const shapes = [
    [700, 1000],
    [500, 620],
    [560, 760],
  ];
  button("Another size", () => {
    const [width, height] = shapes[0];
    shapes.push(shapes.shift()!);
    shown.setSize(width, height);
  });
});
