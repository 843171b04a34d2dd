import { Canvas, Frame, Mask, Sprite, screen, Texture } from "#engine/draw";
import { Rect } from "#engine/math";
import { Node, scenes } from "#engine/node";
import { loop } from "#engine/time";
import type { Side } from "../side";
import * as picture from "./picture";

const { CELL, WINDOW } = picture;

const times = <Item>(length: number, make: (index: number) => Item) => Array.from({ length }, (_, i) => make(i));

/** y points down, as in the picture. */
function place(parent: Node, x = 0, y = 0): Node {
  const node = parent.addChild(new Node());
  node.setPosition(x, -y);
  return node;
}

/** Written like a game: nodes with components, and one tick of the loop per frame. */
export default (async (container) => {
  await screen.open({ container, background: picture.BACKGROUND });
  screen.setDesignSize(picture.WIDTH, picture.HEIGHT);
  const root = place(scenes.current);
  root.setAnchor(0, 1);
  root.addComponent(Canvas);

  const sheet = Texture.fromImage(picture.paintSheet());
  const kinds = times(picture.CELLS, (kind) => new Frame(sheet, { rect: new Rect(kind * CELL, 0, CELL, CELL) }));

  const strips = picture.STRIPS.map((count, strip) => {
    const window = place(root, picture.windowX(strip), picture.WINDOW_Y);
    window.setSize(WINDOW.width, WINDOW.height);
    window.addComponent(Mask, { shape: "rect" });
    const moving = place(window);
    for (let symbol = 0; symbol < count; symbol++)
      place(moving, 0, picture.symbolY(strip, symbol)).addComponent(Sprite, {
        frame: kinds[picture.kindOf(strip, symbol)],
      });
    return moving;
  });

  return (frame) => {
    for (let strip = 0; strip < strips.length; strip++) strips[strip].y = -picture.run(strip, frame);
    loop.tick(1 / 60);
  };
}) satisfies Side;
