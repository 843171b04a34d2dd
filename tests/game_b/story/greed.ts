import { BUILDING_ID, ITEM_TYPE } from "../../../game_b/scripts/core/enums";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { type Errand, HAGGLED } from "./errands";
import { game, habits } from "./game";
import { gold } from "./money";
import { PAGE_OF } from "./ways";

const { jade, jadeSlicing, jadeSculpture } = BUILDING_ID;

/**
 * What a greedy player does before the story continues: buys all stones, and cuts and carves everything, until the
 * market is sold out and the tools are worn out.
 */
export function greedyErrand(): Errand | undefined {
  if (!habits.isGreedy || game.rules.isShowRefuge()) return;
  return carve() ?? cut() ?? buyStone();
}

function carve(): Errand | undefined {
  if (!isOpen(jadeSculpture) || isWornOut(DATA_NAME.sculptureNumData)) return;
  const models = held(ITEM_TYPE.jadeSlicing).flatMap((itemId) => game.core.config.getJadeSculptureConfig(itemId));
  const unlocked = game.core.data.get(DATA_NAME.jadeSculptureModelDataArr).filter(({ bUnlock }) => bUnlock);
  const model = models.find(
    ({ Id, Unlock, Cost }) => unlocked.some(({ modelId }) => modelId === Id) || (Unlock === 0 && gold() >= Cost),
  );
  return model && { page: PAGE_OF[jadeSculpture], itemId: model.AccId, isWork: true };
}

function cut(): Errand | undefined {
  if (!isOpen(jadeSlicing) || isWornOut(DATA_NAME.slicingNumData) || held(ITEM_TYPE.jade).length === 0) return;
  return { page: PAGE_OF[jadeSlicing], isWork: true };
}

function buyStone(): Errand | undefined {
  if (!isOpen(jade)) return;
  const stones = game.core.data.get(DATA_NAME.jadeDataArr).filter(({ jadeNum }) => jadeNum > 0);
  const items = stones.map(({ jadeId }) => game.core.config.getItem(game.core.config.getJadeConfig(jadeId)?.ItemId));
  const stone = items.find((item) => item && gold() >= item.Cost * HAGGLED);
  return stone && { page: PAGE_OF[jade], itemId: stone.ItemId, isWork: true };
}

const isOpen = (building: BUILDING_ID) => game.rules.isUnlockBuild(building, false);

const isWornOut = (tool: typeof DATA_NAME.slicingNumData) => game.core.data.get(tool)?.currNum === 0;

const held = (type: ITEM_TYPE): number[] =>
  game.core.data
    .get(DATA_NAME.bagData)
    .filter(({ itemId, itemNum }) => itemNum > 0 && game.core.config.getItem(itemId)?.Type === type)
    .map(({ itemId }) => itemId);
