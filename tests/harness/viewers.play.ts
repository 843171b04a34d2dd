import { expect, playThrough } from "#tests/play";

const VIEWERS = "tools/gallery/viewers.tile.ts";

for (const [viewer, words] of Object.entries({ scene: "A scene", prefab: "A prefab", view: "A stage scene" }))
  playThrough(
    `${VIEWERS}#${viewer}`,
    `the gallery shows a ${viewer}`,
    { query: "address=harness://sample" },
    async (game) => {
      await game.step(0.1);
      expect(await game.says(words)).toBe(true);
      await game.shot(viewer);
    },
  );

const card = { query: "address=harness://ui/Sample&item=Card" };

playThrough(`${VIEWERS}#component`, "the gallery turns pages and plays transitions", card, async (game) => {
  await game.step(0.1);
  expect(await game.says("Sold")).toBe(false);
  await game.press("state: sold");
  expect(await game.says("Sold")).toBe(true);
  const { width } = (await game.find("plate"))!;
  await game.shot("component");
  await game.press("play: pop");
  expect((await game.find("plate"))!.width).toBeCloseTo(width / 2);
});
