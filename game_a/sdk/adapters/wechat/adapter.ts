// @unseen: the host draws these texts.
import { guard } from "#engine/events";
import { ELoginType } from "../../enums";
import { login } from "../../facades";
import { AdBase } from "../../host/ad-base";
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { checkUpdate } from "../shared/check-update";
import { loginCode } from "../shared/login-code";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import { shareGame } from "../shared/share-game";
import { WeChatAds } from "./ads";
import type { WeChat } from "./api";

/** Players who open the game from this scene code get every reward without an ad. */
const WITHOUT_ADS = "1387";

export class WeChatAdapter extends MiniGameAdapter<WeChat> {
  constructor() {
    super("wx");
    login.loginType = ELoginType.Wx;
  }

  override init(config: PlatformConfigBlock): void {
    this.enterScene = `${this.base.getLaunchOptionsSync().scene ?? ""}`;
    this.setUp(config, this.enterScene.endsWith(WITHOUT_ADS) ? new AdBase() : new WeChatAds(this.base));
    this.followHost();
    this.base.setKeepScreenOn({ keepScreenOn: true });
    this.base.showShareMenu({ withShareTicket: true, menus: ["shareAppMessage", "shareTimeline"] });
    const content = () => ({ title: config.shareTitle, imageUrl: config.shareImage || "" });
    this.base.onShareAppMessage(content);
    // Newer than all others.
    this.base.onShareTimeline(content);
  }

  override checkUpdate(): void {
    checkUpdate(this.base);
  }

  override login(): Promise<LoginCode> {
    return loginCode(this.base, "wx");
  }

  override reportEvent(name: string, properties?: object): void {
    guard(() => this.base.reportEvent?.(name, properties));
  }

  override async shareAppMessage(imageUrl = ""): Promise<boolean> {
    shareGame(this.base, imageUrl);
    return true;
  }

  override openGameCenter(openlink: string): void {
    const style = { left: 10, top: 276, width: 40, height: 40 };
    const button = this.base.createGameClubButton({ icon: "green", style });
    button?.show();
    button?.onTap(() => {
      const club = this.base.createPageManager();
      club
        .load({ openlink })
        .then(() => club.show())
        .catch((error) => console.log("游戏圈加载失败", error));
    });
  }
}
