// @unseen: the host draws these texts.
import { ELoginType } from "../../enums";
import { login } from "../../facades";
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode, UserInfo } from "../../host/platform-adapter";
import { answerOf, answerOr, type Handlers, succeeds } from "../shared/answer-of";
import { checkUpdate } from "../shared/check-update";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import type { ShowEvent } from "../shared/mini-game-api";
import { ByteDanceAds } from "./ads";
import type { ByteDance } from "./api";
import { Feed } from "./feed";
import { ByteDanceRecorder } from "./recorder";

const GUEST = { avatarUrl: "", nickName: "游客9527" };
const FROM_FEED = "3041";
const ONLY_STORE = -1;
const FEED_QUERY = { type: "play", allScene: true } as const;

export class ByteDanceAdapter extends MiniGameAdapter<ByteDance> {
  override readonly hasSidebar = true;
  query: ShowEvent["query"];
  declare recorder: ByteDanceRecorder;
  #appName?: string;
  #feed!: Feed;

  constructor() {
    super("tt");
    login.loginType = ELoginType.TT;
  }

  override init(config: PlatformConfigBlock): void {
    this.#appName = this.base.getSystemInfoSync().appName;
    this.#feed = new Feed(this.base, config.adConfig.bannerIdGame);
    this.setUp(config, new ByteDanceAds(this.base), new ByteDanceRecorder(this.base));
    this.followHost();
    this.recorder.init();
    this.enterScene = `${this.base.getLaunchOptionsSync().scene ?? ""}`;
    console.log("bytedance enter", this.enterScene);
    this.isSupportRank = true;
    this.base.setKeepScreenOn({ keepScreenOn: true });
    this.base.onShareAppMessage(({ channel }) => this.#menuShare(channel));
  }

  override onShow(event: ShowEvent = {}): void {
    // Set this first, since the game's own listeners may read it.
    this.enterScene = `${event.scene ?? ""}`;
    this.query = event.query;
    super.onShow(event);
  }

  override checkUpdate(): void {
    checkUpdate(this.base);
  }

  /** This host's indicator knows no mask. */
  override showLoading(title?: string): void {
    super.showLoading(title);
  }

  override async login(): Promise<LoginCode> {
    const answer = await this.#ask<{ code?: string }>("登录", (on) => this.base.login({ force: true, ...on }));
    return answer?.code || null;
  }

  override async getUserInfo(): Promise<UserInfo | null> {
    await this.#ask("getSetting 调用", (on) => this.base.getSetting(on));
    const isAllowed = await succeeds("authorize", (on) => this.base.authorize({ scope: "scope.userInfo", ...on }));
    if (!isAllowed) {
      console.error("获取用户信息失败-未授权");
      return null;
    }
    const answer = await this.#ask<{ userInfo: UserInfo }>("获取用户信息", (on) => this.base.getUserInfo(on));
    this.userInfo = answer?.userInfo ?? GUEST;
    return answer?.userInfo ?? null;
  }

  override async getRankData(zoneId?: string, rankTitle = "排行榜"): Promise<unknown> {
    const query = { relationType: "all", dataType: 0, rankType: "all", suffix: "关", rankTitle, zoneId };
    return answerOr<unknown>([], "getImRankData", (on) => this.base.getImRankData({ ...query, ...on }));
  }

  override getRankList(zoneId?: string, rankTitle = "排行榜", rankType = "all", suffix = "分"): void {
    if (!this.isSupportRank) return;
    const query = { relationType: "default", zoneId, dataType: 0, rankType, suffix, rankTitle };
    succeeds("getImRankList", (on) => this.base.getImRankList({ ...query, ...on }));
  }

  override setRankData(value: number, zoneId?: string): void {
    if (!this.isSupportRank) return;
    const record = { dataType: 0, value: `${value}`, priority: 0, zoneId, extra: "extra" };
    succeeds("setImRankData", (on) => this.base.setImRankData({ ...record, ...on }));
  }

  override reportEvent(): void {}

  override async shareAppMessage(templateId?: string): Promise<boolean> {
    const content = { templateId: templateId || this.config.shareId, query: "" };
    return Boolean(await this.#ask<object>("分享", (on) => this.base.shareAppMessage({ ...content, ...on })));
  }

  override async hasShortcutInstalled(): Promise<boolean> {
    if (this.#appName !== "Douyin") return true;
    type Answer = { status?: { exist?: boolean } };
    const answer = await answerOr<Answer>({}, "checkShortcut", (on) => this.base.checkShortcut(on));
    return Boolean(answer.status?.exist);
  }

  override createShortcut(): Promise<boolean> {
    return succeeds("addShortcut", (on) => this.base.addShortcut(on));
  }

  override async navToSidebar(callback?: (isVisited: boolean) => void): Promise<void> {
    callback?.(await succeeds("sidebar", (on) => this.base.navigateToScene({ scene: "sidebar", ...on })));
  }

  override async checkFeedSubscribeStatus(): Promise<boolean> {
    type Answer = { status?: boolean };
    const ask = (on: Handlers<Answer>) => this.base.checkFeedSubscribeStatus({ ...FEED_QUERY, ...on });
    return Boolean((await answerOr<Answer>({}, "checkFeedSubscribeStatus", ask)).status);
  }

  override async requestFeedSubscribe(): Promise<boolean | null> {
    type Answer = { success?: boolean };
    const ask = (on: Handlers<Answer>) => this.base.requestFeedSubscribe({ ...FEED_QUERY, ...on });
    const answer = await answerOr<Answer | null>(null, "requestFeedSubscribe", ask);
    return answer && Boolean(answer.success);
  }

  override reportScene(sceneId: number): void {
    if (sceneId === ONLY_STORE) {
      this.#feed.store();
      return;
    }
    this.#feed.report(sceneId);
    if (this.enterScene.endsWith(FROM_FEED)) this.#feed.follow();
  }

  #menuShare(channel?: string): object {
    const { gameName, shareId: templateId } = this.config;
    console.log("onShareAppMessage", channel);
    const outcome = {
      channel,
      success: () => console.log("分享成功"),
      fail: (error: unknown) => console.log("分享失败", error),
    };
    if (channel !== "video") return { ...outcome, templateId };
    return { ...outcome, extra: { videoTopics: [gameName, "小游戏"], videoPath: this.recorder.videoSavePath } };
  }

  /** Null after a failure. Responses aren't logged, since some contain the player's login code. */
  async #ask<Answer>(name: string, call: (on: Handlers<Answer>) => unknown): Promise<Answer | null> {
    try {
      const answer = await answerOf(call);
      console.log(`${name}成功`);
      return answer ?? ({} as Answer);
    } catch (error) {
      console.log(`${name}失败`, error);
      return null;
    }
  }
}
