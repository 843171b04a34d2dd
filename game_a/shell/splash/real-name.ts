// Not on the first screen: @late
import { Component, registerComponent } from "#engine/node";
import { host, http } from "#engine/page";
import type { Button, EditBox } from "#engine/widgets";
import { compliance, consent } from "./compliance";
import { SafeTime } from "./safe-time";
import { SETTINGS } from "./settings";
import { SplashHelper } from "./splash-helper";

const TIME_LIMIT = 10_000;
const ID_LENGTH = 18;
/** Eighteen years, as the difference between two dates written like 20260131. */
const OF_AGE = 180000;
const FAILED = "认证失败！";

interface Verdict {
  code?: number | string;
  data?: { result?: number | string; birthday?: string };
}

/** Asks for the player's name and ID number, and admits only players of 18 and older. */
export class RealName extends Component {
  inputName!: EditBox;
  inputNumber!: EditBox;
  commitBtn!: Button;

  #isAsking = false;
  /** Whether the last age check failed because today's date was unknown. */
  #isUndecided = false;

  override start(): void {
    this.commitBtn.node.on("click", this.OnCommit, this);
  }

  async OnCommit(): Promise<void> {
    if (this.#isAsking) return;
    this.#isAsking = true;
    await this.#commit().finally(() => {
      this.#isAsking = false;
    });
  }

  async CheckAge(): Promise<void> {
    const { birthday } = consent;
    const today = await SafeTime.getDateNum();
    this.#isUndecided = today === null;
    if (today === null) {
      // Shows the panel, so that the player can try again.
      this.node.active = true;
      toast(FAILED);
    } else if (birthday && today - Number(birthday) >= OF_AGE) {
      this.node.active = false;
      compliance.emit("StartGame");
    } else toast("您未满18周岁,禁止进入游戏！");
  }

  /** Calls back only with the text of a reply that has status 200. */
  async CommitInfo(form: string, onReply: (text: string) => unknown): Promise<void> {
    const headers = {
      "Content-Type": "application/x-www-form-urlencoded; charset=UTF-8",
      Authorization: `APPCODE ${SETTINGS.appcode}`,
    };
    const reply = await http.post(`${SETTINGS.idService}/idcard/validate`, form, { headers, timeLimit: TIME_LIMIT });
    const { status, text } = reply.outcome === "answered" ? reply : { status: 0, text: "" };
    if (status === 200) return void (await onReply(text));
    console.error(`HTTP Error: ${status}`);
    toast(read<{ msg?: string }>(text)?.msg || FAILED);
  }

  async #commit(): Promise<void> {
    if (consent.birthday) return this.#isUndecided ? this.CheckAge() : toast("不能重复认证！");
    const [name, number] = [this.inputName.text, this.inputNumber.text];
    if (name.length < 2 || number.length !== ID_LENGTH) return toast("输入错误，请重新输入");
    if (host.isBrowser) {
      console.log("网页直接返回成功");
      if (!consent.keepBirthday(number.slice(6, 14))) return toast(FAILED);
      toast("认证成功！");
      return this.CheckAge();
    }
    const form = `idCardNo=${encodeURIComponent(number)}&name=${encodeURIComponent(name)}`;
    await this.CommitInfo(form, (text) => this.#hear(read<Verdict>(text)));
  }

  async #hear(verdict: Verdict | null): Promise<void> {
    const { code, data } = verdict ?? {};
    if (Number(code) !== 200) return toast(FAILED);
    const result = String(data?.result);
    if (result === "1") return toast("身份证号与姓名信息不匹配！");
    if (result !== "0") return toast("查无记录");
    if (!consent.keepBirthday(data?.birthday)) return toast(FAILED);
    toast("认证成功！");
    if (await this.wait(1)) await this.CheckAge();
  }
}

function toast(text: string): void {
  void SplashHelper.ShowToast(text);
}

/** Null if the text isn't a JSON object. */
function read<Reply extends object>(text: string): Reply | null {
  try {
    const reply = JSON.parse(text);
    return typeof reply === "object" ? reply : null;
  } catch {
    return null;
  }
}

registerComponent("RealName", RealName);
