import type { Node } from "#engine/node";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../../commands";
import { Core } from "../../core";
import { LAYER } from "../../layer";
import type { TaskRow } from "../../tables/rows";
import { UI_PATH } from "../../ui-path";
import { isExistUnfinishedTask } from "../tasks/task-records";

/** The visible bars for finished tasks. */
export const taskFinishUiArr: Node[] = [];

/** Shows the open task in a bar, and removes the bar elsewhere. */
export function addTaskBtnUi(parent: Node): void {
  if (!isExistUnfinishedTask() || parent.getChildByName("TaskBtnUI")) return;
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.removeTaskBtnUI);
  // If the bar was requested twice before it had loaded, the first one has removed the other.
  Core.ui.addUI(parent, UI_PATH.TaskBtnUI).then((bar) => bar.node.isValid && bar.init());
}

export async function addTaskFinishUi(taskConfig: TaskRow): Promise<void> {
  const layer = Core.ui.getLayer(LAYER.TOP_LAYER);
  if (!taskConfig.BuildId || !layer) return;
  removeTaskFinishUi();
  const bar = await Core.ui.addUI(layer, UI_PATH.TaskFinishUi);
  // If two tasks finish at once, the first one's bar may have been added in the meantime.
  removeTaskFinishUi();
  taskFinishUiArr.push(bar.node);
  bar.init({ data: { taskConfig } });
}

export function removeTaskFinishUi(): void {
  for (const bar of taskFinishUiArr.splice(0)) bar.destroy();
}
