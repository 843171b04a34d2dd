// @unseen: the host draws these texts.
import type { MiniGameApi } from "./mini-game-api";

/** The player decides whether a new version starts at once. */
export function checkUpdate(base: MiniGameApi): void {
  const updates = base.getUpdateManager();
  if (!updates) return;
  updates.onCheckForUpdate(({ hasUpdate }) => {
    console.log("onCheckForUpdate", hasUpdate);
    if (hasUpdate) base.showToast({ title: "即将有更新请留意" });
  });
  updates.onUpdateReady(() =>
    base.showModal({
      title: "更新提示",
      content: "新版本已经准备好，是否立即使用？",
      success: ({ confirm }) => {
        if (confirm) updates.applyUpdate();
        else base.showToast({ icon: "none", title: "小程序下一次「冷启动」时会使用新版本" });
      },
    }),
  );
  updates.onUpdateFailed(() => base.showToast({ title: "更新失败，下次启动继续..." }));
}
