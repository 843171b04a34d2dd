import round from "@fontsource/fredoka/files/fredoka-latin-700-normal.woff2?url";
import { expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { box, text } from "#engine/layout";
import { driver } from "#tools/driver";
import { openGround } from "#tools/tile";
import { device } from "../device/device";
import { screen } from "../screen";
import { FONT, setDefaultFont } from "./font";
import { Label } from "./label";
import { lettering } from "./lettering";
import { loadLetters } from "./load-letters";

const style = { font: "Noto Serif SC", weight: 900, size: 60, outline: { color: "#f00", width: 0.2 } };

/** The pixels at the top of the screen, rendered now. */
async function picture(): Promise<Uint8Array> {
  await driver.step(1 / 60);
  const { gl } = screen;
  const bytes = new Uint8Array(gl.canvas.width * 60 * 4);
  gl.readPixels(0, gl.canvas.height - 60, gl.canvas.width, 60, gl.RGBA, gl.UNSIGNED_BYTE, bytes);
  return bytes;
}

const difference = (one: Uint8Array, other: Uint8Array) =>
  one.filter((byte, index) => Math.abs(byte - other[index]) > 8).length;

test("many different glyphs need only a few atlases, and labels survive the removal of their atlas", async () => {
  const { add } = await openGround();
  const page = await add(box("page", {}, [text("kept", "玉", style), text("restless", "", style, { y: 400 })]));
  const [kept, restless] = page.getComponentsInChildren(Label);
  const before = await picture();
  kept.text = "玉石 38";
  const written = await picture();
  expect(difference(before, written)).toBeGreaterThan(500);

  const counts: number[] = [];
  for (let size = 300; size < 340; size++) {
    kept.node.active = size < 320;
    Object.assign(restless, { text: "WM", style: { ...style, size: size / screen.density / 1.4 } });
    await picture();
    counts.push(lettering.sheetCount);
  }
  kept.node.active = true;
  expect(counts.some((count, index) => count < counts[index - 1])).toBe(true);
  expect(Math.max(...counts)).toBeLessThanOrEqual(6);
  expect(difference(written, await picture())).toBe(0);
});

test("an atlas that is replaced while the WebGL context is lost doesn't stay in memory", async () => {
  const { add } = await openGround();
  await add(text("kept", "玉", style));
  await picture();
  const { items } = device.renderer!.runners.prerender;
  const count = items.length;
  const loss = screen.gl.getExtension("WEBGL_lose_context")!;
  loss.loseContext();
  await new Promise((done) => screen.canvas.addEventListener("webglcontextlost", () => setTimeout(done)));
  lettering.startOver();
  loss.restoreContext();
  await new Promise<void>((done) => screen.once("restored", done));
  await picture();
  expect(items).toHaveLength(count);
});

test("a text without a font is measured and drawn again when a default font is set", async () => {
  const { add } = await openGround();
  const label = (await add(text("price", "1318 +25%", { font: "", size: 60 }))).getComponent(Label)!;
  const plain = await picture();
  const { width } = label.node;
  assets.declare({
    bundles: { fonts: async () => ({ default: [FONT.at({ round: { family: "Own", url: round } })] }) },
    made: null,
  });
  setDefaultFont((await assets.load(FONT, "fonts://round"))!.name);
  expect(difference(plain, await picture())).toBeGreaterThan(500);
  expect(Math.abs(label.node.width - width)).toBeGreaterThan(5);
  const isThere = () => [...document.fonts].some(({ family }) => family === "Own");
  expect(isThere()).toBe(true);
  assets.removeBundle("fonts");
  expect(isThere()).toBe(false);
});

test("only fonts that couldn't be loaded are requested again, and texts are measured with them", async () => {
  const { add } = await openGround();
  const label = (await add(text("price", "1318 +25%", { font: "Second", size: 60 }))).getComponent(Label)!;
  await picture();
  const { width } = label.node;
  assets.declare({ bundles: {}, made: "made/" });
  vi.spyOn(console, "error").mockImplementation(() => {});
  const font = await (await fetch(round)).arrayBuffer();
  const fonts = ["First", "Second"].map((family) => ({ family, weight: "400", file: family }));
  let isOffline = true;
  const answer = vi.spyOn(globalThis, "fetch").mockImplementation(async (url) => {
    if (isOffline && url === "made/letters/Second") throw new Error("offline");
    return url === "made/letters/letters.json" ? Response.json(fonts) : new Response(font);
  });
  await loadLetters();
  await driver.step(6);
  expect(label.node.width).toBe(width);
  isOffline = false;
  await driver.step(6);
  expect(Math.abs(label.node.width - width)).toBeGreaterThan(5);
  expect(answer.mock.calls.filter(([url]) => url === "made/letters/First")).toHaveLength(1);
  vi.restoreAllMocks();
});
