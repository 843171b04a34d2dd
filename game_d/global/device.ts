import { music, sound, type Voice, type VoiceOptions } from "#engine/sound";
import { clock, pick } from "#engine/time";
import { douyin } from "../hosts/douyin/host";
import { oppo } from "../hosts/oppo";
import { wechat } from "../hosts/wechat";
import { SETTINGS } from "../settings";
import { news } from "./events";
import { Saves } from "./saves";

/** The rows of `soundManage`. */
export const Sound = { musicOff: -1, music: 0, button: 1, grinding: 2, handle: 3, win: 4, swing: 5 } as const;

const EFFECTS: Record<number, [path: string, offset?: number]> = {
  [Sound.button]: ["button.mp3"],
  [Sound.grinding]: ["damo.mp3", 1.7],
  [Sound.handle]: ["zuzhuang.mp3"],
  [Sound.win]: ["win.mp3"],
  [Sound.swing]: ["wave.mp3", 0.15],
};

/** Sound, vibration, sharing and the way to other games. Without its host, a service does nothing. */
export class Device extends Saves {
  readonly gameNames = SETTINGS.gameNames;
  readonly miniGameAppId = SETTINGS.miniGameAppId;
  readonly shareurl = [1, 2, 3, 4, 5, 6].map((number) => `res/atlas/texturl/share/${number}.jpg`);
  readonly sharetitle = [
    "我削木头贼6，不知道你行不行。",
    "123木头人，你将是下一个雕刻大师吗？",
    "来自米兰的雕刻师亲自教你雕刻的艺术。",
    "火爆朋友圈的Whorlan游戏，你还在等什么？",
    "玩了十年刀，今天我才懂削木头用啥刀好！",
    "削断这段木头？10分钟？20分钟？拜托，给个数。",
    "各位大神，什么刀削木头最好用？",
  ];

  vibratecd = false;
  networkType = "none";

  soundManage(row: number): void {
    if (!this.data.sound) return;
    if (row === Sound.musicOff) music.stop();
    else if (row === Sound.music) music.play("bgm.mp3", { volume: 0.1 });
    else if (row in EFFECTS) sound.play(EFFECTS[row][0], { offset: EFFECTS[row][1] ?? 0 });
  }

  /** One of the sounds beside the table, under the same switch. */
  playEffect(name: string, options?: VoiceOptions): Voice | null {
    return this.data.sound ? sound.play(`sounds/${name}.mp3`, options) : null;
  }

  vibrate(): void {
    const host = oppo();
    if (!host?.vibrateShort || !this.data.vibrate || this.vibratecd) return;
    this.vibratecd = true;
    host.vibrateShort({});
    clock.after(50, () => {
      this.vibratecd = false;
    });
  }

  showToast(text: string): void {
    news.emit("toast", text);
  }

  getNetworkType(): void {
    douyin()?.getNetworkType?.({ success: ({ networkType }) => this.#noteNetwork(networkType) });
  }

  onNetworkStatusChange(): void {
    douyin()?.onNetworkStatusChange?.(({ isConnected, networkType }) => {
      console.log("是否有网络连接：", isConnected);
      this.#noteNetwork(networkType);
    });
  }

  showShareMenu(): void {
    const host = wechat();
    const share = () => ({ title: pick(this.sharetitle), imageUrl: pick(this.shareurl) });
    host?.showShareMenu?.({ success: () => host.onShareAppMessage(share) });
  }

  openonshow(): void {
    wechat()?.onShow(() => this.soundManage(Sound.music));
  }

  checkmoregame(): boolean {
    const host = douyin();
    if (!host) return true;
    const { platform, appName, version } = host.getSystemInfoSync();
    if (platform === "ios" || !host.showMoreGamesModal) return false;
    if (appName !== "Douyin") return appName !== "XiGua";
    const numbers = version.split(".").map(Number);
    console.log(numbers);
    return numbers[0] >= 8;
  }

  clickmoregame(): void {
    const host = douyin();
    if (!this.checkmoregame()) {
      host?.showToast?.({ title: "当前版本不支持更多游戏", duration: 2000, icon: "none", image: "", mask: false });
      return;
    }
    host?.showMoreGamesModal?.({
      appLaunchOptions: this.miniGameAppId.slice(0, 10).map((appId) => ({ appId })),
      success: ({ errMsg }) => console.log("success", errMsg),
      fail: ({ errMsg }) => console.log("fail", errMsg),
    });
  }

  navigateToMiniGame(pkgName: string): void {
    console.log(pkgName);
    oppo()?.navigateToMiniGame?.({ pkgName });
  }

  #noteNetwork(type: string): void {
    console.log("当前网络类型：", type);
    this.networkType = type;
  }
}
