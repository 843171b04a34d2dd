/*
 * Checks textures against a real WebGL context: the order of their rows, exact colours, blending,
 * limits on memory, recovery of lost images, shaders and cleanup. Results are read either as bytes
 * with `read` or as colours on the screen with `colorsAt`, and `showing` puts a texture into a
 * sprite for both. Each test starts with a root from `openEasel` and ends with a check of the
 * WebGL error flag. The memory rooms are shared by the tests, so one that changes a limit puts it
 * back, even if it fails.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { assets } from "../../assets";
import { Color, Rect } from "../../math";
import { Node, scenes } from "../../node";
import { loop } from "../../time";
import {
  Cached,
  Camera,
  Canvas,
  Frame,
  Mask,
  PICTURE,
  RenderTexture,
  ShaderLook,
  ShaderProgram,
  Sprite,
  screen,
  Texture,
} from "..";
import { imageRoom } from "../textures/image-room";
import { sheetRoom } from "../textures/sheet-room";
import { SheetTexture } from "../textures/sheet-texture";
import { BLUE, block, colorsAt, GREEN, openEasel, RED } from "./easel";

/**
 * All four channels are scaled by `vAlpha`, as premultiplied colours need; at full opacity the
 * copy is exact.
 */
const COPY = new ShaderProgram("uniform sampler2D uFrom; void main() { finalColor = texture(uFrom, vUV) * vAlpha; }");
const RED_OVER_GREEN = [255, 0, 0, 255, 0, 255, 0, 255];
/**
 * The same two pixels as above in the order `readPixels` returns them, bottom row first.
 */
const GREEN_THEN_RED = [0, 255, 0, 255, 255, 0, 0, 255];

let root: Node;
const read = (texture: Texture) => [...texture.readPixels()!];
const alphas = (texture: Texture) => read(texture).filter((_, index) => index % 4 === 3);

/**
 * Without a parent the sprite hangs under a node of its own, outside the scene, so it appears only
 * where a test draws it explicitly.
 */
function showing(texture: Texture, parent = new Node()): Node {
  const node = parent.addChild(new Node());
  node.addComponent(Sprite, { frame: new Frame(texture) });
  return node;
}

beforeEach(async () => {
  root = await openEasel();
  // Spying again on a spied method returns the existing spy, so the calls of earlier tests have to
  // be cleared.
  vi.spyOn(console, "error").mockClear();
});

// WebGL keeps an error flag until it is read, so a bad call earlier in the test shows up here.
afterEach(() => expect(screen.gl.getError()).toBe(0));

test("textures are made top row first, read bottom row first, and shown upright", () => {
  const made = Texture.fromBytes(new Uint8Array(RED_OVER_GREEN), 1, 2);
  const canvas = Object.assign(document.createElement("canvas"), { width: 1, height: 2 });
  canvas.getContext("2d")!.putImageData(new ImageData(new Uint8ClampedArray(RED_OVER_GREEN), 1), 0, 0);
  const [drawn, shaded] = [new RenderTexture(1, 2), new RenderTexture(1, 2)];
  drawn.draw(showing(Texture.fromImage(canvas)));
  shaded.shade(COPY, { uFrom: drawn });
  for (const texture of [made, Texture.fromImage(canvas), drawn, shaded]) {
    expect(read(texture)).toEqual(GREEN_THEN_RED);
    showing(texture, root).setSize(100, 100);
    expect([colorsAt([0], 40), colorsAt([0], -40)]).toEqual(["red", "green"]);
  }
});

test("every byte of a tint arrives in a render texture", () => {
  const row = new Node();
  const bytes = Array.from({ length: 256 }, (_, byte) => byte);
  for (const byte of bytes) {
    // The target spans -128 to 128, so byte 0, centred at -127.5, fills exactly the first pixel.
    // This upper row is read second, and white at alpha a is stored premultiplied, as a in all
    // four channels.
    block(row, new Color(255, 255, 255, byte), new Rect(byte - 127.5, 0.5, 1, 1));
    block(row, new Color(byte, 255 - byte, 0), new Rect(byte - 127.5, -0.5, 1, 1));
  }
  const target = new RenderTexture(256, 2);
  target.draw(row);
  const [opaque, faded] = [bytes.map((byte) => [byte, 255 - byte, 0, 255]), bytes.map((a) => [a, a, a, a])];
  expect(read(target)).toEqual([...opaque, ...faded].flat());
});

