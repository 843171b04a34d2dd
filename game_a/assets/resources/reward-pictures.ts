import type { Pictures } from "#art/recipe";
import { pointingPaw } from "../art/cat/limbs";
import { redBand } from "../art/paper";
import { phoneWithFeed, phoneWithHome, phoneWithNotice, phoneWithShop, phoneWithSidebar } from "../art/phone";
import { piece } from "../art/recipes";
import { rays } from "../art/signs";
import { openChest } from "../art/solids/open-chest";
import { renderSolid } from "../art/solids/solid";

/** These pictures have a separate atlas, which is loaded when the chest is opened. */
export const rewardPictures: Pictures = {
  "rewards/phone-feed": piece(() => phoneWithFeed()),
  "rewards/phone-sidebar": piece(() => phoneWithSidebar()),
  "rewards/phone-shop": piece(() => phoneWithShop()),
  "rewards/phone-home": piece(() => phoneWithHome()),
  "rewards/phone-notice": piece(() => phoneWithNotice()),
  "rewards/band": piece(() => redBand(220, 80)),
  "rewards/rays": { draw: () => rays(384), density: 1 },
  "rewards/paw": { draw: () => pointingPaw(), density: 200 / 108 },
  "rewards/chest": { draw: () => renderSolid(openChest, 600), density: 1.25, trim: true, baked: true },
};
