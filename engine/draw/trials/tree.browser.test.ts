/*
 * Checks what the node tree puts on the screen, and with how little work. A test changes nodes,
 * then calls `colorsAt`, which runs a frame and names the colours at the given x positions, with
 * `-` where nothing is drawn. Spies on WebGL calls count draws and uploads where the amount of
 * work matters. The easel spans -50 to 50 in both directions around `root`. A logged error or a
 * WebGL error fails the test once it has ended.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Color, Rect } from "../../math";
import { Node, scenes } from "../../node";
import { loop } from "../../time";
import {
  Cached,
  Camera,
  Canvas,
  Frame,
  Grey,
  GuestLook,
  Mask,
  MeshLook,
  RenderTexture,
  Sprite,
  screen,
  Texture,
} from "..";
import { BLUE, block, colorsAt, GREEN, openEasel, RED } from "./easel";

let root: Node;
/**
 * `x` is the centre: strip(20, 10) covers 15 to 25.
 */
const strip = (x: number, width: number) => new Rect(x, 0, width, 100);

beforeEach(async () => {
  root = await openEasel();
  vi.spyOn(console, "error");
});

afterEach(() => {
  expect(console.error).not.toHaveBeenCalled();
  expect(screen.gl.getError()).toBe(0);
});

test("the picture reflects order, transform, opacity and visibility, including changes while hidden", () => {
  const red = block(root, RED, strip(0, 60));
  const green = block(red, GREEN, strip(20, 10));
  const blue = block(root, BLUE, strip(0, 10));
  const seen = () => colorsAt([-20, 0, 20]);
  expect(seen()).toBe("red blue green");
  blue.zIndex = -1;
  // Turning red carries its child from 20 to -20, where it still lies above its parent.
  red.angle = 180;
  expect(seen()).toBe("green red red");
  red.getComponent(Sprite)!.enabled = false;
  expect(seen()).toBe("green blue -");
  red.active = false;
  expect(seen()).toBe("- blue -");
  // These changes are made while red is hidden. Once shown, green spans -70 to 30 at a fifth of
  // its opacity: 255 * 0.2 is 33 in hex, and the blue beneath keeps 255 * 0.8, or cc.
  green.width = 100;
  red.opacity = 51;
  seen();
  red.active = true;
  expect(seen()).toBe("#003300 #0033cc #003300");
  green.parent = scenes.current;
  green.setPosition(110, 50);
  blue.destroy();
  expect(seen()).toBe("- - green");
  green.reparent(root);
  green.x = -60;
  expect(seen()).toBe("green - -");
  green.opacity = 0;
  expect(seen()).toBe("- - -");
  green.opacity = 255;
  expect(seen()).toBe("green - -");
});

test("masks clip by alpha, can be nested, and don't affect their neighbours", () => {
  // Each texel is 20 wide on the 80-wide strip. The default threshold lies between 25 and 26; at
  // 0.5 only the last texel, from 20 to 40, lets content through.
  const alphas = [0, 25, 26, 255];
  const stripes = Texture.fromBytes(new Uint8Array(alphas.flatMap((alpha) => [0, 0, 0, alpha])), 4, 1, { sharp: true });
  const outer = block(root, Color.WHITE, strip(0, 80));
  outer.getComponent(Sprite)!.frame = new Frame(stripes);
  const mask = outer.addComponent(Mask);
  const inner = block(outer, RED, strip(40, 40));
  inner.addComponent(Mask, { shape: "rect" });
  const between = block(outer, GREEN, new Rect(0, 30, 100, 20));
  const neighbour = block(root, BLUE);
  neighbour.addComponent(Mask, { shape: block(neighbour, RED, strip(-30, 10)) });

  const places = [-30, -10, 10, 30, 45];
  expect(colorsAt(places)).toBe("blue - - red -");
  expect(colorsAt(places, 30)).toBe("blue - green green -");
  mask.threshold = 0.5;
  expect(colorsAt(places, 30)).toBe("blue - - green -");
  mask.enabled = false;
  between.y = 0;
  expect(colorsAt(places)).toBe("blue green green green green");
});

