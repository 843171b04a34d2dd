import { Core, DATA_NAME, Dao } from "../scripts/core";
import { fastForward } from "./fast-forward";

const OPENING_PLOTS = [1, 2, 3, 4];

/** After the opening story, with a task open, this much gold, and so many of each thing in the bag. */
function at(taskId: number, gold: number, itemNum = 0): void {
  // Before the story, or they would count for its tasks.
  if (itemNum > 0) fillBag(itemNum);
  Core.data.set(DATA_NAME.plotIdArr, { value: [...OPENING_PLOTS] });
  Core.data.set(DATA_NAME.bFirstEnterGame, { value: false });
  fastForward(taskId);
  Core.data.set(DATA_NAME.coinData, { value: { goldNum: gold } });
  Core.coin.init();
}

function fillBag(itemNum: number): void {
  for (const { ItemId } of Core.config.get("Item")) {
    if (ItemId !== Dao.goldId) Core.data.addItem(ItemId, { itemNum, bHint: false });
  }
}

/** What `&save=NAME` starts from. Each is given the record of a new game, and changes it by the game's own means. */
export const SAVES = {
  /** Before the opening story. */
  new: () => {},
  /** The first task. */
  start: () => at(10001, 2000),
  /** The rich district has just opened. */
  middle: () => at(10086, 860_000, 3),
  /** The last task, with a bag that holds everything. */
  end: () => at(10177, 38_640_000, 20),
};

export type SaveName = keyof typeof SAVES;
