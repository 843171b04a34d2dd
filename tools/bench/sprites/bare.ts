import { BitmapFont, BitmapText, Container, Graphics, Rectangle, Sprite, Texture, WebGLRenderer } from "pixi.js";
import type { Side } from "../side";
import * as picture from "./picture";

const { CELL, CELLS } = picture;

const times = <Item>(length: number, make: (index: number) => Item) => Array.from({ length }, (_, i) => make(i));

/**
 * The fastest way with PixiJS alone: one atlas, stencil masks, bitmap text, and a separate render group for the
 * changing labels.
 */
export default (async (container) => {
  const renderer = new WebGLRenderer();
  const size = { width: innerWidth, height: innerHeight, resolution: devicePixelRatio, autoDensity: true };
  await renderer.init({ ...size, background: picture.BACKGROUND, skipExtensionImports: true });
  container.append(renderer.canvas);

  const stage = new Container({ scale: innerWidth / picture.WIDTH });
  const { source } = Texture.from(picture.paintSheet());
  const cells = times(CELLS, (cell) => new Texture({ source, frame: new Rectangle(cell * CELL, 0, CELL, CELL) }));

  const sprites = times(picture.SPRITES, (index) =>
    stage.addChild(new Sprite({ texture: cells[index % CELLS], anchor: 0.5 })),
  );

  const slides = times(picture.GROUPS, (group) => {
    const members = times(picture.GROUP_SPRITES, (member) => {
      const place = { x: picture.memberX(member), y: picture.memberY(member) };
      return new Sprite({ texture: cells[group % CELLS], anchor: 0.5, scale: 2, ...place });
    });
    const mask = new Graphics().circle(0, 0, picture.GROUP_RADIUS).fill("#fff");
    const slide = new Container({ children: members, mask });
    stage.addChild(new Container({ x: picture.groupX(group), y: picture.groupY(group), children: [mask, slide] }));
    return slide;
  });

  const { font, size: fontSize, fill } = picture.LABEL_STYLE;
  const style = { fontFamily: font, fontSize, fill };
  BitmapFont.install({ name: "Figures", style, chars: "0123456789 g", skipKerning: true });
  const board = stage.addChild(new Container({ isRenderGroup: true }));
  const labels = times(picture.LABELS, (label) => {
    const place = { x: picture.labelX(label), y: picture.labelY(label) };
    return board.addChild(new BitmapText({ style: { fontFamily: "Figures", fontSize }, ...place }));
  });

  return (frame) => {
    for (let index = 0; index < sprites.length; index++) {
      sprites[index].position.set(picture.spriteX(index, frame), picture.spriteY(index, frame));
      sprites[index].angle = picture.spriteTurn(index, frame);
    }
    for (let group = 0; group < slides.length; group++) slides[group].x = picture.slide(group, frame);
    for (let label = 0; label < labels.length; label++) labels[label].text = picture.labelText(label, frame);
    renderer.render(stage);
  };
}) satisfies Side;
