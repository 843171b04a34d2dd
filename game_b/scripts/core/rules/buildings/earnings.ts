import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { isUnlockBuild } from "./unlocking";

const EARNING = [
  BUILDING_ID.farm,
  BUILDING_ID.fishery,
  BUILDING_ID.jade,
  BUILDING_ID.jadeSlicing,
  BUILDING_ID.jadeSculpture,
  BUILDING_ID.auction,
];

/** Factors by the number of secretaries. */
const FACTORS = [1, 2, 4, 8];

export function isUnlockSecretary(buildingId: BUILDING_ID, secretaryId: number): boolean {
  return Core.data.getSecretary(buildingId).secretaryIdArr.includes(secretaryId);
}

/** `index` is the number of secretaries. */
export function getSecretaryEarningCoef(buildingId: BUILDING_ID): { coef: number; index: number } {
  const index = Core.data.getSecretary(buildingId).secretaryIdArr.length;
  return { coef: FACTORS[index] ?? FACTORS[FACTORS.length - 1], index };
}

/** In gold per second. */
export function getBuildingEarning(buildingId: BUILDING_ID): number {
  return yieldOf(buildingId) * getSecretaryEarningCoef(buildingId).coef;
}

export function isShowBuildEarningItem(buildingId: BUILDING_ID): boolean {
  return yieldOf(buildingId) > 0 && isUnlockBuild(buildingId, false);
}

/** Call it every second while a district is open. */
export function refreshBuildEarningTime(): void {
  const seconds = Core.data.get(DATA_NAME.buildingEarningTimeArr);
  const open = EARNING.filter(isShowBuildEarningItem);
  for (const buildingId of open) {
    seconds[buildingId] = (Number(seconds[buildingId]) || 0) + 1;
    Core.data.save();
  }
}

function yieldOf(buildingId: BUILDING_ID): number {
  return Core.config.getBuildingConfig(buildingId)?.Yield ?? 0;
}
