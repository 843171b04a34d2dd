import { expect, type Game, type PlayOptions, playThrough } from "#tests/play";

const TILE = "tools/driver/playground.tile.ts";

const read = async (game: Game, path: string) => (await game.find(path))?.text;

playThrough(TILE, "finds, taps and drags in page pixels", { size: "375x667" }, async (game) => {
  await game.step(1);
  const place = { x: 62.5, y: 250, width: 250, height: 100 };
  const found = await game.find("Home/m_tap_btn");
  expect(found).toMatchObject({ visible: true, text: "Tap", enabled: true });
  for (const [key, pixels] of Object.entries(place)) expect(found).toHaveProperty(key, expect.closeTo(pixels));
  expect(await game.find("row/Home")).toBeNull();
  expect(await game.says(/Hidden|Outside/)).toBe(false);
  await expect(game.tap("outside")).rejects.toThrow('"outside" is not visible');

  await game.tap("tap_btn");
  expect(await read(game, "taps")).toBe("1");
  const stroke = [100, 150, 300].map((x) => ({ x, y: 450 }));
  await game.drag(stroke, 0.5);
  expect(await read(game, "finger")).toBe("30 moves, to 600");
  await game.shot("played");
});

playThrough(TILE, "repeats exactly, and keeps the store over a reload", { storage: { taps: "4" } }, async (game) => {
  await game.page.waitForTimeout(200);
  await game.step(61);
  const luck = await read(game, "luck");
  expect([await read(game, "ticks"), await read(game, "date")]).toEqual([
    "3660",
    expect.stringContaining("01-02 09:01"),
  ]);
  await game.tap("tap_btn");

  await game.reload(3600);
  await game.step(1);
  expect([await read(game, "luck"), await read(game, "taps")]).toEqual([luck, "5"]);
  expect(await read(game, "date")).toContain("2026-01-02 10:01");
});

for (const store of ["full", "refused"] as const)
  playThrough(TILE, `a ${store} store`, { store, expectedErrors: ["Storage can't"] }, async (game) => {
    await game.tap("tap_btn");
    expect(await read(game, "taps")).toBe("not stored");
  });

playThrough(TILE, "notices errors, leaks and costly frames", { blocked: [".webp"] }, async (game) => {
  // Pictures on the screen are requested again.
  expect(new Set(game.faults.splice(0))).toEqual(new Set([expect.stringContaining("Can't load sheet")]));

  await game.step(1);
  const before = await game.counts();
  await game.press("Leave a node behind");
  const after = await game.counts();
  expect(after.nodes).toBe(before.nodes + 1);
  expect(after.listeners).toBeGreaterThan(before.listeners);

  await game.page.evaluate(() => {
    const gl = document.querySelector("canvas")!.getContext("webgl2")!;
    gl.bindRenderbuffer(gl.RENDERBUFFER, gl.createRenderbuffer());
    gl.renderbufferStorage(gl.RENDERBUFFER, gl.RGBA8, 8192, 4096);
  });
  await game.shot("too much memory");
  expect(game.faults.splice(0)).toEqual([expect.stringContaining("megabytes, where 100 are the budget")]);
});

playThrough(`${TILE}#widgets`, "scrolls to a cell, pinches and writes", async (game) => {
  await game.step(0.1);
  expect(await game.find("row20Btn")).toMatchObject({ visible: false, reachable: false, enabled: true });
  expect(await game.find("row1Btn")).toMatchObject({ reachable: true, enabled: false });
  await game.tap("list/row20Btn");
  expect(await read(game, "said")).toBe("$row20Btn");
  await game.tap("row0Btn");
  expect(await read(game, "said")).toBe("$row0Btn");
  await game.pinch("map", 50, 200);
  expect(await read(game, "said")).toBe("385 apart");
  await game.write("nameEdit", "Something long");
  expect(await read(game, "EditBox")).toBe("Someth");
});

const BYTEDANCE: PlayOptions["host"] = { global: "tt", answers: { login: { code: "7" } } };

playThrough(`${TILE}#widgets`, "runs on a scripted host", { host: BYTEDANCE }, async (game) => {
  await game.step(0.1);
  expect(await read(game, "said")).toBe("BYTEDANCE_MINI_GAME 7");
  expect(await game.hostCalls()).toEqual([["login", {}]]);
});
