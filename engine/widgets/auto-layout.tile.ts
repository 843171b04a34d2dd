import { tile } from "#tools/tile";
import { Label, Shape } from "../draw";
import { middle, part, shape, text } from "../layout";
import { Color } from "../math";
import { AutoLayout, autoLayout, type LayoutRun } from "./auto-layout";

const WORDS = { font: "Noto Sans SC", size: 28, fill: "#26303f" };
const COLORS = ["#ffd98a", "#a6e0b8", "#9cc8f2", "#f2b1a0", "#d6b8f0"];

const cells = [90, 150, 110, 190, 90, 130, 170].map((w, index) =>
  shape(`cell ${index}`, { w, h: 64 + (index % 3) * 24, fill: COLORS[index % COLORS.length], radius: 14 }, [
    text("", `${index + 1}`, WORDS, middle(w / 2, 32 + (index % 3) * 12)),
  ]),
);

export const containers = tile("Automatic layout", async ({ add, button }) => {
  const panel = await add(
    autoLayout(
      "panel",
      {
        x: 75,
        y: 60,
        w: 600,
        gap: 20,
        margins: 20,
        parts: [part(Shape, { color: Color.from("#343946"), radius: 24 })],
      },
      [
        text(
          "words",
          "A text that grows moves what follows.",
          { ...WORDS, fill: "#dfe6f2" },
          { w: 560, align: "left" },
        ),
        autoLayout("cells", { w: 560, runs: "flow", gap: 12 }, cells),
        shape("foot", { w: 560, h: 8, fill: "#5b667a", radius: 4 }),
      ],
    ),
  );
  const label = panel.getComponentInChildren(Label)!;
  const layout = panel.getChildByName("cells")!.getComponent(AutoLayout)!;
  const runs: LayoutRun[] = ["grid", "column", "row", "flow"];
  button("Another way", () => {
    layout.runs = runs[0];
    layout.node.width = 560;
    runs.push(runs.shift()!);
  });
  button("Hide one", () => {
    const [, second] = layout.node.children;
    second.active = !second.active;
  });
  button("More words", () => {
    label.text += " And grows, and grows.";
  });
});
