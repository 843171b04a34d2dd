import { storage } from "#engine/page";
import { clock } from "#engine/time";
import { SETTINGS } from "../../settings";
import { douyin, type MoreGamesButton, type SystemInfo } from "./host";

const MORE_GAMES_STYLE = {
  left: 20,
  top: 250,
  width: 40,
  height: 60,
  lineHeight: 40,
  backgroundColor: "",
  textColor: "#000000",
  textAlign: "center",
  fontSize: 16,
  borderRadius: 4,
  borderWidth: 0,
  borderColor: "#00000000",
};

/** Login, vibration, the "more games" button, and other small functions. */
export const douyinSystem = {
  vibratecd: false,
  /** Returns the player's setting. */
  mayVibrate: () => true,
  systemInfo: null as SystemInfo | null,
  moregamebtn: null as MoreGamesButton | null,

  login(): void {
    const host = douyin();
    host?.login?.({
      // The result isn't logged, since it contains a login code and personal data.
      success() {
        console.log("登录成功");
        host.getUserInfo?.({
          success: () => console.log("获取用户信息成功"),
          fail: (error) => console.log("获取用户信息失败", error),
        });
      },
      fail: () => console.log("登录失败"),
    });
  },

  loadFont(path: string): void {
    const host = douyin();
    if (host?.loadFont) console.log("自定义字体", host.loadFont(path));
  },

  getSystemInfo(): void {
    this.systemInfo = douyin()?.getSystemInfoSync() ?? null;
  },

  setCurrFPS(fps: number): void {
    const host = douyin();
    if (!host?.setPreferredFramesPerSecond) return;
    host.setPreferredFramesPerSecond(fps);
    console.log("设置帧率****");
  },

  onHide(): void {
    douyin()?.onHide?.(() => {
      console.log(" 监听小游戏隐藏到后台事件");
      storage.set("offline", String(clock.wallTime * 0.001));
    });
  },

  vibrate(short = true): void {
    const host = douyin();
    if (!host || !this.mayVibrate() || this.vibratecd) return;
    this.vibratecd = true;
    host[short ? "vibrateShort" : "vibrateLong"]?.({});
    clock.after(short ? 50 : 400, () => {
      this.vibratecd = false;
    });
  },

  CreateMoreGame(): void {
    this.getSystemInfo();
    if (!this.systemInfo) return;
    console.log("宿主APP名称", this.systemInfo.appName);
    if (this.systemInfo.appName !== "Toutiao") return;
    this.moregamebtn ??=
      douyin()?.createMoreGamesButton?.({
        type: "image",
        image: "GameUI/morebutton.png",
        style: MORE_GAMES_STYLE,
        appLaunchOptions: SETTINGS.douyinAppIds.map((appId) => ({ appId })),
        onNavigateToMiniGame: () => console.log("跳转其他小游戏"),
      }) ?? null;
    this.moregamebtn?.onTap(() => console.log("点击更多游戏"));
    console.log(this.moregamebtn ?? "***************************");
  },

  ShowMoreGamebtn(): void {
    this.moregamebtn?.show();
  },

  HideMoreGamebtn(): void {
    this.moregamebtn?.hide();
  },
};
