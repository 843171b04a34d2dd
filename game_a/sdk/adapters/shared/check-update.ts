// @unseen: the host draws these texts.
import type { HostWithTexts, HostWithUpdates, UpdateManager } from "./mini-game-api";

export const UPDATE_QUESTION = { title: "更新提示", content: "新版本已经准备好，是否立即使用？" };

/** Asks the player whether to restart with the new version now. */
export function checkUpdate(base: HostWithUpdates): void {
  const updates = announceUpdates(base);
  updates?.onUpdateReady(() =>
    base.showModal({
      ...UPDATE_QUESTION,
      success: ({ confirm }) => {
        if (confirm) updates.applyUpdate();
        else base.showToast?.({ icon: "none", title: "小程序下一次「冷启动」时会使用新版本" });
      },
    }),
  );
  updates?.onUpdateFailed(() => base.showToast?.({ title: "更新失败，下次启动继续..." }));
}

/** Returns undefined if the host doesn't support updates. */
export function announceUpdates(
  base: HostWithTexts & Pick<HostWithUpdates, "getUpdateManager">,
): UpdateManager | undefined {
  const updates = base.getUpdateManager();
  updates?.onCheckForUpdate(({ hasUpdate }) => {
    console.log("onCheckForUpdate", hasUpdate);
    if (hasUpdate) base.showToast?.({ title: "即将有更新请留意" });
  });
  return updates;
}
