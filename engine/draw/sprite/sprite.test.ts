import { expect, test } from "vitest";
import { Rect } from "../../math";
import { clone, Node } from "../../node";
import { Frame, Sprite, Texture } from "..";
import { filledMesh } from "./fill";
import { gridOf, type Mesh } from "./sprite-mesh";

const sheet = Texture.fromBytes(new Uint8Array(100 * 100 * 4), 100, 100);
const cutOut = new Frame(sheet, { rect: new Rect(50, 0, 20, 20), untrimmed: new Rect(10, 0, 80, 40), density: 2 });
const shadowed = new Frame(sheet, { untrimmed: new Rect(-10, -10, 80, 80), density: 2, slices: [10, 10, 15, 10] });

test.each([
  { stored: { sizing: "frame" }, size: [40, 20] },
  { stored: { sizing: "frame", trimmed: true }, size: [10, 10] },
  { stored: { sizing: "width" }, size: [300, 150] },
  { stored: { sizing: "node" }, size: [300, 7] },
] as const)("a frame sizes its node in the call, without a screen: $stored", ({ stored, size }) => {
  const node = new Node();
  node.setSize(300, 7);
  node.addComponent(Sprite, stored).frame = cutOut;
  const copy = clone(node);
  expect([node.width, node.height]).toEqual(size);
  expect([copy.width, copy.height, copy.getComponent(Sprite)!.frame]).toEqual([...size, cutOut]);
});

test.each([
  { name: "clear borders keep their room", frame: cutOut, width: 80, columns: "10:50 30:70" },
  { name: "and flip with the picture", frame: cutOut.with({ flipX: true }), width: 80, columns: "50:70 70:50" },
  { name: "borders and shadows don't stretch", frame: shadowed, width: 200, columns: "-5:0 10:30 185:60 205:100" },
  { name: "in too small a box they shrink", frame: shadowed, width: 10, columns: "-2:0 4:30 4:60 12:100" },
])("$name", ({ frame, width, columns }) => {
  const grid = gridOf(frame, new Rect(0, 0, width, 100), false);
  expect(grid.columns.map(({ at, uv }) => `${Math.round(at)}:${Math.round(uv * 100)}`).join(" ")).toBe(columns);
});

test.each([
  { fill: "horizontal", start: 0, range: 0.25, area: 0.25, middle: [-3, 0] },
  { fill: "horizontal", start: 1, range: -0.25, area: 0.25, middle: [3, 0] },
  { fill: "vertical", start: 0, range: 0.5, area: 0.5, middle: [0, -2] },
  { fill: "vertical", start: 0, range: -0.5, area: 0, middle: [0, 0] },
  { fill: "radial", start: 0.25, range: 0.25, area: 0.25, middle: [-2, 2] },
  { fill: "radial", start: 0.25, range: -0.75, area: 0.75, middle: [2 / 3, -2 / 3] },
  { fill: "radial", start: 0.1, range: 1, area: 1, middle: [0, 0] },
  { fill: "radial", start: 0.1, range: 0, area: 0, middle: [0, 0] },
] as const)("a $fill fill from $start over $range", ({ fill, start, range, area, middle }) => {
  const box = new Rect(-4, -4, 8, 8);
  const covered = weigh(filledMesh(gridOf(new Frame(sheet), box, false), box, fill, start, range));
  expect(covered).toEqual([area * 64, ...middle].map((value) => expect.closeTo(value)));
});

/** The area of a mesh, and its centroid with y upwards. */
function weigh(mesh: Mesh | null): number[] {
  let [area, x, y] = [0, 0, 0];
  for (let first = 0; mesh && first < mesh.indices.length; first += 3) {
    const corners = mesh.indices.slice(first, first + 3).map((index) => mesh.positions.slice(index * 2, index * 2 + 2));
    const [[ax, ay], [bx, by], [cx, cy]] = corners;
    const part = Math.abs((bx - ax) * (cy - ay) - (cx - ax) * (by - ay)) / 2;
    area += part;
    x += (part * (ax + bx + cx)) / 3;
    y -= (part * (ay + by + cy)) / 3;
  }
  return [area, x / (area || 1), y / (area || 1)];
}
