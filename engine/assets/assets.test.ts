import { beforeEach, expect, it, vi } from "vitest";
import { loop } from "../time";
import { AssetKind, assets, LateEntry } from ".";

let released: string[] = [];
let broken = false;

const PIECE: AssetKind<string, string[]> = new AssetKind("piece", {
  needs: (addresses: string[]) => addresses.map((address) => ({ kind: PIECE, address })),
  async make(_, { path }) {
    if (broken) throw new Error("torn");
    return path;
  },
  release: (path) => released.push(path),
});

const contents = PIECE.at({ "res/手/a": [], "res/手/b": [], left: ["res/手/a"], right: ["res/手/a", "res/手/b"] });
const logged = vi.spyOn(console, "error").mockImplementation(() => {});

beforeEach(() => {
  assets.declare({ bundles: { main: async () => ({ default: [contents] }) }, made: null });
  released = [];
  broken = false;
  logged.mockClear();
});

it("resolves `load` asynchronously and in order, and returns from `get` synchronously", async () => {
  const heard: number[] = [];
  await Promise.all([1, 2, 3].map((turn) => assets.load(PIECE, "left").then(() => heard.push(turn))));
  assets.load(PIECE, "main://left").then(() => heard.push(4));
  expect([heard, assets.get(PIECE, "res/手/a"), assets.get(PIECE, "right")]).toEqual([[1, 2, 3], "res/手/a", null]);
});

it.each(["nothing", "elsewhere://left"])("logs one line for %s", async (address) => {
  expect(await assets.load(PIECE, address)).toBeNull();
  expect(logged.mock.calls).toEqual([[expect.stringContaining(address.split(":")[0])]]);
});

it("downloads a late entry's code with the first load, and again after a failure", async () => {
  const load = vi.fn(async () => ["res/手/a"]);
  load.mockRejectedValueOnce(new Error("offline"));
  const late = PIECE.at({ late: new LateEntry(load), "res/手/a": [] });
  assets.declare({ bundles: { main: async () => ({ default: [late] }) }, made: null });
  const bundle = (await assets.loadBundle("main"))!;
  expect(load).not.toHaveBeenCalled();
  expect([await bundle.load(PIECE, "late"), await bundle.load(PIECE, "late")]).toEqual([null, "late"]);
  expect([bundle.usersOf(PIECE, "res/手/a"), load.mock.calls.length]).toEqual([1, 2]);
});

it("tries a failed asset again", async () => {
  broken = true;
  expect(await assets.load(PIECE, "res/手/a")).toBeNull();
  broken = false;
  expect(await assets.load(PIECE, "res/手/a")).toBe("res/手/a");
});

it("repeats what is shown until it is loaded, but not what doesn't exist", async () => {
  broken = true;
  const isShown = vi.fn(() => true);
  const loading = assets.loadShown(PIECE, "res/手/a", isShown);
  await loop.step(4);
  broken = false;
  await loop.step(4);
  expect([await loading, isShown.mock.calls.length]).toEqual(["res/手/a", 2]);
  expect(await assets.loadShown(PIECE, "nothing", isShown)).toBeNull();
});

it("tries what an asset needs again at the next request for it", async () => {
  const torn = PIECE.at({ screen: ["card"], card: ["res/手/a"] });
  assets.declare({ bundles: { main: async () => ({ default: [contents, torn] }) }, made: null });
  const isOffline = vi.spyOn(PIECE.maker, "make").mockImplementation(async (_, { path }) => {
    if (path === "res/手/a") throw new Error("offline");
    return path;
  });
  const state = async () => [
    await assets.load(PIECE, "screen"),
    assets.isComplete(PIECE, "screen"),
    assets.get(PIECE, "res/手/a"),
  ];
  expect([await state(), await state()]).toEqual(Array(2).fill(["screen", false, null]));
  isOffline.mockRestore();
  expect(await Promise.all([state(), state()])).toEqual(Array(2).fill(["screen", true, "res/手/a"]));
  assets.getBundle("main")!.release(PIECE, "screen");
  expect(released).toEqual(["screen", "card", "res/手/a"]);
});

it("loads what was released although another asset needs it", async () => {
  const bundle = (await assets.loadBundle("main"))!;
  await bundle.load(PIECE, "left");
  bundle.release(PIECE, "res/手/a");
  expect(bundle.isComplete(PIECE, "left")).toBe(false);
  expect([await bundle.load(PIECE, "left"), bundle.get(PIECE, "res/手/a")]).toEqual(["left", "res/手/a"]);
});

it("keeps nothing of an asset that is released while it is being loaded", async () => {
  const bundle = (await assets.loadBundle("main"))!;
  const loading = bundle.load(PIECE, "left");
  bundle.release(PIECE, "left");
  expect([await loading, bundle.held]).toEqual([null, []]);
});

it("releases dependencies with their last user, unless they were loaded explicitly", async () => {
  const bundle = (await assets.loadBundle("main"))!;
  await Promise.all(["left", "right", "res/手/b"].map((path) => bundle.load(PIECE, path)));
  bundle.release(PIECE, "right");
  bundle.release(PIECE, "left");
  expect(released).toEqual(["right", "left", "res/手/a"]);
});

it("restores unloaded dependencies before it returns a new asset", async () => {
  let isAwake = false;
  const wake = async () => {
    await new Promise((done) => setTimeout(done));
    isAwake = true;
  };
  const sheet: AssetKind<string, string> = new AssetKind("sheet", { make: (text) => text, wake });
  const page = new AssetKind("page", { needs: () => [{ kind: sheet, address: "old" }], make: (text: string) => text });
  const contents = [sheet.at({ old: "old" }), page.at({ new: "new" })];
  assets.declare({ bundles: { main: async () => ({ default: contents }) }, made: null });
  await assets.load(sheet, "old");
  expect([isAwake, await assets.load(page, "new"), isAwake]).toEqual([false, "new", true]);
});

it("loads a folder in order, with progress", async () => {
  const progress = vi.fn();
  const loaded = await (await assets.loadBundle("main"))!.loadFolder(PIECE, "res/手", progress);
  expect([loaded, progress.mock.lastCall]).toEqual([
    ["res/手/a", "res/手/b"],
    [2, 2, "res/手/b"],
  ]);
});
