import { BUILDING_ID, Core, DATA_NAME, Dao, GAME_ID, GameUtil, ITEM_ID } from "../scripts/core";
import { fastForward, fastForwardToScene } from "./fast-forward";
import { oneOfEachLine } from "./phone";

const OPENING_PLOTS = [1, 2, 3, 4];
const MOTHERS_RING = 9001;

/** A game after the opening story, with this task open, this much gold, and `itemNum` of each item in the bag. */
function at(taskId: number, gold: number, itemNum = 0, forward = fastForward): void {
  // Added before the story, since the items would otherwise count for its tasks.
  if (itemNum > 0) fillBag(itemNum);
  Core.data.set(DATA_NAME.plotIdArr, { value: [...OPENING_PLOTS] });
  Core.data.set(DATA_NAME.bFirstEnterGame, { value: false });
  forward(taskId);
  Core.data.set(DATA_NAME.coinData, { value: { goldNum: gold } });
  Core.coin.init();
}

function fillBag(itemNum: number): void {
  for (const { ItemId } of Core.config.get("Item")) {
    if (ItemId !== Dao.goldId) Core.data.addItem(ItemId, { itemNum, bHint: false });
  }
}

/** The values of `&save=NAME`. Each function changes the record of a new game through the game's own rules. */
const SAVES = {
  /** Before the opening story. */
  new: () => {},
  /** The first task. */
  start: () => at(10001, 2000),
  /** The bag contains three boards, with which the home can be repaired. */
  boards: () => {
    at(10002, 2000);
    Core.data.addItem(ITEM_ID.board, { itemNum: 3, bHint: false });
  },
  /** The bag contains the mother's ring, which can be sold at the stall. */
  ring: () => {
    at(10005, 2000);
    Core.data.addItem(MOTHERS_RING, { bHint: false });
  },
  /** The task is to buy a better home, and there is just enough gold for it. */
  estates: () => at(10013, 180_000),
  /** The task is to give alms to one or two beggars. */
  alms: () => at(10022, 20_000),
  twoBeggars: () => at(10055, 20_000),
  /** The merchant has come for the first time, and the bag contains everything that he wants. */
  merchant: () => {
    at(10013, 2000, 1);
    GameUtil.unlockRandomIndent(GAME_ID.unlockRandomIndent);
  },
  /** The farm can be bought. */
  contract: () => at(10054, 512_000),
  /** All plots of the farm are bought, and planted with all crops in all stages. */
  farm: () => {
    at(10086, 860_000);
    const seeds = Core.config.get("Item").filter(({ Crops }) => Crops);
    Core.data.get(DATA_NAME.farmDataArr).push(
      ...Array.from({ length: 9 }, (_, index) => ({
        posId: index + 1,
        bUnlock: true,
        seedId: seeds[index * 6].ItemId,
        cropStage: (index % 4) + 1,
      })),
    );
  },
  /** The rich district has just become available. */
  middle: () => at(10086, 860_000, 3),
  /** The task needs a cut jade. The bag is empty, and there is enough gold for a stone. */
  jade: () => at(10117, 900_000),
  /** The last task, with every item in the bag, and enough gold for the jade market. */
  end: () => {
    at(10177, 38_640_000, 20);
    Core.data.get(DATA_NAME.buildingEarningTimeArr)[BUILDING_ID.jade] = 360;
  },
  /** The phone has one contact, whose chat contains every kind of line. */
  phone: () => {
    at(10177, 38_640_000);
    oneOfEachLine();
  },
  /** A chat is waiting on the phone. */
  calls: () => {
    at(10005, 2000);
    GameUtil.submitTask({ bFinish: true });
  },
};

const SCENE = "scene-";

/**
 * A number is a task's id: the game starts when it is open, with little gold and an empty bag. "scene-10004" starts when
 * that dialogue is the next.
 */
export type SaveName = keyof typeof SAVES | `${number}` | `${typeof SCENE}${number}`;

/** Changes the record of a new game. */
export function prepareSave(name: SaveName): void {
  if (name in SAVES) SAVES[name as keyof typeof SAVES]();
  else if (Number(name)) at(Number(name), 2000);
  else if (name.startsWith(SCENE)) at(Number(name.slice(SCENE.length)), 2000, 0, fastForwardToScene);
  else throw new Error(`There is no save "${name}", only ${Object.keys(SAVES).join(", ")}`);
}
