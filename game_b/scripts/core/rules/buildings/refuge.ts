import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { LAYER } from "../../layer";
import { DATA_NAME } from "../../save/data-name";
import { UI_PATH } from "../../ui-path";
import { buildingOfDialogue, isFinishDialogue, latestStoryId } from "../story/story-records";
import { openTask } from "../tasks/task-records";

/** Whether the story has sent the player to the refuge. Other places are unavailable then. */
export function isShowRefuge(): boolean {
  if (openTask()?.row.Value === BUILDING_ID.refuge) return true;
  const latest = latestStoryId();
  if (latest === undefined) return false;
  if (Core.config.getChatConfig(latest)?.[0].BuildId === BUILDING_ID.refuge) return true;
  return buildingOfDialogue(latest) === BUILDING_ID.refuge && !isFinishDialogue(latest);
}

export function changeRefugeSign(): void {
  Core.data.set(DATA_NAME.refugeSign, { value: -Core.data.get(DATA_NAME.refugeSign) });
}

/** Opens the refuge, or returns to the slum. If the page can't be opened, the player stays where he is. */
export async function openClearCarsGame(): Promise<void> {
  const isThere = Core.data.get(DATA_NAME.refugeSign) === 1;
  const page = await Core.ui.openPage(LAYER.MAIN_LAYER, isThere ? UI_PATH.SlumPage : UI_PATH.RefugePage);
  if (page) changeRefugeSign();
}
