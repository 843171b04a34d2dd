import type { Sprite } from "#engine/draw";
import { Core } from "../../core";
import { Dao } from "../../dao";
import { ITEM_TYPE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { loadBundleSpFr } from "../../util/pictures";

/** For seeds, the icon is that of the crop. */
export function loadBagItemSpFr(sprite: Sprite, itemId: number, done?: () => unknown): void {
  const item = Core.config.getItem(itemId);
  if (!item) return;
  const isSeed = item.Type === ITEM_TYPE.seed;
  const icon = isSeed ? Core.config.getItem(item.Crops)?.Icon : item.Icon;
  loadBundleSpFr(sprite, `publicRes/img/${isSeed ? "seedIcon" : "itemIcon"}/${icon}`, done);
}

/** The player has several portraits to choose from. */
export function loadNpcProfileSpFr(sprite: Sprite, npcId: number, done?: () => unknown): void {
  if (!npcId) return;
  const name = npcId === Dao.selfNpcId ? `${npcId}_${Core.data.get(DATA_NAME.currPortraitId)}` : npcId;
  loadBundleSpFr(sprite, `publicRes/img/profile/${name}`, done);
}
