import type { Point } from "#engine/math";
import { AREA_TYPE, BUILDING_HINT_TYPE, BUILDING_ID, Core, GAME_ID, GameUtil, TASK_TYPE } from "../../../core";

export interface ButtonHint {
  button: "begBtn" | "houseBtn" | "goOutBtn" | "housePropertyBtn" | "richAreaBtn" | "slumBtn";
  /** Relative to the button. */
  pos: Point;
  wiggles: boolean;
}

const { richArea, pub, jade, jadeSlicing, jadeSculpture, auction } = BUILDING_ID;
const { slum, mountain, wish, hunt, farm, quarry, shop, stall, fishery, downstairs } = BUILDING_ID;

const IN_RICH_AREA: readonly BUILDING_ID[] = [richArea, pub, jade, jadeSlicing, jadeSculpture, auction];
const IN_SLUM: readonly BUILDING_ID[] = [slum, mountain, wish, hunt, farm, quarry, shop, stall, fishery, downstairs];

const onKey = (button: ButtonHint["button"], wiggles = true): ButtonHint => ({ button, pos: { x: 7, y: 35 }, wiggles });
const onBoard = (button: ButtonHint["button"]): ButtonHint => ({ button, pos: { x: 69, y: -27 }, wiggles: false });

/**
 * Finds the HUD button that leads towards a building. Undefined if the building is in this district, which marks it
 * itself.
 */
export function buttonHint(
  area: AREA_TYPE,
  { buildingId, buildingHintType }: GameUtil.BuildingHint,
): ButtonHint | undefined {
  if (!buildingId) return;
  const isDialogue = buildingHintType === BUILDING_HINT_TYPE.dialogue;
  if (buildingId === BUILDING_ID.house) return isDialogue ? onKey("houseBtn") : forTaskAtHome(area);
  // The way there leads through the home, where a button appears.
  if (isDialogue && buildingId === downstairs) return area === AREA_TYPE.house ? undefined : onKey("houseBtn");
  if (area === AREA_TYPE.slum) return IN_RICH_AREA.includes(buildingId) ? onBoard("richAreaBtn") : undefined;
  if (area === AREA_TYPE.richArea) return IN_SLUM.includes(buildingId) ? onBoard("slumBtn") : undefined;
  return onKey("goOutBtn");
}

/** For a task at home or without a building, the type of the task determines the button. */
function forTaskAtHome(area: AREA_TYPE): ButtonHint | undefined {
  const task = GameUtil.getUnfinishedTask();
  const row = task && Core.config.getTaskConfig(task.taskId);
  if (!row) return;
  const isHome = area === AREA_TYPE.house;
  const hasAll = GameUtil.isEnoughAllTaskItem();
  if (row.GameId === GAME_ID.beg && (isHome || area === AREA_TYPE.slum)) return onKey("begBtn");
  if (row.type === TASK_TYPE.buyHouseProperty && isHome) return onKey("housePropertyBtn", false);
  if (row.IndentId) return onKey("goOutBtn");
  if ((hasAll && isHome) || row.GameId === GAME_ID.buyBuild) return;
  return onKey(hasAll ? "houseBtn" : "goOutBtn");
}
