import { pagePerfBegin, pagePerfMark } from "../debug/page-perf";

export type HomeViewPage = "buy" | "edit" | "sell" | "intro";

export interface PageView {
  onEnter(): unknown;
  /** Called before the page is left, to finish work that must not be lost. */
  flushBeforePageExit?(): Promise<unknown>;
  onExit(): unknown;
}

export interface PageHost {
  getPageView(page: HomeViewPage): PageView | null;
  showPage(page: HomeViewPage): void;
  onPageEntered(page: HomeViewPage): void;
  delay(seconds: number): Promise<void>;
}

/** Seconds between showing a page and entering it. */
const PAGE_DELAY = 0.33;

/**
 * Switches pages one at a time. If several are requested the last one wins; those in between are neither entered nor
 * left.
 */
export class PageSwitcher {
  #wanted: HomeViewPage = "intro";
  #requests = 0;
  #isSwitching = false;

  constructor(private readonly host: PageHost) {}

  request(page: HomeViewPage): void {
    if (page === this.#wanted) {
      console.log("尝试进入同一个页面", page);
      return;
    }
    console.log("进入了", page);
    pagePerfBegin(page, "changePage开始");
    const left = this.#wanted;
    this.#wanted = page;
    this.#requests++;
    if (!this.#isSwitching) void this.#switchFrom(this.host.getPageView(left));
  }

  async #switchFrom(left: PageView | null): Promise<void> {
    this.#isSwitching = true;
    if (left?.flushBeforePageExit) await attempt(() => left.flushBeforePageExit?.());
    void attempt(() => left?.onExit());
    pagePerfMark("上一页 onExit 完成");
    let answered: number;
    do {
      answered = this.#requests;
      this.host.showPage(this.#wanted);
      await this.host.delay(PAGE_DELAY);
    } while (answered !== this.#requests);
    this.#isSwitching = false;
    this.#enter(this.#wanted);
  }

  #enter(page: HomeViewPage): void {
    pagePerfMark(`切页动画 delay(${PAGE_DELAY}) 结束`);
    console.log(`[HomeView] 进入页面 ${page} → 调用 onEnter`);
    void attempt(() => this.host.getPageView(page)?.onEnter());
    pagePerfMark("onEnter 同步返回");
    console.log(`[HomeView] 进入页面 ${page} ← onEnter 完成`);
    this.host.onPageEntered(page);
  }
}

/** Logs errors of a page's hooks, so that a broken page doesn't block the others. */
async function attempt(hook: () => unknown): Promise<void> {
  try {
    await hook();
  } catch (error) {
    console.error("[HomeView]", error);
  }
}
