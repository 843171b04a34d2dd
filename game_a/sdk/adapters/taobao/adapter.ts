// @unseen: the host draws these texts.
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { answerOf } from "../shared/answer-of";
import { announceUpdates, UPDATE_QUESTION } from "../shared/check-update";
import { HostAdapter } from "../shared/host-adapter";
import { TaobaoAds } from "./ads";
import type { Taobao } from "./api";

/** This host has no events for showing and hiding the game, so the page's events are used. */
export class TaobaoAdapter extends HostAdapter<Taobao> {
  constructor() {
    super("my");
  }

  override init(config: PlatformConfigBlock): void {
    console.log("初始化平台==淘宝");
    this.setUp(config, new TaobaoAds(this.base));
  }

  override checkUpdate(): void {
    const updates = announceUpdates(this.base);
    const success = ({ confirm }: { confirm?: boolean }) => confirm && updates?.applyUpdate();
    updates?.onUpdateReady(() => this.base.confirm({ ...UPDATE_QUESTION, success }));
  }

  /** The login code is the access token, which isn't logged. */
  override async login(): Promise<LoginCode> {
    try {
      type Answer = { accessToken?: string };
      const { accessToken, ...others } = await answerOf<Answer>((on) =>
        this.base.authorize({ scopes: "scope.userInfo", ...on }),
      );
      console.log("淘宝登录", JSON.stringify(others));
      if (!accessToken) console.log("淘宝登录失败！", JSON.stringify(others));
      return accessToken || null;
    } catch (error) {
      console.log("淘宝登录失败！", error);
      return null;
    }
  }

  override Vibrate(): void {}

  override showLoading(title = ""): void {
    console.log("showLoading", title);
  }

  override reportEvent(): void {}
}