test("a hole keeps its rectangle uncovered, alone and inside another mask", () => {
  const outer = block(root, RED, strip(0, 80));
  outer.addComponent(Mask, { shape: "rect" });
  const hole = outer.addChild(new Node());
  hole.setSize(20, 100);
  hole.addComponent(Mask, { shape: "hole" });
  block(hole, GREEN, strip(0, 1000));
  expect(colorsAt([-45, -35, -5, 5, 35])).toBe("- green red red green");
  // Scaled by 2, the hole is 40 wide around -20 and now covers -40 to 0.
  hole.setPosition(-20, 0);
  hole.setScale(2);
  expect(colorsAt([-45, -35, -5, 5, 35])).toBe("- red red green green");
  outer.getComponent(Mask)!.enabled = false;
  expect(colorsAt([-45, -35, -5, 5, 45])).toBe("green red red green green");
});

test("a rectangular mask only draws what is visible, even if the content moves", () => {
  const view = root.addChild(new Node());
  view.setSize(40, 100);
  view.addComponent(Mask, { shape: "rect" });
  const list = view.addChild(new Node());
  const cells = Array.from({ length: 50 }, (_, index) => {
    const cell = list.addChild(new Node());
    cell.x = index * 20;
    return block(cell, index % 2 ? GREEN : RED, strip(0, 20));
  });
  const draws = vi.spyOn(screen.gl, "drawElements");
  const seen = () => {
    draws.mockClear();
    const colors = colorsAt([-25, -15, 5, 15, 25]);
    // A quad has six indices, so the index count of the last draw call divided by 6 is the number
    // of quads.
    return `${colors}, ${draws.mock.calls.at(-1)![1] / 6} drawn`;
  };
  expect(seen()).toBe("- - red green -, 2 drawn");
  // Cells 19 to 21 now lie at -20, 0 and 20, and the view from -20 to 20 touches all three.
  list.x = -400;
  expect(seen()).toBe("- green red green -, 3 drawn");
  list.angle = 180;
  list.x = 10;
  expect(colorsAt([-15, 5, 15])).toBe("green red red");
  list.angle = 0;
  list.x = 500;
  expect(colorsAt([0])).toBe("-");
  // 140 for its cell and 500 for the list make 640, so the block lands at 0, far from its parent.
  cells[7].x = -640;
  expect(seen()).toBe("- - green - -, 1 drawn");
  cells[7].parent!.active = false;
  cells[9].width = 1500;
  expect(seen()).toBe("- green green green -, 1 drawn");
  cells[9].width = 20;
  // 180 + 500 - 680 = 0, so the child is in view while its parent isn't; both quads are drawn.
  block(cells[9], BLUE, strip(-680, 20));
  expect(seen()).toBe("- - blue - -, 2 drawn");
  list.parent = root;
  list.x = 0;
  // Nothing is skipped without the mask: 49 cells, since one is inactive, and the blue block.
  expect(seen()).toBe("- - red green green, 50 drawn");
  list.parent = view;
  seen();
  view.getComponent(Mask)!.enabled = false;
  expect(seen()).toBe("- - red green green, 50 drawn");
  draws.mockRestore();
});

test("more masks than the stencil has values", () => {
  // An 8-bit stencil has 256 values, so 600 masks have to reuse them. The content is 200 wide and
  // would show at 0 if a reused value let it out of its window.
  for (let index = 0; index < 600; index++) {
    const window = block(root, index < 599 ? RED : GREEN, strip(index === 0 ? -30 : 30, 10));
    block(window, index < 599 ? RED : GREEN, strip(0, 200));
    window.addComponent(Mask);
  }
  expect(colorsAt([-30, 0, 30])).toBe("red - green");
});