// Drawing doesn't clear the target, so the second stamp lands on the first. Normal: 102 is 0.4 of
// 255, and 102 + 102 * 0.6 gives 163. Add: 127 + 127 = 254, with alpha held at 255, and 60 + 60 =
// 120.
test.each([
  { blend: "normal", color: new Color(255, 255, 255, 102), twice: [163, 163, 163, 163] },
  { blend: "add", color: new Color(127, 0, 0), twice: [254, 0, 0, 255] },
  { blend: "add", color: new Color(0, 255, 0, 60), twice: [0, 120, 0, 120] },
] as const)("stamps pile up, $blend", ({ blend, color, twice }) => {
  const [target, stamp] = [new RenderTexture(1, 1), block(new Node(), color)];
  stamp.getComponent(Sprite)!.blend = blend;
  target.draw(stamp);
  target.draw(stamp);
  expect(read(target)).toEqual(twice);
});

test("a camera that never clears paints through a mask, exact to the pixel far from the origin", async () => {
  const canvas = scenes.current.addChild(new Node());
  // Single-precision floats near 80,000,000 are 8 apart, so the pixels come out right only if
  // positions are made relative to the camera before they are rounded to that precision.
  canvas.setPosition(-80_000_000.3, -110_000);
  canvas.setSize(8, 1);
  canvas.layer = 4;
  const target = new RenderTexture(2, 2);
  target.clear(RED);
  // Resizing drops the red, or the untouched pixels below would have an alpha of 255.
  target.resize(8, 1);
  const camera = canvas
    .addChild(new Node())
    .addComponent(Camera, { target, halfHeight: 0.5, layers: 4, clear: "none" });
  canvas.addComponent(Canvas, { fitsScreen: false, camera });
  // The mask covers pixels 1 to 6 of 0 to 7. The stamp at -3 spans pixels 0 and 1 and is cut to
  // pixel 1; the one at 1 fills pixels 4 and 5. Both remain after they are destroyed, because the
  // camera doesn't clear.
  const shape = block(canvas, RED, new Rect(0, 0, 6, 1)).addComponent(Mask).node;
  for (const x of [-3, 1]) {
    const stamp = block(shape, GREEN, new Rect(x, 0, 2, 1));
    await loop.step(1 / 60);
    stamp.destroy();
  }
  await loop.step(0.1);
  expect(alphas(target)).toEqual([0, 255, 0, 0, 255, 255, 0, 0]);
});

test("a data texture keeps its bytes, and a colour texture keeps its look", async () => {
  // Both pixels have the same colour but alphas of 0 and 51. The exact sheet must return these
  // bytes unchanged; the other is premultiplied, so the first becomes 0 and the second a fifth:
  // 40, 20, 10.
  const bytes = [200, 100, 50, 0, 200, 100, 50, 51];
  const png =
    "data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAACXBIWXMAAAPoAAAD6AG1e1JrAAAAEUlEQVQImWM4kWLEcCLFyBgADxQC8JOTclwAAAAASUVORK5CYII=";
  const sheet = { file: png, width: 2, height: 1 };
  const picture = (sheet: string) => ({ sheet, rect: [0, 0, 2, 1], density: 1 });
  const catalog = {
    sheet: { data: { ...sheet, exact: true }, colours: sheet },
    picture: { data: picture("data"), colours: picture("colours") },
  };
  const contents = Object.entries(catalog).map(([kind, entries]) => ({ kind, entries }));
  assets.declare({ bundles: { main: async () => ({ default: contents }) }, made: null });
  vi.spyOn((await assets.loadBundle("main"))!, "urlOf").mockImplementation((file) => file);
  const [data, colours] = await Promise.all(["data", "colours"].map((path) => assets.load(PICTURE, path)));
  const target = new RenderTexture(2, 1);
  target.shade(COPY, { uFrom: data!.texture });
  expect([read(target), read(data!.texture)]).toEqual([bytes, bytes]);
  target.clear();
  target.draw(showing(colours!.texture));
  expect(read(target)).toEqual([0, 0, 0, 0, 40, 20, 10, 51]);
});

