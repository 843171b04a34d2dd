import { guard } from "#engine/events";
import { type HostId, host, page } from "#engine/page";
import { clock } from "#engine/time";
import { H5LocalService } from "../account/h5-local-service";
import { GameApiService, SdkService } from "../account/sdk-service";
import { loadAdapter } from "../adapters";
import { login, platform } from "../facades";
import type { PlatformConfig, PlatformConfigBlock } from "./config";
import { type LoginCode, PlatformAdapter } from "./platform-adapter";

const BACKEND_CHANNEL = "Hv";
const RETRY_MS = 3000;
/** A host that doesn't answer its login must not keep the player from the game. */
const MAX_LOGIN_MS = 10_000;
const HOSTS_WITH_LOGIN: HostId[] = ["WECHAT_GAME", "BYTEDANCE_MINI_GAME", "VIVO_MINI_GAME", "ALIPAY_MINI_GAME"];

/** Connects the SDK to the host that runs the page. */
export class AdapterFactory {
  static code: LoginCode = null;
  static #adapter?: PlatformAdapter;
  static #Adapter: new () => PlatformAdapter = PlatformAdapter;

  /** Await this before the first use of `Inst`. */
  static async load(): Promise<void> {
    try {
      AdapterFactory.#Adapter = (await clock.waitFor(loadAdapter())) ?? PlatformAdapter;
    } catch (error) {
      console.error(error);
      await clock.sleep(RETRY_MS);
      return AdapterFactory.load();
    }
  }

  static get Inst(): PlatformAdapter {
    return AdapterFactory.createInst();
  }

  static createInst(): PlatformAdapter {
    AdapterFactory.#adapter ??= new AdapterFactory.#Adapter();
    return AdapterFactory.#adapter;
  }

  static async init(config: PlatformConfig, channel = BACKEND_CHANNEL): Promise<void> {
    const adapter = AdapterFactory.Inst;
    const block = chooseBlock(config);
    const { appId, gameVersion } = block;
    // Old clients may lack a function. The game starts all the same.
    guard(() => adapter.init(block));
    // This must come before browsers are switched to test mode.
    const isLocal = channel !== BACKEND_CHANNEL || platform.isGM;
    SdkService.CreateInstance(isLocal ? H5LocalService : GameApiService, appId, gameVersion);
    if (host.isBrowser && !keepsTestModeOff()) platform.isGM = true;
    if (host.isBrowser || HOSTS_WITH_LOGIN.includes(host.id)) {
      const tooLate = clock.sleep(MAX_LOGIN_MS).then(() => null);
      AdapterFactory.code = await Promise.race([adapter.login(), tooLate]);
    }
    platform.sdk = SdkService.Inst;
    platform.getLoginCode = () => adapter.login();
    if (login.use_server) await platform.sdk.getToken(AdapterFactory.code);
  }

  static async loginServer(): Promise<void> {
    const service = SdkService.Inst;
    const adapter = AdapterFactory.Inst;
    await service.login(login.use_server ? service.token : AdapterFactory.code);
    adapter.account = service.openId;
    if (adapter.config.GEToken) platform.dataSdk.Init(adapter.config.GEVersion || 1);
  }
}

function chooseBlock(config: PlatformConfig): PlatformConfigBlock {
  const key = blockKey(config);
  const block: PlatformConfigBlock | undefined = config[key];
  console.log("当前平台", host.id);
  console.log("当前平台cfg", block && { ...block, GEToken: undefined, secret: undefined });
  if (platform.isGM) console.error("注意！！！当前版本为免广告版本！！！！！仅供测试！！！");
  if (!block) console.error(`未配置平台参数,请在platform/platform.json 配置 当前：${host.id}`);
  return block ?? config.DEFAULT;
}

function blockKey(config: PlatformConfig): string {
  const forced = page.global<string>("custom_plat");
  if (forced && config[forced]) return forced;
  if (page.global("bl")) return "BILI_MINI_GAME";
  if (page.global("ks")) return "KS_MINI_GAME";
  return host.id;
}

function keepsTestModeOff(): boolean {
  return Boolean(import.meta.env.WITH_DRIVER) && page.query.gm === "0";
}
