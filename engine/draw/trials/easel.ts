import { Color, Rect } from "../../math";
import { Node, Scene, scenes } from "../../node";
import { loop } from "../../time";
import { Frame, Sprite, screen, Texture } from "..";

export const [RED, GREEN, BLUE] = [new Color(255, 0, 0), new Color(0, 255, 0), new Color(0, 0, 255)];

let white: Frame;

/** Opens a black screen of 100 x 100 design pixels with an empty scene. Returns a node in its middle. */
export async function openEasel(): Promise<Node> {
  if (!screen.isOpen) {
    await screen.open({ container: document.body.appendChild(document.createElement("div")) });
    white = new Frame(Texture.fromBytes(new Uint8Array(4).fill(255), 1, 1));
  }
  screen.setWindowSize(100, 100);
  screen.setDesignSize(100, 100);
  scenes.run(new Scene());
  await loop.step(1 / 60);
  const root = scenes.current.addChild(new Node("root"));
  root.setPosition(50, 50);
  return root;
}

/** Adds a rectangle whose middle is at x, y. */
export function block(parent: Node, color: Color, { x, y, width, height } = new Rect(0, 0, 100, 100)): Node {
  const node = parent.addChild(new Node());
  node.setPosition(x, y);
  node.setSize(width, height);
  node.layer = parent.layer;
  node.addComponent(Sprite, { sizing: "node", frame: white, color });
  return node;
}

/** Draws the screen, and returns its colours at these points of a row, relative to the middle. */
export function colorsAt(xs: number[], y = 0): string {
  loop.tick(1 / 60);
  const { gl, density } = screen;
  const pixel = new Uint8Array(4);
  const colorAt = (x: number) => {
    gl.readPixels((x + 50) * density, (y + 50) * density, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    const { hex } = new Color(pixel[0], pixel[1], pixel[2]);
    return NAMES[hex] ?? hex;
  };
  return xs.map(colorAt).join(" ");
}

const NAMES: Record<string, string> = {
  "#000000": "-",
  "#ff0000": "red",
  "#00ff00": "green",
  "#0000ff": "blue",
  "#ffffff": "white",
};
