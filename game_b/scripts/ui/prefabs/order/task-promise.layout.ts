import { box, type Place, part } from "#engine/layout";
import { promise } from "../../../../assets/pieces";
import type { BUILDING_ID } from "../../../core";
import { TaskPromise } from "./task-promise";

/** The label below a building's video button that promises a needed item. */
export const taskPromise = (buildingId: BUILDING_ID, place: Place) =>
  box("", { ...place, parts: [part(TaskPromise, { buildingId })] }, [promise("hint", "必出任务物品", 0, 0)]);
