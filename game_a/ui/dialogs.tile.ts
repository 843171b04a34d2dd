import { picture } from "#engine/layout";
import { tile } from "#tools/tile";
import { Vq } from "../framework";
import { Main } from "./bindings";
import { openUi } from "./tile-ground";
import { WindowBase } from "./window-base";

class Popping extends WindowBase<Main.UI_WindowRes> {
  static override cls = Main.UI_WindowRes;

  override anyClose = true;
  protected icon = "resources://gold";

  protected override beforeShow(): void {
    this.view.m_icon.url = this.icon;
  }
}

class Sliding extends Popping {
  override animMode = "bottom_up" as const;
  protected override icon = "resources://energy";
}

export const dialogs = tile("Toasts, alerts, waiting and windows", async ({ canvas, add, button }) => {
  await add(picture("", "kelto://places/counter"));
  await openUi(canvas);
  button("Three toasts", () => {
    for (const words of ["金币不足", "跳过视频不能获得奖励", "视频加载失败，请稍后重试"]) Vq.gui.toast(words);
  });
  button("Two alerts", () => {
    Vq.gui.alert("网络连接已断开，请检查网络后再试一次");
    Vq.gui.alert("已重新连接");
  });
  button("Loading", () => {
    Vq.gui.clearUI();
    Vq.gui.showLoading("视频加载中...");
  });
  button("Window: pop", () => {
    Vq.gui.clearUI();
    return Popping.show();
  });
  button("Window: bottom up", () => Sliding.show());
});
