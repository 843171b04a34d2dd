import { Container, Graphics, RenderTexture, Sprite, Texture, WebGLRenderer } from "pixi.js";
import type { Side } from "../side";
import * as picture from "./picture";

const { BRUSH, SIDE, TICKS_PER_FRAME } = picture;
const BRUSH_SIDE = 128;

/**
 * The fastest way with PixiJS alone: a tick's stamps are one batch of reused sprites, masked by a stencil, and read
 * back into one buffer.
 */
export default (async (container) => {
  const renderer = new WebGLRenderer();
  const size = { width: innerWidth, height: innerHeight, resolution: devicePixelRatio, autoDensity: true };
  await renderer.init({ ...size, background: picture.BACKGROUND, skipExtensionImports: true });
  container.append(renderer.canvas);

  const paint = RenderTexture.create({ width: SIDE, height: SIDE });
  const stage = new Container({ scale: innerWidth / picture.WIDTH });
  const middle = { x: picture.WIDTH / 2, y: picture.HEIGHT / 2 };
  stage.addChild(new Sprite({ texture: paint, anchor: 0.5, scale: picture.SCALE, ...middle }));

  // The same ellipse as in `paintShape`. A sprite as mask would need an additional filter pass.
  const mask = new Graphics().ellipse(0, 0, 0.46 * SIDE, 0.4 * SIDE).fill("#fff");
  const stamps = new Container({ mask });
  const easel = new Container({ x: SIDE / 2, y: SIDE / 2, children: [mask, stamps] });
  const brush = { texture: paintBrush(), anchor: 0.5, scale: (2 * BRUSH.radius) / BRUSH_SIDE, alpha: BRUSH.alpha };
  const pixels = new Uint8Array(SIDE * SIDE * 4);
  let last: { x: number; y: number } | null = null;

  function scrapeTo(to: { x: number; y: number }): void {
    const from = last ?? to;
    const count = Math.max(1, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / picture.SPACING));
    while (stamps.children.length < count) stamps.addChild(new Sprite(brush));
    for (const [index, stamp] of stamps.children.entries()) {
      const share = (index + 1) / count;
      stamp.visible = index < count;
      stamp.position.set(from.x + (to.x - from.x) * share, -(from.y + (to.y - from.y) * share));
    }
    renderer.render({ container: easel, target: paint, clear: false });
    last = to;
  }

  return (frame) => {
    if (frame % picture.FRAMES_PER_STONE === 0) {
      renderer.clear({ target: paint, clearColor: [0, 0, 0, 0] });
      last = null;
    }
    for (let tick = frame * TICKS_PER_FRAME; tick < (frame + 1) * TICKS_PER_FRAME; tick++) {
      scrapeTo(picture.finger(tick));
      renderer.render(stage);
    }
    const { gl } = renderer;
    renderer.renderTarget.bind({ target: paint, clear: false });
    gl.readPixels(0, 0, SIDE, SIDE, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  };
}) satisfies Side;

function paintBrush(): Texture {
  const radius = BRUSH_SIDE / 2;
  const disc = new ImageData(BRUSH_SIDE, BRUSH_SIDE);
  for (let index = 0; index < BRUSH_SIDE ** 2; index++) {
    const out = Math.hypot((index % BRUSH_SIDE) - radius, Math.floor(index / BRUSH_SIDE) - radius) / radius;
    disc.data.set([255, 255, 255, 255 * Math.max(0, 1 - out) ** 1.6], index * 4);
  }
  const canvas = Object.assign(document.createElement("canvas"), { width: BRUSH_SIDE, height: BRUSH_SIDE });
  canvas.getContext("2d")!.putImageData(disc, 0, 0);
  return Texture.from(canvas);
}
