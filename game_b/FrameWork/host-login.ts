/*
 * Logs in at the host during the start and keeps the code in `User`. Browsers and other hosts pass
 * at once, and false makes the caller ask the player and try again. On TT the player is also
 * reported to the backend, whose answer may arrive long after the game has started.
 */
import { guard } from "#engine/events";
import { AppPlatform, type LaunchOptions } from "../Platform/app-platform";
import { Core } from "../scripts/core/core";
import { JqHttp } from "../scripts/core/jq-http";
import { DATA_NAME } from "../scripts/core/save/data-name";
import { AppConfig } from "./app-config";
import { User } from "./user";

interface Host {
  onShow(listener: (options: LaunchOptions) => void): void;
  showShareMenu(request: { withShareTicket: boolean }): void;
  onShareAppMessage(answer: () => object): void;
}

/** Returns false if the host requires a login and has rejected it. Without an answer the game starts all the same. */
export async function logIn(): Promise<boolean> {
  const isTT = AppPlatform.is_TT_GAME_vabri();
  const isWeChat = AppPlatform.is_WECHAT_GAME_vabri();
  if (!isTT && !isWeChat && !AppPlatform.is_KS_vabri()) return true;
  if (isWeChat) guard(offerSharing, null, AppPlatform.object<Host>()!);
  const code = await AppPlatform.loginPlatform_vabri();
  // Only null counts as a rejection; an empty code still lets the game start.
  if (code === null) return false;
  User.code_vabri = code;
  console.log("登陆成功，进行初始化");
  if (isTT) greet(AppPlatform.object<Host>()!, code);
  return true;
}

function offerSharing(wx: Host): void {
  wx.showShareMenu({ withShareTicket: false });
  wx.onShareAppMessage(() => ({ title: "", imageUrl: "" }));
}

/** Reports the player to the backend, without waiting for it. */
function greet(tt: Host, code: string): void {
  const launch = AppPlatform.getLaunchOptionsSync_vabri();
  User.tt_user_data = launch;
  // `User.tt_user_data` is this same object, so a later return to the game updates the scene there
  // too.
  tt.onShow(({ scene }) => {
    launch.scene = scene;
  });
  JqHttp.Ins.init(AppConfig.AppID_vabri);
  // The client is initialised even without a code; only the login needs one.
  if (!code) return;
  JqHttp.Ins.codeLogin(code, (user) => {
    if (user?.openId) Core.data.set(DATA_NAME.openId, { value: user.openId });
  });
}
