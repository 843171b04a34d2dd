import { BUILDING_ID, Core, DATA_NAME, Dao, GAME_ID, GameUtil, ITEM_ID } from "../scripts/core";
import { fastForward, fastForwardToScene } from "./fast-forward";
import { oneOfEachLine } from "./phone";

const OPENING_PLOTS = [1, 2, 3, 4];
const MOTHERS_RING = 9001;

/** After the opening story, with a task open, this much gold, and so many of each thing in the bag. */
function at(taskId: number, gold: number, itemNum = 0, forward = fastForward): void {
  // Before the story, or they would count for its tasks.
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

/** What `&save=NAME` starts from. Each changes the record of a new game by the game's own means. */
const SAVES = {
  /** Before the opening story. */
  new: () => {},
  /** The first task. */
  start: () => at(10001, 2000),
  /** Three boards are in the bag, to mend the home with. */
  boards: () => {
    at(10002, 2000);
    Core.data.addItem(ITEM_ID.board, { itemNum: 3, bHint: false });
  },
  /** The mother's ring is in the bag, to be sold at the stall. */
  ring: () => {
    at(10005, 2000);
    Core.data.addItem(MOTHERS_RING, { bHint: false });
  },
  /** The story asks for a better home, and there is just the gold for it. */
  estates: () => at(10013, 180_000),
  /** The story sends the player to a beggar, or to two of them. */
  alms: () => at(10022, 20_000),
  twoBeggars: () => at(10055, 20_000),
  /** The merchant has come for the first time, and all that he wants is in the bag. */
  merchant: () => {
    at(10013, 2000, 1);
    GameUtil.unlockRandomIndent(GAME_ID.unlockRandomIndent);
  },
  /** The farm is for sale. */
  contract: () => at(10054, 512_000),
  /** All plots of the farm are bought, and planted with all that grows, in all stages. */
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
  /** The rich district has just opened. */
  middle: () => at(10086, 860_000, 3),
  /** The story asks for a jade that has been cut, the bag is empty, and there is gold for a stone. */
  jade: () => at(10117, 900_000),
  /** The last task, with a bag that holds everything, and gold to take at the jade market. */
  end: () => {
    at(10177, 38_640_000, 20);
    Core.data.get(DATA_NAME.buildingEarningTimeArr)[BUILDING_ID.jade] = 360;
  },
  /** The phone has one contact, whose thread holds every kind of line. */
  phone: () => {
    at(10177, 38_640_000);
    oneOfEachLine();
  },
  /** A chat waits on the phone. */
  calls: () => {
    at(10005, 2000);
    GameUtil.submitTask({ bFinish: true });
  },
};

const SCENE = "scene-";

/**
 * The number of a task stands for a save in which that is open, with little gold and an empty bag; "scene-10004" for one
 * in which that dialogue waits.
 */
export type SaveName = keyof typeof SAVES | `${number}` | `${typeof SCENE}${number}`;

/** Changes the record of a new game. */
export function prepareSave(name: SaveName): void {
  if (name in SAVES) SAVES[name as keyof typeof SAVES]();
  else if (Number(name)) at(Number(name), 2000);
  else if (name.startsWith(SCENE)) at(Number(name.slice(SCENE.length)), 2000, 0, fastForwardToScene);
  else throw new Error(`There is no save "${name}", only ${Object.keys(SAVES).join(", ")}`);
}
