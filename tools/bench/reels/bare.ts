import { Container, Graphics, Rectangle, Sprite, Texture, WebGLRenderer } from "pixi.js";
import type { Side } from "../side";
import * as picture from "./picture";

const { CELL, WINDOW } = picture;

const times = <Item>(length: number, make: (index: number) => Item) => Array.from({ length }, (_, i) => make(i));

/** Plain PixiJS: one atlas, and a rectangular mask for each strip. */
export default (async (container) => {
  const renderer = new WebGLRenderer();
  const size = { width: innerWidth, height: innerHeight, resolution: devicePixelRatio, autoDensity: true };
  await renderer.init({ ...size, background: picture.BACKGROUND, skipExtensionImports: true });
  container.append(renderer.canvas);

  const stage = new Container({ scale: innerWidth / picture.WIDTH });
  const { source } = Texture.from(picture.paintSheet());
  const kinds = times(
    picture.CELLS,
    (kind) => new Texture({ source, frame: new Rectangle(kind * CELL, 0, CELL, CELL) }),
  );

  const strips = picture.STRIPS.map((count, strip) => {
    const children = times(
      count,
      (symbol) =>
        new Sprite({ texture: kinds[picture.kindOf(strip, symbol)], anchor: 0.5, y: picture.symbolY(strip, symbol) }),
    );
    const moving = new Container({ children });
    const mask = new Graphics().rect(-WINDOW.width / 2, -WINDOW.height / 2, WINDOW.width, WINDOW.height).fill("#fff");
    const place = { x: picture.windowX(strip), y: picture.WINDOW_Y };
    stage.addChild(new Container({ ...place, children: [mask, new Container({ children: [moving], mask })] }));
    return moving;
  });

  return (frame) => {
    for (let strip = 0; strip < strips.length; strip++) strips[strip].y = picture.run(strip, frame);
    renderer.render(stage);
  };
}) satisfies Side;
