import { reportError } from "#engine/events";
import { clock } from "#engine/time";
import { Core } from "../core";
import type { Layer } from "../layer";
import { UI_PATH } from "../ui-path";
import type { ComponentBase } from "./component-base";

export interface OpenOptions {
  /** If another page is being opened, wait for it. Without this option the request is dropped then. */
  waits?: boolean;
  /**
   * What the page will show, for example a certain reward. If it currently shows something else, the request waits
   * until it is closed.
   */
  about?: unknown;
  /** Called when it is the turn of a waiting request. Return false if the page is no longer needed. */
  isWanted?: () => boolean;
}

export interface OpenRequest extends OpenOptions {
  layer: Layer;
  path: string;
}

interface Waiting {
  request: OpenRequest;
  answer(page: ComponentBase | null): void;
}

/** Requests for these pages always wait: if they were dropped, a paid reward would be lost, or the story would stop. */
const NEVER_DROPPED: ReadonlySet<string> = new Set([
  UI_PATH.GetItemPage,
  UI_PATH.JadeSlicingResultPage,
  UI_PATH.JadeSculptureResultPage,
  UI_PATH.BlowResultPage,
  UI_PATH.AuctionEnterPage,
  UI_PATH.AuctionItemDetailPage,
  UI_PATH.AuctionResultPage,
  UI_PATH.AuctionAccidentPage,
  UI_PATH.DialoguePage2,
  UI_PATH.PlotDialoguePage,
  UI_PATH.ChatMemoryPage,
  UI_PATH.GuidePage,
]);

/** After this time something shows that the page is loading. */
const PATIENCE_MS = 500;
const MAX_LOAD_MS = 15_000;

/** Makes sure that only one page is opened at a time. */
export class OpenGate {
  isShut = false;
  #waiting: Waiting[] = [];
  #restsUntil = 0;

  constructor(
    /** Must not show the page any more once `isLate` returns true. */
    private readonly open: (request: OpenRequest, isLate: () => boolean) => Promise<ComponentBase | null>,
    /** Whether the page is already open and shows something else. */
    private readonly isTaken: (request: OpenRequest) => boolean,
    /** While there is no page, the loading screen tells the player about delays and failures. */
    private readonly hasPage: () => boolean,
  ) {}

  /** Null if the request was dropped, or the page couldn't be opened. */
  async pass(request: OpenRequest): Promise<ComponentBase | null> {
    const waits = request.waits ?? NEVER_DROPPED.has(request.path);
    if (!waits) return this.isShut ? null : this.#run(request);
    if (this.#waiting.length === 0 && this.#isFreeFor(request)) return this.#run(request);
    const isAsked = this.#waiting.some(
      ({ request: { path, about } }) => path === request.path && about === request.about,
    );
    return isAsked ? null : new Promise((answer) => this.#waiting.push({ request, answer }));
  }

  /** Processes the waiting requests. This happens a moment later, after the code that awaited the last page has run. */
  callNext(): void {
    clock.after(0, () => {
      const [next] = this.#waiting;
      if (!next || !this.#isFreeFor(next.request)) return;
      this.#waiting.shift();
      if (next.request.isWanted?.() !== false) return void this.#run(next.request).then(next.answer);
      next.answer(null);
      this.callNext();
    });
  }

  /** Pages that are never dropped now wait for this time. Others aren't affected. */
  rest(seconds: number): void {
    this.#restsUntil = clock.now + seconds * 1000;
    clock.after(seconds * 1000, () => this.callNext());
  }

  #isFreeFor(request: OpenRequest): boolean {
    const isResting = clock.now < this.#restsUntil && NEVER_DROPPED.has(request.path);
    return !this.isShut && !isResting && !this.isTaken(request);
  }

  clear(): void {
    this.#restsUntil = 0;
    for (const { answer } of this.#waiting.splice(0)) answer(null);
  }

  #inTime(request: OpenRequest): Promise<ComponentBase | null> {
    return new Promise((answer) => {
      let isLate = false;
      const end = (page: ComponentBase | null) => {
        isLate = true;
        clock.cancel(limit);
        answer(page);
      };
      const limit = clock.after(MAX_LOAD_MS, () => end(null));
      this.open(request, () => isLate).then(end, (error) => {
        reportError(error);
        end(null);
      });
    });
  }

  /** The gate stays shut until the page is visible, but its opener gets it before. */
  async #run(request: OpenRequest): Promise<ComponentBase | null> {
    this.isShut = true;
    const isFirst = !this.hasPage();
    const sign = clock.after(isFirst ? Infinity : PATIENCE_MS, () => Core.dialog.showLoading());
    const page = await this.#inTime(request);
    const end = () => {
      clock.cancel(sign);
      Core.dialog.hideLoading();
      this.isShut = false;
      this.callNext();
    };
    if (page?.arrival) page.arrival.then(end);
    else end();
    if (!page && !isFirst) Core.dialog.openToast("加载失败，请检查网络");
    return page;
  }
}
