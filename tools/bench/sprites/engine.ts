import { Canvas, Frame, Graphics, Label, Mask, Sprite, screen, Texture } from "#engine/draw";
import { Rect } from "#engine/math";
import { Node, scenes } from "#engine/node";
import { loop } from "#engine/time";
import type { Side } from "../side";
import * as picture from "./picture";

const { CELL, CELLS } = picture;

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
  const cells = times(CELLS, (cell) => new Frame(sheet, { rect: new Rect(cell * CELL, 0, CELL, CELL) }));

  const sprites = times(
    picture.SPRITES,
    (index) => place(root).addComponent(Sprite, { frame: cells[index % CELLS] }).node,
  );

  const slides = times(picture.GROUPS, (group) => {
    const window = place(root, picture.groupX(group), picture.groupY(group));
    window.addComponent(Graphics).circle(0, 0, picture.GROUP_RADIUS).fill("#fff");
    window.addComponent(Mask);
    const slide = place(window);
    for (let index = 0; index < picture.GROUP_SPRITES; index++) {
      const member = place(slide, picture.memberX(index), picture.memberY(index));
      member.addComponent(Sprite, { frame: cells[group % CELLS] });
      member.setScale(2);
    }
    return slide;
  });

  const labels = times(picture.LABELS, (label) => {
    const node = place(root, picture.labelX(label), picture.labelY(label));
    node.setAnchor(0, 1);
    return node.addComponent(Label, { style: picture.LABEL_STYLE });
  });

  return (frame) => {
    for (let index = 0; index < sprites.length; index++) {
      sprites[index].setPosition(picture.spriteX(index, frame), -picture.spriteY(index, frame));
      sprites[index].angle = -picture.spriteTurn(index, frame);
    }
    for (let group = 0; group < slides.length; group++) slides[group].x = picture.slide(group, frame);
    for (let label = 0; label < labels.length; label++) labels[label].text = picture.labelText(label, frame);
    loop.tick(1 / 60);
  };
}) satisfies Side;
