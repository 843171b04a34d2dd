import { douyin } from "../hosts/douyin/host";
import { oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";

export const { gameNames, miniGameAppId } = SETTINGS;

export function checkmoregame(): boolean {
  const host = douyin();
  if (!host) return true;
  const { platform, appName, version } = host.getSystemInfoSync();
  if (platform === "ios" || !host.showMoreGamesModal) return false;
  if (appName !== "Douyin") return appName !== "XiGua";
  const numbers = version.split(".").map(Number);
  console.log(numbers);
  return numbers[0] >= 8;
}

export function clickmoregame(): void {
  const host = douyin();
  if (!checkmoregame()) {
    host?.showToast?.({ title: "当前版本不支持更多游戏", duration: 2000, icon: "none", image: "", mask: false });
    return;
  }
  host?.showMoreGamesModal?.({
    appLaunchOptions: miniGameAppId.slice(0, 10).map((appId) => ({ appId })),
    success: ({ errMsg }) => console.log("success", errMsg),
    fail: ({ errMsg }) => console.log("fail", errMsg),
  });
}

export function navigateToMiniGame(pkgName: string): void {
  console.log(pkgName);
  oppo()?.navigateToMiniGame?.({ pkgName });
}
