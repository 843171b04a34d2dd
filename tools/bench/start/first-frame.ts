import { Container, Sprite, Texture, WebGLRenderer } from "pixi.js";

/** A download as large as the rest of the game, started by the page. */
declare const filler: Promise<unknown>;

export function newCanvas(): HTMLCanvasElement {
  const canvas = document.body.appendChild(document.createElement("canvas"));
  canvas.style.width = "100%";
  return Object.assign(canvas, { width: innerWidth * devicePixelRatio, height: innerHeight * devicePixelRatio });
}

export async function drawFirstFrame(canvas: HTMLCanvasElement, context?: WebGL2RenderingContext): Promise<void> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas, context, width: canvas.width, height: canvas.height, skipExtensionImports: true });
  renderer.render(new Container({ children: [new Sprite({ texture: Texture.WHITE, width: 100, height: 100 })] }));
  await filler;
  Object.assign(globalThis, { isReady: true });
}