test("grey affects a subtree, and nothing else", () => {
  const button = block(root, RED, strip(-20, 10));
  block(button, GREEN, strip(20, 10));
  block(root, BLUE, strip(20, 10));
  const grey = button.addComponent(Grey);
  // Grey weighs the channels: 0.299 * 255 is 4c in hex for red, and 0.587 * 255 is 96 for green.
  expect(colorsAt([-20, 0, 20])).toBe("#4c4c4c #969696 blue");
  grey.enabled = false;
  button.getComponent(Sprite)!.grey = true;
  expect(colorsAt([-20, 0, 20])).toBe("#4c4c4c green blue");
  Object.assign(button.getComponent(Sprite)!, { grey: false, white: true });
  expect(colorsAt([-20, 0, 20])).toBe("white green blue");
  button.getComponent(Sprite)!.white = false;
  expect(colorsAt([-20, 0, 20])).toBe("red green blue");
});

test("cameras draw their layers by priority; that of an offscreen canvas never clears the screen", () => {
  const green = block(root, GREEN, strip(0, 10));
  block(root, RED, strip(0, 50)).layer = 2;
  const camera = (parent: Node, stored: Partial<Camera>) =>
    parent.addChild(new Node()).addComponent(Camera, { halfHeight: 50, ...stored });
  // Drawn second because of its priority; it keeps the colours of the lower camera, which cleared
  // to blue.
  const upper = camera(root, { layers: 1, priority: 2, clear: "depth" });
  camera(root, { layers: 2, clearColor: BLUE });
  const far = scenes.current.addChild(new Node());
  // With the highest priority, this camera would wipe the picture if it cleared the screen.
  far.addComponent(Canvas, { fitsScreen: false, camera: camera(far, { priority: 9 }) });
  expect(colorsAt([0, 20, 40])).toBe("green red blue");
  upper.node.x = -40;
  expect(colorsAt([0, 20, 40])).toBe("red red green");
  green.layer = 4;
  expect(colorsAt([0, 20, 40])).toBe("red red blue");
});

test("a page that isn't visible isn't drawn, but continues to run", () => {
  const page = block(root, RED);
  const update = vi.fn();
  page.getComponent(Sprite)!.schedule(update);
  page.visible = false;
  expect(colorsAt([0])).toBe("-");
  // Hiding stops the drawing only: the frame run by `colorsAt` still calls the scheduled function.
  expect(update).toHaveBeenCalledOnce();
  page.visible = true;
  expect(colorsAt([0])).toBe("red");
});

test("a mesh whose corners move stays in one batch with the sprites around it", () => {
  block(root, BLUE, strip(0, 80));
  const positions = new Float32Array([-10, 0, 10, 0, 0, 40]);
  const mesh = root.addChild(new Node()).addComponent(MeshLook, {
    texture: Texture.fromBytes(new Uint8Array(4).fill(255), 1, 1),
    mesh: { positions, uvs: new Float32Array(6), indices: [0, 1, 2] },
    color: RED,
  });
  block(root, GREEN, strip(-30, 10));
  expect(colorsAt([-30, 0, 20], 10)).toBe("green red blue");
  const draws = vi.spyOn(screen.gl, "drawElements");
  // The array is changed in place, without an assignment to the mesh, so `invalidate` has to
  // announce the new corners.
  positions.set([10, 0, 30, 0, 20, 40]);
  mesh.invalidate();
  expect(colorsAt([-30, 0, 20], 10)).toBe("green blue red");
  expect(draws).toHaveBeenCalledTimes(1);
  draws.mockRestore();
  mesh.texture!.destroy();
  expect(colorsAt([-30, 0, 20], 10)).toBe("green blue blue");
});

