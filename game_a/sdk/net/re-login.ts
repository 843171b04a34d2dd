/*
 * Fetches a fresh token from the platform and sends it in a login message if a login is due. A
 * `run` during a fetch does nothing. After a failed fetch or a refused send, `isNeeded` stays
 * true, so a later `run` tries again.
 */
import { platform } from "../facades";
import { proto } from "./schema";

/** Logs the player in again after a reconnection. */
export class ReLogin {
  isNeeded = false;
  #isFetching = false;

  constructor(private readonly send: (message: object) => boolean) {}

  async run(): Promise<void> {
    if (!this.isNeeded || this.#isFetching) return;
    this.#isFetching = true;
    const token = await fetchToken().catch((error) => console.error(error));
    this.#isFetching = false;
    if (typeof token === "string") this.isNeeded = !this.send(proto.C2S_Login.create({ token }));
    else console.error("获取登录code失败，无法自动登录");
  }
}

async function fetchToken(): Promise<string | null> {
  const code = (await platform.getLoginCode()) ?? null;
  const token = await platform.sdk.getToken(code);
  return code === null ? null : token;
}
