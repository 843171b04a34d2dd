import { Core } from "../../../game_b/scripts/core/core";
import { BUILDING_ID, ITEM_TYPE } from "../../../game_b/scripts/core/enums";
import * as GameUtil from "../../../game_b/scripts/core/game-util";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { type Hands, heldItems } from "./hands";

const { jade, jadeSlicing, jadeSculpture } = BUILDING_ID;
const { slicingNumData, sculptureNumData } = DATA_NAME;

/** Buys all stones, and cuts and carves everything, until the stall is sold out and the tools are worn out. */
export function useUpJades(hands: Hands): void {
  if (GameUtil.isShowRefuge()) return;
  if (isOpen(jade)) while (hands.buyStone());
  for (const itemId of isOpen(jadeSlicing) ? held(ITEM_TYPE.jade) : [])
    if (GameUtil.getTries(slicingNumData).currNum > 0) hands.cut(itemId);
  for (const itemId of isOpen(jadeSculpture) ? held(ITEM_TYPE.jadeSlicing) : []) {
    const models = Core.config.getJadeSculptureConfig(itemId);
    const model = models.find(({ Unlock, Cost }) => Unlock === 0 && hands.gold >= Cost);
    if (model && GameUtil.getTries(sculptureNumData).currNum > 0) hands.carve(model);
  }
}

const isOpen = (building: BUILDING_ID) => GameUtil.isUnlockBuild(building, false);

const held = (type: ITEM_TYPE): number[] =>
  heldItems().flatMap(([itemId]) => (Core.config.getItem(itemId)?.Type === type ? [itemId] : []));
