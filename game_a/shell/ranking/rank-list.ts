import { Component, registerComponent } from "#engine/node";
import { page } from "#engine/page";
import type { CanvasView } from "#engine/widgets";

interface Answers {
  success(): void;
  fail(error: unknown): void;
}

interface RankingHost {
  checkSession(answers: Answers): void;
  login(answers: Answers): void;
  getOpenDataContext(): { canvas?: HTMLCanvasElement; postMessage(message: object): void };
}

const host = page.global<RankingHost>("wx") ?? page.global<RankingHost>("tt");

/** Shows the friends' ranking, which a program of the host draws at the game's request. */
export class RankList extends Component {
  static #loaded: RankList | null = null;

  sub: CanvasView | null = null;

  /** Number of the latest request. */
  #request = 0;

  /** The one that was loaded last. */
  static get Inst(): RankList | null {
    return RankList.#loaded;
  }

  override onLoad(): void {
    RankList.#loaded = this;
    this.hide();
  }

  override start(): void {
    this.#showDrawing(true);
  }

  override onDestroy(): void {
    if (RankList.#loaded === this) RankList.#loaded = null;
  }

  /** Appears after the host has checked the player's login, unless `hide` is called before. */
  async show(data: unknown): Promise<void> {
    if (!host) {
      console.log("当前平台没有好友排行榜");
      return;
    }
    const request = ++this.#request;
    this.#showDrawing(true);
    await renewLogin(host);
    if (request !== this.#request || !this.isValid) return;
    const context = host.getOpenDataContext();
    if (this.sub) this.sub.canvas = context.canvas ?? null;
    this.node.active = true;
    context.postMessage({ event: "friend", key: "level", data });
  }

  hide(): void {
    this.#request++;
    this.#showDrawing(false);
    this.node.active = false;
  }

  #showDrawing(isShown: boolean): void {
    if (this.sub) this.sub.enabled = isShown;
  }
}

/** The ranking is shown even if this fails. */
async function renewLogin(host: RankingHost): Promise<void> {
  if (await succeeds((answers) => host.checkSession(answers), "session 已过期，需要重新登录"))
    console.log("session 未过期");
  else if (await succeeds((answers) => host.login(answers), "登录失败")) console.log("登录成功");
}

/** Logs a failure with the host's error. */
function succeeds(ask: (answers: Answers) => void, failure: string): Promise<boolean> {
  return new Promise((done) => {
    const fail = (error: unknown) => {
      console.log(failure, error);
      done(false);
    };
    ask({ success: () => done(true), fail });
  });
}

registerComponent("RankList", RankList);