test("a cached subtree is painted only when something in it has changed", () => {
  root.setSize(100, 100);
  const cached = root.addComponent(Cached);
  const red = block(root, RED, new Rect(-20, 20, 10, 10));
  block(red, GREEN).addComponent(Mask, { shape: "rect" }).node.setSize(4, 4);
  const draws = vi.spyOn(screen.gl, "drawElements");
  const seen = () => colorsAt([-24, -20, 20], 20);
  expect(seen()).toBe("red green -");
  draws.mockClear();
  seen();
  // A frame without changes takes one call, which draws the stored picture.
  expect(draws).toHaveBeenCalledTimes(1);
  red.x = 24;
  expect(seen()).toBe("- - red");
  red.getComponent(Sprite)!.color = BLUE;
  expect(seen()).toBe("- - blue");
  cached.enabled = false;
  expect(seen()).toBe("- - blue");
  draws.mockRestore();
});

test("a guest is drawn between its neighbours, and can't affect them by changing the WebGL state", () => {
  block(root, RED);
  const place = root.addChild(new Node());
  place.setSize(60, 20);
  place.y = 30;
  // Leaves the scissor, viewport, depth test and program changed. The blue block after it is drawn
  // through a mask and would vanish or be misplaced if that state stayed.
  place.addComponent(GuestLook).draw = ({ x, y, width, height }) => {
    const { gl } = screen;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(x, y, width, height);
    gl.clearColor(0, 1, 0, 1);
    gl.clear(gl.COLOR_BUFFER_BIT);
    gl.viewport(0, 0, 1, 1);
    gl.enable(gl.DEPTH_TEST);
    gl.depthFunc(gl.NEVER);
    gl.useProgram(null);
  };
  block(root, BLUE, strip(35, 30)).addComponent(Mask, { shape: "rect" });
  expect(colorsAt([-40, 0, 25, 40], 30)).toBe("red green blue blue");
  expect(colorsAt([-40, 0, 25, 40], -30)).toBe("red red blue blue");
});

test("the picture is the same after the WebGL context was lost and restored", async () => {
  block(block(root, RED, strip(0, 20)).addComponent(Mask).node, GREEN)
    .addComponent(Cached)
    .node.setSize(100, 100);
  block(root.children[0].children[0], BLUE, strip(5, 10));
  const before = colorsAt([-20, -5, 5]);
  const loss = screen.gl.getExtension("WEBGL_lose_context")!;
  loss.loseContext();
  // The event comes asynchronously after `loseContext`, so the listener is still added in time;
  // the timeout lets other listeners finish first.
  await new Promise((done) => screen.canvas.addEventListener("webglcontextlost", () => setTimeout(done)));
  // A frame while the context is lost must neither throw nor log an error.
  loop.tick(1 / 60);
  loss.restoreContext();
  await new Promise<void>((done) => screen.once("restored", done));
  expect([before, colorsAt([-20, -5, 5])]).toEqual(["- green blue", "- green blue"]);
});

test("a cached drawing shows what is restored only in the next tick", () => {
  const paint = new RenderTexture(100, 100);
  paint.clear(GREEN);
  const sprite = block(root.addComponent(Cached).node, Color.WHITE).getComponent(Sprite)!;
  root.setSize(100, 100);
  sprite.frame = new Frame(paint);
  expect(colorsAt([0])).toBe("green");
  screen.emit("restored");
  // The texture is repainted during the next tick. Redrawing the cache at once on `restored` would
  // store the old green.
  loop.once("paint", () => paint.clear(BLUE));
  expect(colorsAt([0])).toBe("blue");
  paint.destroy();
});

test("unchanged nodes are neither visited nor uploaded", () => {
  for (let index = 0; index < 100; index++) block(root, RED, strip(0, 10));
  // The first frame visits and uploads the new nodes, so the spies see only a frame without
  // changes.
  colorsAt([0]);
  const visits = vi.spyOn(Node.prototype, "visible", "get");
  const uploads = vi.spyOn(screen.gl, "bufferSubData");
  expect(colorsAt([0])).toBe("red");
  expect([visits.mock.calls.length, uploads.mock.calls.length]).toEqual([0, 0]);
  visits.mockRestore();
  uploads.mockRestore();
});
