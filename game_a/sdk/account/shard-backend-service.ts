import { storage } from "#engine/page";
import { SaveType } from "../enums";
import { login } from "../facades";
import type { LoginCode } from "../host/platform-adapter";
import { sdkSettings } from "../settings";
import { parseOrNull, post, type Reply, readJson } from "./requests";
import { SdkService } from "./sdk-service";

interface ShardLogin {
  data: { token: string; url: string; openid: string };
}

const type = SaveType.SaveType_GameSaveInfo;

/** Logs in at the game server or the sharded backend, and stores cloud values on the host that the backend assigns. */
export class ShardBackendService extends SdkService {
  override headerUrl = sdkSettings.shardUrl;

  override async login(code: LoginCode): Promise<string> {
    this.openId = storage.get(this.#serverIdKey) ?? "";
    if (code) return login.use_server ? this.#loginAtServer(code) : this.#loginAtBackend(code);
    console.log("vq sdk 无token， 登录失败， 本地模拟登陆");
    return this.loginLocally();
  }

  override async getToken(code: LoginCode, shardnumber = 1): Promise<string | null> {
    if (!login.use_server) return code;
    if (this.hasFreshToken) {
      console.log("使用现有token");
      return this.token;
    }
    const reply = await this.#askForLogin(code, shardnumber);
    if (reply.ok) console.log("vq sdk 获取token");
    else console.error("vq sdk 获取token失败", reply.code);
    const data = readJson<ShardLogin>(reply)?.data;
    return data?.token ? this.keepToken(data.token, data.url) : "";
  }

  override async getRemoteCfg(): Promise<null> {
    return null;
  }

  override async getCloudStorage(key: string): Promise<unknown> {
    if (!this.openId || !this.canUseCloudStorage) return null;
    const reply = await post(`https://${this.host}/query`, { data: { id: key, type }, token: this.token });
    if (!reply.ok) console.log(`${key} getCloudData fail ${reply.code}`);
    const answer = readJson<{ success: boolean; data: { data: string } }>(reply);
    return answer?.success ? parseOrNull(answer.data?.data) : null;
  }

  override setCloudStorage(key: string, value: string, force = false): void {
    if (!this.canUseCloudStorage) return;
    const send = () => post(`https://${this.host}/save`, { data: { id: key, type, data: value }, token: this.token });
    this.cloudWrites.write({ key, value, isForced: (lastWrite) => force && lastWrite > 2, send });
  }

  override postLog(logType: string, logData: unknown): void {
    this.ApiPost(
      `${sdkSettings.shardUrl}/backend/log`,
      { logType: `${logType}@${this.appId}`, logData },
      (text) => console.log("postLog success", text),
      (code) => console.log(`postLog fail ${code}`),
    );
  }

  protected loginLocally(): string {
    this.canUseCloudStorage = false;
    this.fakeLogin();
    return this.openId;
  }

  get #serverIdKey(): string {
    return `${this.appId}@sever_openId`;
  }

  async #loginAtServer(token: string): Promise<string> {
    login.loginData = { account: token, platform: login.loginType };
    const reply = await login.rpc?.login({ token }).catch((error) => console.error(error));
    if (reply?.login_result !== 1 || !reply.login_info) {
      if (reply) console.error("vq server  登陆失败");
      this.loginLocally();
      return "";
    }
    const { openId, isAccept: sidebarReward, totalDays: loginDayCnt, lastLoginTime } = reply.login_info;
    console.warn("vq server 登陆成功");
    Object.assign(login.loginData, {
      account: openId,
      openId,
      sidebarReward,
      loginDayCnt,
      lastLoginTime,
      isLogin: true,
    });
    return this.#acceptPlayer(openId);
  }

  async #loginAtBackend(code: string): Promise<string> {
    const reply = await this.#askForLogin(code, 1);
    const answer = readJson<ShardLogin>(reply);
    if (answer) console.log("sdk 登录成功");
    else console.error("sdk 登录失败", reply.code);
    if (!answer?.data?.token) {
      this.genOpenid();
      return this.openId;
    }
    this.token = answer.data.token;
    this.host = answer.data.url;
    return this.#acceptPlayer(answer.data.openid);
  }

  #askForLogin(code: LoginCode, shardnumber: number): Promise<Reply> {
    return post(`${sdkSettings.shardUrl}/backend/login`, { appid: this.appId, code, shardnumber });
  }

  #acceptPlayer(openId: string): string {
    this.openId = openId;
    this.canUseCloudStorage = true;
    storage.set(this.#serverIdKey, openId);
    return openId;
  }
}
