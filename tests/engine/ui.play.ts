import { expect, type Game, playThrough } from "#tests/play";

const TILE = "engine/ui/ui.tile.ts";

async function middleOf(game: Game, path: string) {
  const { x, y, width, height } = (await game.find(path))!;
  return { x: x + width / 2, y: y + height / 2 };
}

playThrough(TILE, "controls, a written word and two windows", async (game) => {
  await game.shot("controls");
  const grip = await middleOf(game, "volume/grip");
  await game.drag([grip, { x: grip.x + 400, y: grip.y + 90 }], 0.3);
  expect((await game.find("progress/title"))?.text).toBe("100%");
  await game.tap("steps");
  await game.tap("opener");
  await game.tap("sign");
  await game.page.keyboard.type("玉 满堂");
  await game.shot("writing");
  await game.page.keyboard.press("Enter");
  await game.tap("tell");
  await game.step(0.4);
  expect(await game.says("玉 满堂开张啦")).toBe(true);

  const ask = await middleOf(game, "ask");
  await game.drag([ask, ask], 0.1, { lift: false });
  await game.shot("pressed");
  await game.drag([ask, ask], 0.05, { press: false });
  await game.step(0.4);
  await game.tap("offer3800/more");
  await game.step(0.4);
  await game.shot("two windows");
  await game.tap("waresTab");
  await game.step(0.4);
  expect(await game.find("offer4300")).toBeNull();
  expect((await game.find("offer3800"))?.visible).toBe(true);
  expect((await game.find("Home/wares"))?.visible).toBe(false);
});

playThrough(TILE, "a thrown list, loaders and motion", async (game) => {
  await game.tap("waresTab");
  await game.step(0.3);
  await game.drag(
    [
      { x: 200, y: 560 },
      { x: 200, y: 360 },
    ],
    0.15,
  );
  const thrown = await middleOf(game, "wares/row[0]");
  await game.step(2);
  expect((await middleOf(game, "wares/row[0]")).y).toBeLessThan(thrown.y - 200);
  expect(await game.says(/选了/)).toBe(false);
  await game.tap({ x: 200, y: 200 });
  await game.step(0.4);
  expect(await game.says(/选了/)).toBe(true);
  await game.shot("list");

  await game.tap("fillsTab");
  await game.step(2);
  await game.shot("fills");
  await game.tap("motionTab");
  await game.drag([await middleOf(game, "gem"), { x: 90, y: 520 }], 0.2);
  await game.tap("throw");
  await game.step(0.3);
  await game.shot("motion");
  await game.resize("375x667");
  await game.tap("controlsTab");
  await game.step(0.3);
  await game.shot("short");
});
