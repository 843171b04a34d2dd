import type { Game } from "#tests/play";

/** What the player would have after a restart at this moment, which pays all owed rewards. */
export async function held(game: Game) {
  const { bagData, owedRewardArr = [], coinData } = JSON.parse((await game.storage()).pebko_localData);
  const owed = owedRewardArr.flatMap(({ itemDataArr }: { itemDataArr: unknown[] }) => itemDataArr);
  const things = [...bagData, ...owed].flatMap(({ itemId, itemNum }) => Array<number>(itemNum).fill(itemId));
  return { gold: coinData.goldNum as number, things };
}

/** Takes the items of the reward dialog. */
export async function take(game: Game): Promise<void> {
  await game.until("GetItemPage");
  await game.step(0.6);
  await game.tap("GetItemPage/getAwardBtn");
  await game.until(async () => !(await game.find("GetItemPage")));
}
