import { http } from "#engine/page";
import { clock } from "#engine/time";
import { AppPlatform } from "../../Platform/app-platform";
import { SETTINGS } from "../../Platform/settings";

interface Answer {
  /** 200, or 401 if the token was rejected; negative if there was no valid response. */
  code: number;
  msg?: string;
  data?: unknown;
  user?: BackendUser;
}

interface BackendUser {
  openId?: string;
}

const PATHS = {
  token: "auth/asynLogin",
  codeLogin: "ruoyi-ticktok/ticktok/Login",
  openIdLogin: "ruoyi-ticktok/ticktok/Obtain",
  video: "ruoyi-ticktok/ticktok/Video_Message",
};

const [DONE, REFUSED] = [200, 401];
const TRIES = 3;
const TIME_LIMIT_MS = 10_000;

/** Query parameters that an ad may add to the URL with which it opens the game. */
const CAMPAIGN_FIELDS =
  "aid userportrait adid clickid creativeid creativetype mpversion promotionid oaid callback userName advertiser_id projectid".split(
    " ",
  );

const FAILURES = {
  aborted: { code: -1002, msg: "请求被中止" },
  "network-error": { code: -1003, msg: "请求发生错误" },
  "time-out": { code: -1004, msg: "请求超时" },
};
const NONSENSE = { code: -1006, msg: "回包无效" };

/**
 * The client of a backend that records which ad campaign brought a player, and counts videos. It does nothing in builds
 * without the backend's URL. Requests and responses aren't logged, since they identify players.
 */
export class JqHttp {
  static readonly Ins = new JqHttp();

  #appId: string | null = null;
  #openId: string | null = null;
  #token: string | null = null;

  /** Call this first. */
  init(appId: string): void {
    if (SETTINGS.backend.startsWith("https://")) this.#appId = appId;
  }

  async codeLogin(code: string, callback?: (user: BackendUser | null) => void): Promise<void> {
    const query = AppPlatform.getLaunchOptionsSync_vabri().query ?? {};
    const user = await this.login(PATHS.codeLogin, { ...campaignOf(query), code, mp_id: this.#appId });
    callback?.(user);
  }

  openIdLogin(openid: string): Promise<BackendUser | null> {
    return this.login(PATHS.openIdLogin, { openid, mp_id: this.#appId });
  }

  async login(path: string, body: object, tries = TRIES): Promise<BackendUser | null> {
    const user = (await this.#exchange(path, body, tries))?.user ?? null;
    if (user) this.#openId = user.openId ?? null;
    return user;
  }

  async videoReport(): Promise<unknown> {
    return (await this.#exchange(PATHS.video, { openid: this.#openId, mp_id: this.#appId }))?.data;
  }

  /** Null if all attempts have failed, and in builds without a backend. */
  async #exchange(path: string, body: object, tries = TRIES): Promise<Answer | null> {
    if (this.#appId === null) return null;
    if (!this.#token) await this.#getToken();
    for (let left = tries; left > 0; left--) {
      const answer = await request(path, body, this.#token);
      if (answer.code === DONE) return answer;
      if (answer.code === REFUSED) await this.#getToken();
      else warnOf(path === PATHS.video ? "videoReport" : "login", answer.code);
    }
    return null;
  }

  async #getToken(): Promise<void> {
    const account = { username: SETTINGS.backendUser, password: SETTINGS.backendPassword };
    for (let left = TRIES; left > 0; left--) {
      const { code, data } = await request(PATHS.token, account, null);
      if (code !== DONE) {
        warnOf("token 请求", code);
        continue;
      }
      this.#token = (data as { access_token?: string } | undefined)?.access_token ?? null;
      return;
    }
  }
}

function warnOf(request: string, code: number): void {
  console.warn(`请求${request}出现非200状态码，重试中...`, code);
}

function campaignOf(query: Record<string, string>): object {
  if (!AppPlatform.is_KS_vabri())
    return Object.fromEntries(Object.entries(query).filter(([name]) => CAMPAIGN_FIELDS.includes(name)));
  const { unit_id: unitId, account_id: accountId, callback, campaign_id: campaignId } = query;
  return { userName: "", userportrait: "", unitId, accountId, callback, campaignId };
}

async function request(path: string, body: object, token: string | null): Promise<Answer> {
  const url = SETTINGS.backend + path;
  const headers: Record<string, string> = token ? { Authorization: token } : {};
  if (AppPlatform.is_KS_vabri()) return requestByHost({ url, data: body, header: headers, method: "POST" });
  const answer = await http.post(url, body, { headers, timeLimit: TIME_LIMIT_MS });
  if (answer.outcome !== "answered") {
    const failure = FAILURES[answer.outcome];
    console.error(url, failure.msg);
    return failure;
  }
  if (answer.status !== DONE) return { code: -1005, msg: `请求失败，状态码：${answer.status}` };
  try {
    return checked(JSON.parse(answer.text));
  } catch {
    return NONSENSE;
  }
}

const checked = (answer: Partial<Answer> | null | undefined): Answer =>
  typeof answer?.code === "number" ? (answer as Answer) : NONSENSE;

/** On Kuaishou, pages can only send requests through the host. */
async function requestByHost(request: object): Promise<Answer> {
  const ks = AppPlatform.object<{ request(request: object): void }>();
  const answered = new Promise<Answer>((answer) =>
    ks?.request({
      ...request,
      success: ({ data }: { data?: Answer }) => answer(checked(data)),
      fail: () => answer({ code: -1001, msg: "请求失败" }),
    }),
  );
  const late = clock.sleep(TIME_LIMIT_MS).then(() => FAILURES["time-out"]);
  return Promise.race([answered, late]);
}
