import { expect, type Game, type PlayOptions, playThrough } from "#tests/play";
import { KNOWN_ERRORS } from "./known-errors";
import { answer, askAbout, goTo, openShop, RECORD_KEY, rawStone, record, saved } from "./shop-steps";

const pose = { x: 375, y: 700, rot: 0, scale: 1 };
const teapot = { type: "teapot", price: 900, stoneWorld: pose, jadeWorld: pose };

/** Buys a stone and opens every page, to see whether the shop works. */
async function trade(game: Game): Promise<void> {
  await openShop(game);
  await askAbout(game, (await record(game)).buy[0].price);
  await answer(game, true);
  for (const page of ["sell", "edit"] as const) await goTo(game, page);
  await game.step(4);
}

const cases: [title: string, options: PlayOptions, line: string, stones: number][] = [
  ["a record that is cut off", { storage: { [RECORD_KEY]: '{"gold":90' } }, "存档已损坏", 1],
  ["a store that refuses writing", { ...saved({ stock: [rawStone("a")] }), store: "full" }, "Storage can't write", 2],
  [
    "stones that are none, and an unknown carving",
    saved({
      gold: "much",
      buy: [null, 7],
      stock: [
        rawStone("a", { skinned: true, sent: true, jades: [teapot] }),
        { seed: "b" },
        rawStone("c", { mask: "lost" }),
      ],
      sell: [{ ...teapot, stone: rawStone("d") }],
    } as object),
    "存档有误",
    3,
  ],
];

for (const [title, options, line, stones] of cases)
  playThrough(
    "game_a",
    `trades on with ${title}`,
    { ...options, expectedErrors: [...KNOWN_ERRORS, line] },
    async (game) => {
      await trade(game);
      await game.shot(title);
      expect((await game.find(`m_show_slot/stoneSlot[${stones - 1}]`))?.visible).toBe(true);
      expect((await record(game)).stock.map(({ sent }) => sent)).toEqual(Array(stones).fill(false));
      expect(game.errors.filter((error) => error.includes(line))).toHaveLength(1);
    },
  );
