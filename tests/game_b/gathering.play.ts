import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const [PEN, NOTEBOOK] = [51029, 51030];

/** What the player would have after a restart at this moment, which pays what is owed. */
async function held(game: Game) {
  const { bagData, owedRewardArr = [], coinData } = JSON.parse((await game.storage()).pebko_localData);
  const owed = owedRewardArr.flatMap(({ itemDataArr }: { itemDataArr: unknown[] }) => itemDataArr);
  const things = [...bagData, ...owed].flatMap(({ itemId, itemNum }) => Array<number>(itemNum).fill(itemId));
  return { gold: coinData.goldNum as number, things };
}

async function take(game: Game): Promise<void> {
  await game.until("GetItemPage");
  await game.step(0.6);
  await game.tap("GetItemPage/getAwardBtn");
  await game.until(async () => !(await game.find("GetItemPage")));
}

playThrough(
  "game_b",
  "the quarry's tutorial: two picks, the hero's idea, and the notebook for nothing",
  async (game) => {
    await openPage(game, "quarry/page/QuarryPage", { save: "10008" });
    await game.until("GuidePage");
    await game.step(0.5);
    await game.shot("spotlight");
    const before = await held(game);
    for (const pick of [1, 2]) {
      await game.tap("QuarryPage/openOneBtn");
      await game.tap("QuarryPage/openOneBtn");
      await game.step(1.5);
      await game.shot(`pick ${pick}`);
      await take(game);
      expect((await held(game)).things).toHaveLength(before.things.length + pick);
    }
    expect((await held(game)).things).toContain(PEN);
    await game.until("PlotDialoguePage");
    await game.step(1);
    await game.shot("the hero's idea");
    await game.tap({ x: 195, y: 420 });
    await game.step(0.5);
    await game.tap({ x: 195, y: 420 });
    await game.until("GuidePage");
    await game.step(0.5);
    await game.shot("free");
    await game.tap("QuarryPage/openFiveBtn");
    await game.step(1.3);
    await game.shot("five finds");
    await game.until("GetItemPage");
    await game.step(1);
    await game.shot("the notebook");
    await take(game);
    const { gold, things } = await held(game);
    expect(gold).toBe(before.gold);
    expect(things).toContain(NOTEBOOK);
    expect(things).toHaveLength(before.things.length + 7);
  },
);
