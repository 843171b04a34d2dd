import { tile } from "#tools/tile";
import { DialogMgr } from "../../FrameWork/dialogs/dialog-mgr";

export const dialogs = tile("Toasts and the frame's dialogs", async ({ button }) => {
  await DialogMgr.load();
  button("A toast", () => DialogMgr.openToast("解锁成功"));
  button("A longer one", () => DialogMgr.openToast("任务提示: 还差 金玉米x3  番茄x2  紫茄子x1  头茬草莓x1  向日葵x2"));
  button("Stamina", () => DialogMgr.openAddPowerDialog());
  button("Endless stamina", () => DialogMgr.openAddPowerAllDialog());
  button("Settings", () => DialogMgr.openSettingDialog());
  button("Loading", () => DialogMgr.showLoading());
});
