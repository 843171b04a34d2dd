import type { LoginCode } from "../../host/platform-adapter";
import { type Asks, answerOf } from "./answer-of";

export interface HostWithLogin {
  login: Asks<object, { code?: string; errMsg?: string }>;
}

/** Null after a failure, which is logged with the host's name. */
export async function loginCode(base: HostWithLogin, name = ""): Promise<LoginCode> {
  try {
    const { code, errMsg } = await answerOf<{ code?: string; errMsg?: string }>((on) => base.login(on));
    if (!code) console.log(`${name}登录失败！`, errMsg);
    return code || null;
  } catch (error) {
    console.log(`${name}登录失败！`, error);
    return null;
  }
}
