import { guard } from "#engine/events";
import { host, storage } from "#engine/page";
import { endEngine } from "#engine/start";
import { random } from "#engine/time";
import { SdkService } from "../account/sdk-service";
import { ELoginType } from "../enums";
import { login } from "../facades";
import { AdBase } from "./ad-base";
import type { PlatformConfigBlock } from "./config";
import { getQueryParam } from "./query-param";
import { RecorderBase } from "./recorder-base";

/** Null if the host provides none. */
export type LoginCode = string | null;

export interface UserInfo {
  avatarUrl?: string;
  nickName?: string;
}

const ID_CHARACTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

/**
 * The adapter for browsers, and the base class of all hosts' adapters. It stores values in the page, and grants every
 * request.
 */
export class PlatformAdapter {
  /** Whether the host has a sidebar from which the player can open the game. */
  readonly hasSidebar: boolean = false;
  gameName = "";
  appId = "";
  /** The host's code for where the player opened the game from. */
  enterScene = "";
  userInfo: UserInfo = {};
  /** The player's id, set at start-up. */
  account?: string;
  declare config: PlatformConfigBlock;
  declare isSupportRank: boolean;
  declare ads: AdBase;
  declare recorder: RecorderBase;

  constructor() {
    login.loginType = ELoginType.Default;
  }

  init(config: PlatformConfigBlock): void {
    this.userInfo = { avatarUrl: "", nickName: "玩家9527" };
    this.setUp(config, new AdBase());
    this.recorder.init();
  }

  /** The part of `init` that all hosts share. */
  protected setUp(config: PlatformConfigBlock, ads: AdBase, recorder = new RecorderBase()): void {
    this.config = config;
    this.gameName = config.gameName;
    this.appId = config.appId;
    this.isSupportRank = false;
    this.ads = ads;
    this.recorder = recorder;
    // Old clients may lack videos.
    guard(ads.init, ads, config.adConfig);
  }

  async login(): Promise<LoginCode> {
    this.account ||= getQueryParam("account") || this.#storedAccount();
    return this.account;
  }

  async getUserInfo(): Promise<UserInfo | null> {
    return this.userInfo;
  }

  generateRandomId(): string {
    return Array.from({ length: 16 }, () => ID_CHARACTERS[Math.floor(random() * ID_CHARACTERS.length)]).join("");
  }

  /** Rejects if the stored text isn't valid JSON. */
  async getLocalStorage<Value = unknown>(key: string): Promise<Value | null> {
    const text = storage.get(key);
    return text ? JSON.parse(text) : null;
  }

  /** Returns whether the value was stored. */
  setLocalStorage(key: string, text: string, _force?: boolean): boolean {
    return storage.set(key, text);
  }

  async getCloudStorage<Value = unknown>(key: string): Promise<Value | null> {
    return ((await SdkService.Inst.getCloudStorage(key)) || null) as Value | null;
  }

  setCloudStorage(key: string, text: string, force = false): void {
    SdkService.Inst.setCloudStorage(key, text, force);
  }

  showToast(text: string): void {
    console.log(`showToast ${text}`);
  }

  showLoading(_title?: string, _mask?: boolean): void {
    console.log("showLoading");
  }

  hideLoading(): void {
    console.log("hideLoading");
  }

  Vibrate(isLong?: boolean): void {
    console.log("调用振动-isLong", isLong);
  }

  getRankList(_zoneId?: string, _title?: string, _rankType?: string, _suffix?: string): void {
    console.log("当前平台不支持 getRankList");
  }

  async getRankData(_zoneId?: string, _title?: string): Promise<unknown> {
    return null;
  }

  setRankData(_value: number, _zoneId?: string): void {
    console.log("当前平台不支持 setRankData");
  }

  onShareAppMessage(..._details: unknown[]): void {
    console.log("当前平台不支持 onShareAppMessage");
  }

  async shareAppMessage(message?: unknown): Promise<boolean> {
    console.log(`当前平台不支持 shareAppMessage  ${message}`);
    return true;
  }

  navToSidebar(callback?: (isVisited: boolean) => void): void {
    console.log(`${host.id} 平台没有或暂未接入该api: navToSidebar`);
    callback?.(true);
  }

  async createShortcut(): Promise<boolean> {
    console.error("当前平台不支持创建桌面图标");
    return true;
  }

  async hasShortcutInstalled(): Promise<boolean> {
    console.error("当前平台不支持创建桌面图标");
    return false;
  }

  async checkFeedSubscribeStatus(): Promise<boolean> {
    return false;
  }

  /** Null where the host couldn't ask. */
  async requestFeedSubscribe(): Promise<boolean | null> {
    return false;
  }

  reportEvent(name: string, properties?: object): void {
    console.log("数据上报 当前平台不支持", name, properties);
  }

  reportScene(_scene?: unknown): void {}

  postLog(type: string | number, text: string): void {
    console.log(`log[${type}] ${text}`);
  }

  openGameCenter(_options?: unknown): void {}

  exitGame(): void {
    endEngine();
  }

  #storedAccount(): string {
    const key = `${SdkService.Inst.appId}_account`;
    const stored = storage.get(key);
    if (stored) return stored;
    const account = this.generateRandomId();
    storage.set(key, account);
    return account;
  }
}
