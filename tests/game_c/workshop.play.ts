import { expect, type Game, playThrough, shows } from "#tests/play";
import { CutFace, GameStep, NOT_CUT } from "../../game_c/game/names";
import { GoodsTable } from "../../game_c/game/tables/goods-table";
import { coins, saved, start } from "./menu";
import {
  batch,
  carve,
  dragMask,
  dragSaw,
  fromMiddle,
  holdBigSaw,
  makeWork,
  pick,
  polish,
  rub,
  stateOf,
  untilStep,
  use,
} from "./workshop";

/** All nine carvings are unlocked, and there are nine stones at a time. */
const master = saved({ coin: 90_000, level: 8, works: [4, 4, 4, 4, 4, 4, 4, 4, 4] });

async function buy(game: Game, work?: number) {
  await start(game);
  await game.tap(work ? `goodsItem${work}` : "BtnStart");
  return batch(game);
}

/** Starts to count calls of a WebGL function. Returns a function that returns their number. */
async function overhear(game: Game, name: "texSubImage2D" | "linkProgram") {
  const heard = await game.page.evaluateHandle((name) => {
    const calls: number[][] = [];
    const original = WebGL2RenderingContext.prototype[name];
    WebGL2RenderingContext.prototype[name] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
      calls.push(args.filter((each) => typeof each === "number"));
      Reflect.apply(original, this, args);
    };
    return calls;
  }, name);
  return () => heard.jsonValue();
}

playThrough(
  "game_c",
  "from the shelf to the finished work, with a peek at both ends",
  { storage: master },
  async (game) => {
    const stones = await buy(game, 4);
    const index = stones.findIndex(({ lv, cutRight }) => lv >= 3 && cutRight !== CutFace.yes);
    const { lv, cutLeft, cutRight } = stones[index];
    await game.shot("pick");
    const compiled = await overhear(game, "linkProgram");

    await pick(game, index);
    await game.until("guideCutRight/saw/finger/hand");
    await dragSaw(game, 260, false);
    await game.shot("small saw");
    await game.drag([fromMiddle(game, 120, 60), fromMiddle(game, 120, -60)], 0.1, { press: false });
    await game.step(1.3);
    await game.shot("right end");
    expect(await stateOf(game)).toMatchObject({ selectStoneCutRight: cutRight, selectStoneCutLeft: NOT_CUT, juHp: 7 });

    await use(game, "Panel2/BtnNo");
    await game.step(0.4);
    await game.shot("back on the shelf");
    await pick(game, (index + 1) % stones.length);
    expect([await shows(game, "guideCutRight"), await shows(game, "guideCutRight/saw/finger/hand")]).toEqual([
      true,
      false,
    ]);
    await use(game, "Panel2/BtnNo");
    await game.step(0.4);
    await pick(game, index);
    expect(await stateOf(game)).toMatchObject({
      gameStep: GameStep.selectCutWait,
      selectStoneCutRight: cutRight,
      juHp: 7,
    });
    await use(game, "Panel2/BtnNext");
    await dragSaw(game);
    await game.step(1.3);
    await game.shot("left end");
    expect(await stateOf(game)).toMatchObject({ selectStoneCutLeft: cutLeft, juHp: 4 });

    await use(game, "Panel2/BtnYes");
    await holdBigSaw(game, 0.1);
    await game.step(0.5);
    expect((await stateOf(game)).gameStep).toBe(GameStep.cut);
    await holdBigSaw(game, 0.12, false);
    await game.shot("big saw");
    await game.drag([fromMiddle(game, 0, 330)], 0.2, { press: false });
    await game.step(3.6);
    await game.shot("open");

    await use(game, "Panel4/BtnNext");
    await dragMask(game, 170, -130, false);
    await game.shot("red");
    await game.drag([fromMiddle(game, 170, -130)], 0.05, { press: false });
    expect((await stateOf(game)).putRes).toBe(false);
    await dragMask(game);
    await game.shot("white");
    expect((await stateOf(game)).putRes).toBe(true);
    await use(game, "Panel5/BtnNext");
    await game.step(0.3);
    await game.shot("carving");
    await untilStep(game, GameStep.polish);
    await game.step(1.5);

    const uploads = await overhear(game, "texSubImage2D");
    await rub(game, 0.6, false);
    await game.shot("polish");
    expect(await uploads(), "textures that strokes upload").toEqual([]);
    await game.drag([fromMiddle(game, 0, 0)], 0.05, { press: false });
    await polish(game);
    await game.step(2);
    await game.shot("result");
    expect(await compiled(), "programs that were compiled in the midst of play").toEqual([]);
    expect(await stateOf(game)).toMatchObject({ selectGoodsMesh: "hulu", selectStoneLv: lv });
  },
);

playThrough("game_c", "makes all nine works, in every grade", { storage: master }, async (game) => {
  const unseen = new Set([1, 2, 3, 4, 5]);
  for (const { id, mesh } of Object.values(GoodsTable)) {
    const stones = await buy(game, id);
    const wanted = [...unseen].find((grade) => stones.some(({ lv }) => lv === grade));
    const index = stones.findIndex(({ lv }) => (wanted ? lv === wanted : lv > 0));
    await pick(game, index);
    await use(game, "Panel2/BtnYes");
    await holdBigSaw(game);
    await game.step(2.2);
    if (unseen.delete(stones[index].lv)) await game.shot(`grade ${stones[index].lv}`);
    await carve(game);
    await polish(game);
    await game.step(1.5);
    await game.shot(mesh);
    expect((await stateOf(game)).selectGoodsMesh).toBe(mesh);
    await use(game, "Panel8/BtnGet");
  }
  expect([...unseen]).toEqual([]);
});

playThrough(
  "game_c",
  "a stone with no jade is sold for ten coins",
  { storage: saved({ coin: 2000, level: 8 }) },
  async (game) => {
    const stones = await buy(game);
    await pick(
      game,
      stones.findIndex(({ lv }) => lv === 0),
    );
    await use(game, "Panel2/BtnYes");
    await holdBigSaw(game);
    await game.step(2);
    await game.shot("no jade");
    await use(game, "Panel4/BtnSell");
    await start(game);
    expect(await coins(game)).toBe(10);
  },
);

playThrough("game_c", "visit after visit leaks nothing", { storage: saved({ coin: 90_000 }) }, async (game) => {
  const visit = async () => {
    await start(game);
    // This level always has the same two stones.
    await game.page.evaluate("Fw.state.level = 1");
    await buy(game, 1);
    await game.step(3);
    const counts = await game.counts();
    await pick(game, 0);
    await dragSaw(game);
    await use(game, "Panel2/BtnYes");
    await holdBigSaw(game);
    await carve(game);
    await polish(game);
    await use(game, "Panel8/BtnGet");
    return counts;
  };
  await visit();
  const [second, , , fifth] = [await visit(), await visit(), await visit(), await visit()];
  // Temporary objects may cause small differences. A leak would grow with each of the three visits.
  for (const key of ["nodes", "listeners", "textures"] as const) expect(fifth[key] - second[key], key).toBeLessThan(3);
});

const LOST = [
  { file: "shapes-shouzhuo", work: "standIn" },
  { file: "jiemian", work: "shouzhuo" },
];

for (const { file, work } of LOST)
  playThrough(
    "game_c",
    `goes on without "${file}"`,
    { storage: saved(), blocked: [file], expectedErrors: [/Can't load/] },
    async (game) => {
      await buy(game);
      await makeWork(game, 0);
      expect((await stateOf(game)).selectGoodsMesh).toBe(work);
      expect(new Set(game.errors).size).toBe(1);
    },
  );
