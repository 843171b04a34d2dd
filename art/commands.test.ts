/*
 * Tests the commands as a user runs them, in temporary projects, and the search for font
 * characters directly. `project` writes the sources and returns helpers that edit them, run a
 * command, and read the catalog or a single pixel. The tests mostly run a command, change a
 * source, and run it again to see what is redone and what is kept.
 */
import { execFile } from "node:child_process";
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join, resolve } from "node:path";
import sharp from "sharp";
import { expect, onTestFinished, test } from "vitest";
import type { Catalog } from "#engine/assets";
import { charactersIn } from "./letters/characters";

const BUNDLE = "game_x/assets/main";
const MINUTES = 180_000;

/** Creates a project with one bundle, in which the real commands are run. */
function project(files: Record<string, string>) {
  // Each project gets a random folder and with it a cache of its own, since the cache path is
  // relative to the working directory.
  const root = mkdtempSync(join(tmpdir(), "art-"));
  onTestFinished(() => rmSync(root, { recursive: true }));
  const write = (name: string, text: string) => {
    mkdirSync(dirname(join(root, BUNDLE, name)), { recursive: true });
    writeFileSync(join(root, BUNDLE, name), text);
  };
  for (const [name, text] of Object.entries(files)) write(name, text);
  writeFileSync(join(root, "package.json"), '{ "type": "module" }');
  // Returns bytes; a template string around them decodes them as text.
  const made = (file: string) => readFileSync(join(root, ".made/game_x/main", file));
  const catalog = (): Required<Catalog> => JSON.parse(`${made("catalog.json")}`);
  const run = (command: "make" | "bake") =>
    new Promise<{ failed: boolean; said: string }>((done) => {
      // Resolved here, against the folder the tests run in, because the command itself runs in the
      // temporary project.
      const args = [resolve("node_modules/tsx/dist/cli.mjs"), resolve(`art/${command}.ts`)];
      // Never rejects: a command that fails is a result that tests look at. The output has
      // everything from stdout first, then stderr.
      execFile(process.execPath, args, { cwd: root }, (error, out, err) => done({ failed: !!error, said: out + err }));
    });
  const pixel = async (path: string, x: number, y: number) => {
    const { sheet, rect } = catalog().picture[path];
    // The rectangle starts with the picture's position on the sheet, so `x` and `y` count from the
    // picture's own corner.
    const area = { left: rect[0] + x, top: rect[1] + y, width: 1, height: 1 };
    return [...(await sharp(made(catalog().sheet[sheet].file)).ensureAlpha().extract(area).raw().toBuffer())];
  };
  return { root, write, run, made, catalog, pixel };
}

/**
 * `dot` depends on `level`, `square` doesn't, and nothing uses `unrelated`, so each can be changed
 * to see who is affected. Tests replace the first "200" in this text, so `level` has to stay above
 * the SVG namespace, which contains "2000".
 */
const PAINT = `
  const level = () => 200;
  export const unrelated = 1;
  export const dot = (alpha: number) => ({ width: 1, height: 1, data: new Uint8Array([level(), 2, 3, alpha]) });
  export const square = (fill: string) =>
    '<svg xmlns="http://www.w3.org/2000/svg" width="20" height="20"><path d="M5 5h10v10H5z" fill="' + fill + '"/></svg>';`;

