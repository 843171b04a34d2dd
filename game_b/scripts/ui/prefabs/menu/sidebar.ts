import { Core, DATA_NAME, Util } from "../../../core";

/** Calls back if the host's sidebar has a reward for today. */
export function checkSidebar(onReward: () => unknown): void {
  const { maxCount, dateArr } = Core.data.get(DATA_NAME.getSidebarAwardData);
  if (dateArr.length >= maxCount || dateArr.includes(Util.formatDate())) return;
  Util.checkScene("sidebar", {
    success({ isExist }) {
      console.log("check scene success: ", isExist);
      onReward();
    },
    fail: (error) => console.log("check scene fail:", error),
  });
}