test("if the memory limit is reached, the least recently drawn texture is unloaded, and restored later", async () => {
  const [red, green, blue] = [RED, GREEN, BLUE].map((color) => {
    // 512 * 512 pixels of 4 bytes make exactly one megabyte, so the limit can be counted in
    // textures.
    const megabyte = Object.assign(document.createElement("canvas"), { width: 512, height: 512 });
    Object.assign(megabyte.getContext("2d")!, { fillStyle: color.hex }).fillRect(0, 0, 512, 512);
    const texture = Texture.fromImage(megabyte);
    sheetRoom.add(texture.flat.source);
    return showing(texture, root);
  });
  const usual = sheetRoom.megabytes;
  const calls = [vi.spyOn(screen.gl, "createTexture"), vi.spyOn(screen.gl, "deleteTexture")];
  onTestFinished(() => {
    sheetRoom.megabytes = usual;
    for (const spy of calls) spy.mockRestore();
  });
  /** Returns the visible colour, and how many textures were created and deleted for it. */
  const show = async (...shown: Node[]) => {
    for (const node of [red, green, blue]) node.active = shown.includes(node);
    for (const spy of calls) spy.mockClear();
    for (const _ of [1, 2]) await new Promise((done) => setTimeout(done, 2)).then(() => loop.tick(1 / 60));
    return [colorsAt([0]), ...calls.map((spy) => spy.mock.calls.length)];
  };
  sheetRoom.megabytes = 2;
  // Leaves red as the latest and green as the oldest, so blue pushes out green, and green later
  // pushes out blue.
  for (const node of [red, green, red]) await show(node);
  expect(await show(blue)).toEqual(["blue", 1, 1]);
  expect(await show(red)).toEqual(["red", 0, 0]);
  expect(await show(green)).toEqual(["green", 1, 1]);
  // Three visible textures exceed the limit of two, but those in use aren't deleted: blue is
  // created again and nothing goes.
  expect(await show(red, green, blue)).toEqual(["blue", 1, 0]);
});

test("the least recently used images are unloaded, and restored when they are loaded or drawn", async () => {
  const file = (fill: string) => {
    const canvas = Object.assign(document.createElement("canvas"), { width: 512, height: 512 });
    Object.assign(canvas.getContext("2d")!, { fillStyle: fill }).fillRect(0, 0, 512, 512);
    return { file: canvas.toDataURL(), width: 512, height: 512 };
  };
  const sheets = { red: file(RED.hex), green: file(GREEN.hex), blue: file(BLUE.hex) };
  const pictures = Object.keys(sheets).map((sheet) => [sheet, { sheet, rect: [0, 0, 512, 512], density: 1 }]);
  const contents = [
    { kind: "sheet", entries: sheets },
    { kind: "picture", entries: Object.fromEntries(pictures) },
  ];
  assets.declare({ bundles: { main: async () => ({ default: contents }) }, made: null });
  vi.spyOn((await assets.loadBundle("main"))!, "urlOf").mockImplementation((file) => file);
  const usual = imageRoom.megabytes;
  onTestFinished(() => {
    imageRoom.megabytes = usual;
  });
  // The limit counts from what the room already holds, which leaves space for two of the three
  // images.
  imageRoom.megabytes = imageRoom.used + 2;

  const frames: Frame[] = [];
  for (const path of ["red", "green", "blue"]) frames.push((await assets.load(PICTURE, path))!);
  const images = () => frames.map(({ texture }) => texture.image !== null);
  expect([images(), frames[0].texture.readPixels()]).toEqual([[false, true, true], null]);
  await assets.load(PICTURE, "red");
  expect(frames[0].texture.readPixels()!.slice(0, 4)).toEqual(Uint8Array.of(255, 0, 0, 255));
  expect(images()).toEqual([true, false, true]);
  showing(frames[1].texture, root);
  // Drawing only requests the image, which is decoded asynchronously, so frames run until it
  // appears.
  await expect
    .poll(async () => {
      await new Promise((done) => setTimeout(done, 20));
      loop.tick(1 / 60);
      return colorsAt([0]);
    })
    .toBe("green");

  // While it is covered, its texture may be deleted, but it must reappear without a delay.
  const { source } = frames[1].texture.flat;
  // Without its texture the image is the only copy left, so it must stay even though the two loads
  // then exceed the limit.
  source.unload();
  source._gcLastUsed = -1;
  for (const path of ["red", "blue"]) await assets.load(PICTURE, path);
  expect(frames[1].texture.image).not.toBeNull();
});

