import { tile } from "#tools/tile";
import { Label } from "../draw";
import { Blocker } from "../input";
import { tween } from "../time";
import { at, hole, middle, part, picture, shape, text } from ".";

const WORDS = { font: "Noto Sans SC", size: 60, fill: "#26303f" };
const TARGETS = [middle(190, 420, 200, 200), middle(560, 700, 200, 200), middle(240, 1020, 200, 200)];
const DIM = shape("dim", { ...at(0, 0, 3000, 3000), fill: "#100a20c8", parts: [part(Blocker)] });

/** Only the highlighted target counts taps. */
export const spotlight = tile("Spotlight", async ({ root, add, button }) => {
  await add(picture("ground", "draw://sunset", { w: 750, h: root.height }));
  const targets = await Promise.all(
    TARGETS.map((place) =>
      add(shape("target", { ...place, fill: "#fff4d8", radius: 40 }, [text("", "0", WORDS, at(0, 0))])),
    ),
  );
  for (const target of targets) {
    const count = target.getComponentInChildren(Label)!;
    target.on("touch-end", () => {
      count.text = `${Number(count.text) + 1}`;
    });
  }
  const light = await add(hole("light", at(0, 0, 235, 235), [DIM]));
  // The hole has a hard edge, so a soft ring is drawn above it.
  const rim = await add(picture("rim", "draw://rim", { ...at(0, 0, 235, 235), alpha: 200 / 255 }));
  const next = () => {
    const target = targets.shift()!;
    targets.push(target);
    for (const node of [light, rim]) {
      node.setPosition(target.x, target.y);
      node.setScale(3);
      tween(node).to(0.3, { scaleX: 1, scaleY: 1 }).start();
    }
  };
  next();
  button("Next", next);
});
