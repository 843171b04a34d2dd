// @unseen: its texts are for the log.
import { Component } from "#engine/node";
import { host, md5, page, watchUncaught } from "#engine/page";
import { clock } from "#engine/time";
import { Vq } from "../vq";

/** The thrown value, which may be anything. */
type Raised = { message?: unknown; stack?: unknown; reason?: Raised; preventDefault?(): void } | null | undefined;
type Hook = (listener: (raised: Raised) => void) => void;

interface HostWithErrors {
  onError: Hook;
  offError: Hook;
  onUnhandledRejection?: Hook;
  offUnhandledRejection?: Hook;
  getLogManager?(): { error(text: string): void };
}

const UNCAUGHT = "同步代码错误";
const UNHANDLED = "异步Promise错误";

/** Converts uncaught errors to log records, once a listener is registered. */
export class GlobalErrorHandler extends Component {
  #withdraw?: () => void;

  registerMultiPlatformErrorListener(): void {
    if (host.id === "BYTEDANCE_MINI_GAME") this.#withdraw ??= this.#watchByteDance();
    else if (host.id === "WECHAT_GAME") this.#withdraw ??= this.#watchWeChat();
    else this.#withdraw ??= this.#watchPage();
  }

  handleGlobalError(type: string, error: unknown): void {
    const record = {
      platform: this.getPlatformName(),
      type,
      message: (error as Raised)?.message || "未知错误",
      stack: (error as Raised)?.stack || "无调用栈信息",
      time: clock.date().toLocaleString(),
      version: Vq.config.game?.version,
      // Tells players apart, but gives no access to their cloud values.
      openid: Vq.sdk?.openId && md5(Vq.sdk.openId),
    };
    for (const [name, value] of Object.entries(record)) console.error(`${name}：${value}`);
    this.reportErrorToServer(record);
  }

  /** Only one host supports this log. */
  reportErrorToServer(record: object): void {
    page.global<HostWithErrors>("tt")?.getLogManager?.().error(JSON.stringify(record));
  }

  getPlatformName(): string {
    if (host.id === "BYTEDANCE_MINI_GAME") return "抖音小游戏";
    if (host.id === "WECHAT_GAME") return "微信小游戏";
    return host.isBrowser ? "浏览器" : "其他平台";
  }

  override onDestroy(): void {
    this.#withdraw?.();
    console.log(`[全局错误监听] 已关闭，当前平台：${this.getPlatformName()}`);
  }

  #watchByteDance(): () => void {
    const take = (type: string, error: Raised, event: Raised) => {
      this.handleGlobalError(type, error);
      event?.preventDefault?.();
    };
    return watchHost(
      "tt",
      (error) => take(UNCAUGHT, error, error),
      (event) => take(UNHANDLED, event?.reason, event),
    );
  }

  #watchWeChat(): () => void {
    return watchHost(
      "wx",
      (error) => this.handleGlobalError(UNCAUGHT, { message: error, stack: error }),
      (event) => this.handleGlobalError(UNHANDLED, event?.reason),
    );
  }

  /** In development it listens until the page is closed. */
  #watchPage(): () => void {
    const withdraw = watchUncaught(
      (error) => this.handleGlobalError(UNCAUGHT, error),
      (reason) => this.handleGlobalError(UNHANDLED, reason),
    );
    return import.meta.env.DEV ? () => {} : withdraw;
  }
}

function watchHost(name: string, onError: (error: Raised) => void, onRejection: (event: Raised) => void): () => void {
  const api = page.global<HostWithErrors>(name);
  api?.onError(onError);
  api?.onUnhandledRejection?.(onRejection);
  return () => {
    api?.offError(onError);
    api?.offUnhandledRejection?.(onRejection);
  };
}
