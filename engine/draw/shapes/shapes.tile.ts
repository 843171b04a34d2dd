import { box, middle, shape } from "#engine/layout";
import { Node } from "#engine/node";
import { tween } from "#engine/time";
import { tile } from "#tools/tile";
import { Mask } from "../mask";
import { Graphics } from "./graphics";

export const plates = tile("Shapes: plates and bars", async ({ add, button }) => {
  const plates = await add(
    box("plates", {}, [
      [0, 4, 12, 30, Infinity].map((radius, index) =>
        shape("plate", { x: 30 + index * 142, y: 40, w: 122, h: 122, fill: "#ffc52e", radius }),
      ),
      shape("dim", { y: 120, w: 750, h: 100, fill: "#000000a0" }),
      shape("groove", { x: 75, y: 270, w: 600, h: 48, fill: "#fff", radius: Infinity }),
      shape("bar", { x: 81, y: 276, w: 80, h: 36, fill: "#2fd695", radius: Infinity }),
      shape("glass", { ...middle(375, 520, 500, 240), fill: "#ffffff50", radius: 48, turn: 6 }),
    ]),
  );
  button("Fill the bar", () => tween(plates.getChildByName("bar")!).to(0.5, { width: 588 }).start());
});

export const vectors = tile("Shapes: vector graphics", { antialias: true }, async ({ root, add, button }) => {
  const drawing = root.addChild(new Node("drawing")).addComponent(Graphics);
  drawing.node.setPosition(40, -300);
  drawing.rect(0, 0, 120, 220).fill("#2fd695");
  drawing.roundRect(150, 0, 160, 120, 30).fill("#ffc52e").stroke("#fff", 8);
  drawing.circle(410, 110, 70).stroke("#5fb4ff", 10);
  drawing.moveTo(520, 0).lineTo(670, 0).lineTo(595, 220).close().fill("#f5433a80").stroke("#f5433a", 6);

  const stripes = ["#f5433a", "#ffc52e", "#2fd695", "#5fb4ff"];
  const masked = await add(
    box(
      "masked",
      { x: 75, y: 380 },
      stripes.map((fill, index) => shape("stripe", { y: index * 100, w: 600, h: 100, fill })),
    ),
  );
  const hole = masked.addComponent(Graphics).circle(300, -200, 190).fill();
  masked.addComponent(Mask);
  button("Another mask", () => hole.clear().moveTo(0, -400).lineTo(600, -400).lineTo(300, 0).close().fill());
});
