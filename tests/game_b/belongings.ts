import type { Game } from "#tests/play";

/** What the player would have after a restart at this moment, which pays what is owed. */
export async function held(game: Game) {
  const { bagData, owedRewardArr = [], coinData } = JSON.parse((await game.storage()).pebko_localData);
  const owed = owedRewardArr.flatMap(({ itemDataArr }: { itemDataArr: unknown[] }) => itemDataArr);
  const things = [...bagData, ...owed].flatMap(({ itemId, itemNum }) => Array<number>(itemNum).fill(itemId));
  return { gold: coinData.goldNum as number, things };
}

/** Puts into the bag what the reward dialog shows. */
export async function take(game: Game): Promise<void> {
  await game.until("GetItemPage");
  await game.step(0.6);
  await game.tap("GetItemPage/getAwardBtn");
  await game.until(async () => !(await game.find("GetItemPage")));
}
