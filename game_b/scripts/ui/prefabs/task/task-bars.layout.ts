import { box, middle, part, picture } from "#engine/layout";
import { button } from "#engine/widgets";
import { taskPlate, taskScroll } from "../../../../assets/pieces";
import { TaskBtnUI } from "./task-btn-ui";
import { TaskFinishUI } from "./task-finish-ui";

/** Above the keys at the foot of the HUD. */
export const taskBtnUi = box("TaskBtnUI", { from: "anchor", x: -343, y: 262, w: 96, h: 64, parts: [part(TaskBtnUI)] }, [
  taskPlate("$taskBar", "$taskDescRt", "$foldBtn"),
  button("$taskBtn", { x: -16, y: -6, w: 76, h: 76 }, [taskScroll]),
]);

/** Below the information at the top of the screen. */
export const taskFinishUi = box(
  "TaskFinishUI",
  { from: "anchor", y: 0, h: 64, follow: { y: 0 }, parts: [part(TaskFinishUI)] },
  [
    taskPlate("$taskBar", "$taskDescRt", null),
    box("$doneNd", middle(22, 32, 76, 76), [taskScroll, picture("$stampNd", "publicRes://hud/done", middle(50, 50))]),
  ],
);