test("a lost image is tried every few seconds, and not in each frame, and then appears", async () => {
  const image = () => createImageBitmap(new ImageData(new Uint8ClampedArray([255, 0, 0, 255]), 1));
  const decode = vi.fn(image);
  const sheet = new SheetTexture("sheet", { file: "", width: 1, height: 1 }, decode);
  imageRoom.add(sheet);
  showing(sheet, root).setSize(100, 100);
  for (const lose of [() => sheet.reopen(), () => sheet.dropImage()]) {
    decode.mockClear().mockRejectedValue(new Error("offline"));
    lose();
    // The pause lets the rejection settle before each tick, so a retry per frame would show as
    // more than one call.
    for (let frame = 0; frame < 9; frame++) await new Promise((done) => setTimeout(done)).then(() => loop.tick(1 / 60));
    expect([decode.mock.calls.length, sheet.isLost]).toEqual([1, true]);
    decode.mockImplementation(image);
    await loop.step(6);
    expect([sheet.isLost, sheet.isEmptied, colorsAt([0])]).toEqual([false, false, "red"]);
  }
  sheet.destroy();
});

test("a shader gets its rotation on the screen and its opacity, and is clipped by masks", () => {
  const program = new ShaderProgram(`uniform vec3 uInks[2];
    void main() { finalColor = vec4(vTurn.y < -.9 ? uInks[1] : uInks[0], 1.) * vAlpha; }`);
  const window = block(root, RED, new Rect(0, 0, 40, 40)).addComponent(Mask).node;
  const quad = window.addChild(new Node());
  quad.setSize(100, 100);
  // The uniform array is passed flat: blue in the first three numbers, green in the last three.
  quad.addComponent(ShaderLook, { program, uniforms: { uInks: [0, 0, 1, 0, 1, 0] } });
  block(root, RED, new Rect(40, 0, 10, 10));
  expect(colorsAt([0, 30, 40])).toBe("blue - red");
  root.angle = 90;
  // The turn selects green, and an opacity of 51 leaves a fifth of it: 255 * 0.2 = 51, or 33 in
  // hex.
  root.opacity = 51;
  expect(colorsAt([0, 30])).toBe("#003300 -");
});

test("destroyed textures draw nothing, and a broken shader is reported once", () => {
  const texture = new RenderTexture(100, 100);
  texture.clear(GREEN);
  const sprite = showing(texture, root);
  sprite.addComponent(ShaderLook, { program: COPY, uniforms: { uFrom: texture } });
  const camera = root.addChild(new Node()).addComponent(Camera, { target: texture, layers: 0, clear: "none" });
  expect(colorsAt([0])).toBe("green");
  texture.destroy();
  texture.draw(root);
  camera.render();
  expect([colorsAt([0]), texture.width, texture.readPixels()]).toEqual(["-", 100, null]);
  expect(console.error).not.toHaveBeenCalled();

  // Swallows the one expected report. Drawing twice then shows that the failure is remembered and
  // that the red block is still drawn.
  vi.mocked(console.error).mockImplementationOnce(() => {});
  sprite.getComponent(ShaderLook)!.program = new ShaderProgram("void main() { oops }");
  block(root, RED);
  expect([colorsAt([0]), colorsAt([0])]).toEqual(["red", "red"]);
  expect(console.error).toHaveBeenCalledOnce();
});

test("opening and closing a page 200 times leaves no GPU memory in use", () => {
  const kinds = ["Texture", "Buffer", "Framebuffer", "Renderbuffer", "VertexArray", "Program"] as const;
  const spies = kinds.map((kind) => [vi.spyOn(screen.gl, `create${kind}`), vi.spyOn(screen.gl, `delete${kind}`)]);
  // Counts what was created since the spies were set and hasn't been passed to a delete call.
  const alive = ([made, gone]: (typeof spies)[number]) => {
    const deleted = new Set<unknown>(gone.mock.calls.flat());
    return made.mock.results.filter(({ value }) => !deleted.has(value)).length;
  };
  const counts = () => [Node.count, Texture.count, ...spies.map(alive)];
  const visit = () => {
    const page = block(scenes.current, RED);
    const paint = new RenderTexture(8, 8);
    const stamp = block(page, GREEN).addComponent(Mask, { shape: "rect" }).node;
    paint.draw(stamp);
    showing(paint, block(page, RED).addComponent(Cached).node);
    loop.tick(1 / 60);
    page.parent = root;
    loop.tick(1 / 60);
    page.destroy();
    paint.destroy();
    loop.tick(1 / 60);
  };
  // The first visits may fill caches that outlive a page; only growth after them counts as a leak.
  for (let count = 0; count < 5; count++) visit();
  const before = counts();
  for (let count = 0; count < 200; count++) visit();
  expect(counts()).toEqual(before);
  expect(console.error).not.toHaveBeenCalled();
  for (const spy of spies.flat()) spy.mockRestore();
});
