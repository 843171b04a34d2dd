// @unseen: the host draws these texts.
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { succeeds } from "../shared/answer-of";
import { checkUpdate } from "../shared/check-update";
import { loginCode } from "../shared/login-code";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import { AlipayAds } from "./ads";
import type { Alipay } from "./api";

export class AlipayAdapter extends MiniGameAdapter<Alipay> {
  constructor() {
    super("my");
  }

  override init(config: PlatformConfigBlock): void {
    console.log("初始化平台==支付宝");
    this.setUp(config, new AlipayAds(this.base));
    this.followHost();
    this.base.onShareAppMessage = () => ({
      title: config.gameName,
      desc: "这个小游戏真好玩",
      success: (answer: unknown) => console.log("分享成功", answer),
      fail: (error: unknown) => console.log("分享失败", error),
      complete: () => {},
    });
    succeeds("setKeepScreenOn", (on) => this.base.setKeepScreenOn({ keepScreenOn: true, ...on }));
  }

  override checkUpdate(): void {
    checkUpdate(this.base);
  }

  override login(): Promise<LoginCode> {
    return loginCode(this.base);
  }

  override reportEvent(): void {}
}
