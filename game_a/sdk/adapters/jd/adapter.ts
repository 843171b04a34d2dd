// @unseen: the host draws these texts.
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { answerOr, succeeds } from "../shared/answer-of";
import { checkUpdate } from "../shared/check-update";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import { JdAds } from "./ads";
import type { Jd } from "./api";

export class JdAdapter extends MiniGameAdapter<Jd> {
  constructor() {
    super("jd");
  }

  override init(config: PlatformConfigBlock): void {
    this.setUp(config, new JdAds(this.base));
    this.followHost();
    this.base.showShareMenu({ withShareTicket: true, menus: ["shareAppMessage", "shareTimeline"] });
    this.base.onShareAppMessage("这个游戏还挺好玩的，快来试试！", "");
  }

  override checkUpdate(): void {
    checkUpdate(this.base);
  }

  /** This host provides no login codes. */
  override async login(): Promise<LoginCode> {
    console.log("登录失败！");
    return "";
  }

  override reportEvent(): void {}

  override async hasShortcutInstalled(): Promise<boolean> {
    const { result } = await answerOr<{ result?: number }>({}, "queryShortcut", (on) => this.base.queryShortcut(on));
    console.log("queryShortcut", result);
    return result === 1;
  }

  override createShortcut(): Promise<boolean> {
    return succeeds("addToDesktop", (on) => this.base.addToDesktop(on));
  }
}
