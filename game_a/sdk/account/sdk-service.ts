import { decodeLeniently, host, http, storage } from "#engine/page";
import { clock } from "#engine/time";
import { platform } from "../facades";
import type { LoginCode } from "../host/platform-adapter";
import { sdkSettings } from "../settings";
import { CloudWrites } from "./cloud-writes";
import { deviceFingerprint } from "./fingerprint";
import { RemoteConfigs } from "./remote-configs";
import { parseOrNull, post, type Query, type Reply, readJson, send, TIME_LIMIT } from "./requests";
import { SdkCrypto } from "./sdk-crypto";

type Ok = (text: string) => void;
type Fail = (code: number, text: string) => void;

const TOKEN_LIFE = 299_000;

/** The player's account and cloud values. Nothing throws: each operation has a fallback value. */
export class SdkService {
  static #instance?: SdkService;

  headerUrl = sdkSettings.gameApiUrl;
  appId = "";
  appVersion?: string;
  /** The player's id. It isn't logged, since whoever knows it can read and write the player's cloud values. */
  openId = "";
  token = "";
  tokenTime = 0;
  /** The server that was assigned together with the token. */
  host = "";
  canUseCloudStorage = false;
  readonly configs = new RemoteConfigs();
  protected readonly cloudWrites = new CloudWrites();
  /** Used if the id couldn't be stored. */
  #madeId?: string;

  static get Inst(): SdkService {
    SdkService.#instance ??= new SdkService();
    return SdkService.#instance;
  }

  static CreateInstance(Service: (new () => SdkService) | null, appId: string, appVersion: string): void {
    if (Service) SdkService.#instance = new Service();
    Object.assign(SdkService.Inst, { appId, appVersion });
  }

  get isInCheck(): boolean {
    return this.configs.checkState === "1";
  }

  get isAdEnable(): boolean {
    return this.configs.isADEnable === "1";
  }

  /** The id of this device's player, created on first use and then kept. */
  get localOpenId(): string {
    return storage.get(`${this.appId}@openId`) || this.#madeId || this.#makeLocalId();
  }

  async login(code: LoginCode): Promise<string | null> {
    if (code === (platform.platform?.account ?? null)) {
      this.canUseCloudStorage = false;
      this.fakeLogin();
      return null;
    }
    const reply = await this.#ask("login", { code, channel: "qmvx", version: this.appVersion });
    const answer = readJson<{ code: number; openid: string }>(reply);
    if (answer) console.log("sdk 登录成功");
    else console.error("sdk 登录失败", reply.code);
    if (answer?.code === 1 && answer.openid) {
      this.openId = answer.openid;
      this.canUseCloudStorage = true;
      storage.set("openId", this.openId);
    } else this.genOpenid();
    return this.openId;
  }

  fakeLogin(): void {
    this.genOpenid();
  }

  genOpenid(): void {
    const { localOpenId } = this;
    this.openId ||= localOpenId;
  }

  generateFingerprintID(): string {
    return deviceFingerprint();
  }

  async getToken(_code: LoginCode): Promise<string | null> {
    if (this.hasFreshToken) return this.token;
    const answer = readJson<{ code: number; data: { token: string; url: string } }>(await this.#ask("get/youxi/token"));
    if (answer?.code !== 0 || !answer.data) return null;
    return this.keepToken(answer.data.token, answer.data.url);
  }

  async getCloudStorage(key: string): Promise<unknown> {
    if (!this.openId) return null;
    const reply = await this.#ask("property/get2", { openId: this.openId, keys: key });
    if (!reply.ok) console.log(`${key} getCloudData fail ${reply.code}`);
    const text = readJson<{ data: Record<string, unknown> }>(reply)?.data?.[key];
    // Try plain JSON first, since it may contain a "%". URL-encoded JSON is never valid without decoding.
    return typeof text === "string" ? (parseOrNull(text) ?? parseOrNull(decodeLeniently(text))) : null;
  }

  setCloudStorage(key: string, value: string, force = false): void {
    if (!this.openId) return;
    const body = { appid: this.appId, openId: this.openId, key, val: encodeURIComponent(value) };
    const send = () => post(`${this.headerUrl}/api/property/put3`, body);
    this.cloudWrites.write({ key, value, isForced: () => force, send });
  }

  async checkWhiteList(): Promise<boolean> {
    return readJson<{ code: number }>(await this.#ask("white/config/info", { cid: "ips" }))?.code === 1;
  }

  async refreshWhiteList(): Promise<boolean> {
    if (!host.isBrowser) return true;
    return readJson<{ code: number }>(await this.#ask("white/config/refresh", { cid: "ips" }))?.code === 1;
  }

  async getRemoteCfg(): Promise<RemoteConfigs | null> {
    const reply = await this.#ask("game/config", { version: this.appVersion });
    const answer = reply.code === 200 ? readJson<{ data: Partial<RemoteConfigs> }>(reply) : null;
    if (!answer) {
      console.error(`xhr time Error: ${Math.max(0, reply.code)}`);
      return null;
    }
    const names = Object.keys(this.configs) as (keyof RemoteConfigs)[];
    if (answer.data) for (const name of names) this.configs[name] = answer.data[name] ?? "";
    console.log("云控：", this.configs);
    return this.configs;
  }

  async getRemoteTime(): Promise<Date | null> {
    if (host.isBrowser) return clock.date();
    const answer = await http.get(sdkSettings.timePageUrl, { timeLimit: TIME_LIMIT });
    const { status = 0, headers = undefined } = answer.outcome === "answered" ? answer : {};
    const date = status === 200 && headers?.get("Date");
    if (date) return new Date(date);
    console.error(`time page Error: ${status}`);
    return null;
  }

  postLog(_type: string, _data: unknown): void {}

  ApiSend(url: string, params: Query, ok?: Ok, fail?: Fail, method = "GET"): void {
    send(url, params, method).then((reply) => deliver(reply, ok, fail));
  }

  ApiPost(url: string, body: object, ok?: Ok, fail?: Fail): void {
    post(url, body).then((reply) => deliver(reply, ok, fail));
  }

  protected get hasFreshToken(): boolean {
    return Boolean(this.token) && Math.abs(clock.wallTime - this.tokenTime) < TOKEN_LIFE;
  }

  protected keepToken(token: string, host: string): string {
    Object.assign(this, { token, host, tokenTime: clock.wallTime });
    return token;
  }

  #ask(path: string, query?: Query): Promise<Reply> {
    return send(`${this.headerUrl}/api/${path}`, { appid: this.appId, ...query });
  }

  #makeLocalId(): string {
    const idFrom = (mark: string | number) => SdkCrypto.md5(`${this.appId}#${mark}#${sdkSettings.playerIdSalt}`);
    try {
      this.openId = idFrom(this.generateFingerprintID());
      console.log("本地生成openId");
    } catch (error) {
      console.warn("生成openId失败，使用备选方案: ", error);
      this.openId = idFrom(clock.wallTime);
    }
    this.#madeId = this.openId;
    storage.set(`${this.appId}@openId`, this.openId);
    return this.openId;
  }
}

/** The studio's own game API, for which the base class is written. */
export class GameApiService extends SdkService {}

function deliver(reply: Reply, ok?: Ok, fail?: Fail): void {
  if (reply.ok) ok?.(reply.text);
  else fail?.(reply.code, reply.text);
}
