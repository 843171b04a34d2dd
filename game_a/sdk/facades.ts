import type { SdkService } from "./account/sdk-service";
import type { DataSdk } from "./analytics/data-sdk";
import { ELoginType } from "./enums";
import { EventDispatcher } from "./event-dispatcher";
import type { LoginCode, PlatformAdapter } from "./host/platform-adapter";
import type { NetManager, RpcService } from "./net";

/** Everything about the host. Its services are undefined until the start-up has created them. */
class PlatformFacade {
  /** In test mode rewarded videos grant their reward at once. */
  isGM = false;
  platform: PlatformAdapter = null!;
  sdk: SdkService = null!;
  readonly event = new EventDispatcher();
  declare readonly dataSdk: DataSdk;
  declare getLoginCode: () => Promise<LoginCode>;
  declare getCurrentTime: () => number;
  declare getCurrentTimeSec: () => number;

  // The game replaces these with its own UI and audio functions.
  beforeVideoAd = (): void => {};
  afterVideoAd = (): void => {};
  pauseAudio = (): void => {};
  resumeAudio = (): void => {};
  toast = (_text: string): void => {};
  showLoading = (_text: string): void => {};
  hideLoading = (): void => {};

  init(isGM: boolean): void {
    this.isGM = isGM;
  }
}

export interface LoginData {
  account: string;
  platform: ELoginType;
  openId?: string;
  sidebarReward?: boolean;
  loginDayCnt?: number;
  lastLoginTime?: number;
  isLogin?: boolean;
}

/** Everything about the game server. */
class LoginFacade {
  use_server = false;
  loginType = ELoginType.Default;
  loginData: LoginData | null = null;
  playerInfo: object | null = null;
  net: NetManager | null = null;
  rpc: RpcService | null = null;
}

export const platform = new PlatformFacade();
export const login = new LoginFacade();
