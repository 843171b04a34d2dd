import { Alignment, box, middle, part, picture } from "#engine/layout";
import { sparks, taskKey, taskPlate, taskScroll } from "../../../../assets/pieces";
import { TaskBtnUI } from "./task-btn-ui";
import { TaskFinishUI } from "./task-finish-ui";

/** Above the buttons at the bottom of the HUD. */
export const taskBtnUi = box("TaskBtnUI", { from: "anchor", x: -343, y: 278, w: 96, h: 64, parts: [part(TaskBtnUI)] }, [
  taskPlate("$taskBar", "$taskDescRt", "$foldBtn"),
  taskKey("$taskBtn", { x: -8, y: -8 }),
]);

/** Below the information at the top of the screen. */
export const taskFinishUi = box("TaskFinishUI", { h: 64, parts: [part(Alignment, { top: 174 }), part(TaskFinishUI)] }, [
  sparks("$sparksNd", middle(34, 44)),
  taskPlate("$taskBar", "$taskDescRt", null),
  box("$doneNd", middle(22, 32, 76, 76), [taskScroll, picture("$stampNd", "publicRes://hud/done", middle(50, 50))]),
]);