test("draws all valid recipes, reports broken ones, and redraws only what a change affects", {
  timeout: MINUTES,
}, async () => {
  // `told` prints a line whenever a picture is really drawn, which lets the test count drawings in
  // the output. `fatal` ends its whole worker process instead of throwing.
  const { write, run, catalog, pixel } = project({
    "paint.ts": PAINT,
    "pictures.ts": `
      import { dot, square } from "./paint";
      const told = (fill: string) => () => (console.log("drawing", fill), square(fill));
      export default {
        "界面/红.png": { draw: told("#ff000080"), density: 2, trim: true, quality: 100 },
        "界面/蓝.png": { draw: told("#00f"), overhang: 5, slices: 2 },
        data: { draw: () => dot(0), exact: true },
        broken: { draw: () => "<svg" },
        fatal: { draw: () => process.exit(1) },
      };`,
  });
  // Two commands at once have to share the work: red and blue are drawn once each, which makes two
  // lines in both outputs together.
  const runs = await Promise.all([run("make"), run("make")]);
  expect(runs[0]).toEqual({ failed: true, said: expect.stringMatching(/main\/broken: /) });
  expect(runs[0].said).toMatch(/main\/fatal: /);
  expect((runs[0].said + runs[1].said).match(/drawing/g)).toHaveLength(2);
  const { "界面/红.png": red, "界面/蓝.png": blue, ...others } = catalog().picture;
  // At density 2 the picture measures 40 pixels and its square starts at 10. Trimming keeps one
  // pixel around it, hence 9.
  expect(red).toMatchObject({ sheet: blue.sheet, density: 2, trim: [9, 9, 40, 40] });
  // An overhang of 5 on each side leaves 10 of the 20 pixels, and the drawing starts at -5.
  expect(blue).toMatchObject({ trim: [-5, -5, 10, 10], slices: [2, 2, 2, 2] });
  expect(Object.keys(others)).toEqual(["data"]);
  // Pixel 0 is the margin left by trimming, so the square starts at 1. The alpha 80 in the colour
  // is hexadecimal for 128.
  expect(await pixel("界面/红.png", 1, 1)).toEqual([255, 0, 0, 128]);
  expect(await pixel("界面/蓝.png", 5, 5)).toEqual([0, 0, 255, 255]);
  // An exact picture keeps its colour even where it is fully transparent.
  expect(await pixel("data", 0, 0)).toEqual([200, 2, 3, 0]);

  write("paint.ts", PAINT.replace("200", "201"));
  // Only `data` reaches `level`, so the other two come from the cache.
  expect((await run("make")).said).not.toMatch(/drawing/);
  expect(await pixel("data", 0, 0)).toEqual([201, 2, 3, 0]);
});

test("a baked file is outdated only after a change that affects the result", { timeout: MINUTES }, async () => {
  const files = {
    "paint.ts": PAINT,
    "pictures.ts": `import { dot } from "./paint"; export default { "a/b": { draw: () => dot(9), exact: true, baked: true } };`,
    "page.ts": `import { dot } from "./paint"; export default () => dot(1);`,
    "files.ts": `const page = new URL("page.ts", import.meta.url);
    export default {
      shot: { kind: "shot", extension: "bin", baked: true, make: () => ({ bytes: Buffer.from(page.protocol) }) },
      ring: { kind: "mesh", extension: "bin", baked: true, make: () => ({ bytes: Buffer.from("ring"), entry: { n: 4 } }) },
    };`,
  };
  const { root, write, run, made, catalog, pixel } = project(files);
  expect(await run("make")).toEqual({ failed: true, said: expect.stringMatching(/a\/b: not baked/) });

  // Differs in a comment, in formatting and in a value that no recipe uses. None of this may
  // change a hash, and neither may the different folder.
  const elsewhere = project({
    ...files,
    "paint.ts": `// So.\n${PAINT.replace("= 1", "= 2").replace("200", "(\n200 /* lit */)")}`,
  });
  await Promise.all([run("bake"), elsewhere.run("bake")]);
  const baked = (from: string) => readdirSync(join(from, BUNDLE, "baked"));
  // The names contain the hashes, so equal names mean equal fingerprints.
  expect(baked(elsewhere.root)).toEqual(baked(root));
  expect((await run("make")).failed).toBe(false);
  const ring = catalog().mesh!.ring as { file: string; n: number };
  expect([`${made(ring.file)}`, ring.n]).toEqual(["ring", 4]);

  write("paint.ts", PAINT.replace("200", "201"));
  const { failed, said } = await run("make");
  // `shot` refers to `page.ts` only by URL, yet counts as changed because a URL stands for the
  // code behind it. `ring` uses nothing from `paint.ts`. The pattern takes the last word of a
  // title, so `a/b` appears as "b".
  expect([failed, said.match(/\w+(?=: its recipe has changed)/g)?.sort()]).toEqual([true, ["b", "shot"]]);
  // Still the old level: the outdated file is used although the command fails.
  expect(await pixel("a/b", 0, 0)).toEqual([200, 2, 3, 9]);
  await run("bake");
  expect((await run("make")).failed).toBe(false);
  expect(await pixel("a/b", 0, 0)).toEqual([201, 2, 3, 9]);
  // One file for each of the three recipes, plus the `.json` with the entry of `ring`. The
  // outdated versions are gone.
  expect(baked(root)).toHaveLength(4);
});

test("fonts contain the characters in code, but not those in comments and tests", async () => {
  const { root } = project({
    "a.ts": 'export const a = [`玉//石`, "\\u5200"]; // 注\n/* 释 */',
    "a.test.ts": 'export const a = "测";',
    "table.json": '["表"]',
  });
  expect((await charactersIn([root])).replace(/[ -~]/g, "")).toBe("刀玉石表");
});
