import { reportError } from "#engine/events";
import { clock } from "#engine/time";
import { Core } from "../core";
import type { Layer } from "../layer";
import { UI_PATH } from "../ui-path";
import type { ComponentBase } from "./component-base";
import { loadAwaited } from "./prefab-of";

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
  /**
   * For pages that the story needs. If the page can't be loaded now, it opens as soon as it can, unless `isWanted` returns
   * false in the meantime.
   */
  retries?: boolean;
  /**
   * This page stays until the new one is visible, but ignores clicks. It also closes if the new one can't be loaded. Use
   * it with `waits`.
   */
  replaces?: ComponentBase;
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
/** Longer than it takes on a slow line. A download that has stopped ends by itself, long before this. */
const MAX_LOAD_MS = 60_000;
const RETRY_MS = 3000;

/** Makes sure that only one page is opened at a time. */
export class OpenGate {
  isShut = false;
  #waiting: Waiting[] = [];
  #restsUntil = 0;
  /** Changes with each main scene. */
  #scene = {};

  constructor(
    /** Must not show the page any more once `isLate` returns true. */
    private readonly open: (request: OpenRequest, isLate: () => boolean) => Promise<ComponentBase | null>,
    /** Whether the page is already open and shows something else. */
    private readonly isTaken: (request: OpenRequest) => boolean,
    /** While there is no page, the loading screen tells the player about delays and failures. */
    private readonly hasPage: () => boolean,
  ) {}

  get isBusy(): boolean {
    return this.isShut || this.#waiting.length > 0;
  }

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

  /** Called when the scene changes. What the old one has requested no longer counts. */
  clear(): void {
    this.isShut = false;
    this.#restsUntil = 0;
    this.#scene = {};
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
    const [isFirst, scene] = [!this.hasPage(), this.#scene];
    const sign = clock.after(isFirst ? Infinity : PATIENCE_MS, () => Core.dialog.showLoading());
    const page = await this.#inTime(request);
    const end = () => {
      clock.cancel(sign);
      if (scene !== this.#scene) return;
      Core.dialog.hideLoading();
      this.isShut = false;
      this.callNext();
    };
    if (page?.arrival) page.arrival.then(end);
    else end();
    if (page || scene !== this.#scene) return page;
    if (!isFirst) Core.dialog.openToast("加载失败，请检查网络");
    request.replaces?.closePage();
    return request.retries ? this.#retry(request, scene) : null;
  }

  /** The player can go on playing until the page has been loaded. */
  async #retry(request: OpenRequest, scene: object): Promise<ComponentBase | null> {
    const isAwaited = () => scene === this.#scene && request.isWanted?.() !== false;
    await clock.sleep(RETRY_MS);
    await loadAwaited(request.path, isAwaited);
    return isAwaited() ? this.pass({ ...request, waits: true }) : null;
  }
}
