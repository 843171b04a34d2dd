import { reportError } from "#engine/events";
import type { Node } from "#engine/node";
import { clock } from "#engine/time";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import { Core } from "../core";
import { LAYER, type Layer } from "../layer";
import { UI_PATH } from "../ui-path";
import { pageArrived, shownWith } from "./arrivals";
import { CLOSE_TYPE, ComponentBase } from "./component-base";
import { type Layers, makeLayers } from "./layers";
import { OpenGate, type OpenOptions, type OpenRequest } from "./open-gate";
import { classOf, loadPrefab } from "./prefab-of";

/** When the last window has closed, the first of these pages that is open is notified. */
const MAIN_PAGES = [
  [UI_PATH.HousePage, "回到房间", COMMAND_TYPE.backToHouse],
  [UI_PATH.SlumPage, "回到贫民区", COMMAND_TYPE.backToSlumPage],
  [UI_PATH.RichAreaPage, "回到富人区", COMMAND_TYPE.backToRichArea],
  [UI_PATH.RefugePage, "回到避难所", COMMAND_TYPE.backToRefuge],
] as const;

const TICK_MS = 16;

/** Opens and closes pages by their paths, and adds widgets. */
export class UiMgr {
  static readonly Ins = new UiMgr();

  #layers: Layers = new Map();
  /**
   * Open pages in the order of opening. It may also contain pages that are closing, and widgets whose page was
   * destroyed.
   */
  #recorded = new Map<string, Node>();
  readonly #closing = new WeakMap<Node, Promise<void>>();
  readonly #shown = new WeakMap<Node, unknown>();
  readonly #gate = new OpenGate(
    (request, isLate) => this.#open(request, isLate),
    ({ path, about }) => {
      const node = this.#recorded.get(path);
      return node?.isValid === true && this.#shown.get(node) !== about;
    },
    () => this.#recorded.size > 0,
  );

  /** Called whenever the main scene is loaded. Forgets the pages of the old scene. */
  init(): void {
    this.#recorded = new Map();
    this.#gate.clear();
    this.#layers = makeLayers();
  }

  /** Whether a page is loading, or isn't shown yet. No further clicks are accepted then. */
  get isOpening(): boolean {
    return this.#gate.isShut;
  }

  /**
   * Returns null if the request was dropped, or the page couldn't be opened. Otherwise the caller must call `init` at
   * once.
   */
  openPage<Page extends ComponentBase = ComponentBase>(
    layer: Layer,
    path: string,
    options?: OpenOptions,
  ): Promise<Page | null> {
    if (options?.replaces) options.replaces.bOnClose = true;
    return this.#gate.pass({ ...options, layer, path }) as Promise<Page | null>;
  }

  /** Resolves when no page is opening, and none waits for its turn. */
  async settled(): Promise<void> {
    while (this.#gate.isBusy) await clock.sleep(TICK_MS);
  }

  /** Dialogues, rewards and hints now wait for this time. */
  rest(seconds: number): void {
    this.#gate.rest(seconds);
  }

  /**
   * Resolves when the page has closed. `node` selects one of several with the same path. If `start` is given, the page
   * only ignores clicks until then.
   */
  closePage(path: string, node = this.#recorded.get(path), start?: Promise<void>): Promise<void> {
    if (!node) return Promise.resolve();
    const closing = this.#closing.get(node) ?? this.#close(path, node, start);
    this.#closing.set(node, closing);
    return closing;
  }

  clearPages(): void {
    for (const path of [...this.#recorded.keys()]) this.closePage(path);
  }

  /** Never resolves if the widget can't be loaded, or `parent` was destroyed in the meantime. */
  addUI<Widget extends ComponentBase = ComponentBase>(parent: Node, path: string): Promise<Widget> {
    return new Promise((answer) => {
      shownWith(loadPrefab(path)).then((prefab) => {
        const widget = prefab && parent.isValid && this.#attach(prefab.instantiate(), parent, path);
        if (widget) answer(widget as Widget);
      });
    });
  }

  getLayer(name: string): Node | null {
    return this.#layers.get(name as Layer) ?? null;
  }

  addToUiDict(path: string, node: Node): void {
    if (!this.#findOpen(path)) this.#recorded.set(path, node);
  }

  isExistPage(paths: string | readonly string[]): boolean {
    return [paths].flat().some((path) => this.#recorded.has(path));
  }

  get currWindowNum(): number {
    const windows = this.getLayer(LAYER.WINDOW_LAYER);
    return [...this.#recorded.values()].filter((node) => node.isValid && node.active && node.parent === windows).length;
  }

  isExistWindowPage(): boolean {
    return this.currWindowNum > 0;
  }

  /** Notifies the main page after the last window has closed. */
  isBackToMainLayer(): void {
    const page = this.isExistWindowPage() ? undefined : MAIN_PAGES.find(([path]) => this.#recorded.has(path));
    if (!page) return;
    const [, words, command] = page;
    console.log(words);
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, command);
  }

  /**
   * Stops drawing pages that aren't complete yet, and everything below a page that covers the screen. Their components
   * are still updated.
   */
  refreshCovered(): void {
    let isCovered = false;
    const pages = [...this.#layers.values()].flatMap((layer) => layer.children);
    for (const node of pages.reverse()) {
      const page = node.getComponent(ComponentBase);
      node.visible = !isCovered && !page?.arrival;
      isCovered ||= Boolean(page?.bCoverScreen && page.bStandOpen);
    }
  }

  /** The page's node, unless it was destroyed or is closing. */
  #findOpen(path: string): Node | undefined {
    const node = this.#recorded.get(path);
    return node?.isValid && !this.#closing.has(node) ? node : undefined;
  }

  async #open({ layer, path, about, replaces }: OpenRequest, isLate: () => boolean): Promise<ComponentBase | null> {
    const layers = this.#layers;
    const prefab = await loadPrefab(path);
    if (!prefab || isLate() || layers !== this.#layers) return null;
    const ground = this.getLayer(layer);
    if (!ground) {
      console.error(`层级${layer}不存在`);
      return null;
    }
    const arrival = pageArrived();
    this.#closeReplaced(layer, path, arrival);
    if (replaces?.uiPath) this.closePage(replaces.uiPath, replaces.node, arrival);
    const known = this.#findOpen(path);
    const node = known ?? prefab.instantiate();
    this.#recorded.set(path, node);
    this.#shown.set(node, about);
    const page = this.#attach(node, ground, path, true);
    if (!page) {
      this.#recorded.delete(path);
      return null;
    }
    if (!known && !page.bAppearAtOnce) {
      page.arrival = arrival;
      node.freeze();
      arrival.then(() => node.thaw());
    }
    this.refreshCovered();
    if (layer === LAYER.WINDOW_LAYER) {
      const { buildingId } = page;
      Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishOpenWindowPage, { buildingId, uiPath: path });
    }
    return page;
  }

  #attach(node: Node, parent: Node, path: string, isPage = false): ComponentBase | null {
    node.name = classOf(path);
    const component = node.getComponent<ComponentBase>(node.name);
    if (!component) {
      console.error(`The layout of "${path}" has no component "${node.name}" on its root`);
      node.destroy();
      return null;
    }
    if (isPage) component.uiPath = path;
    parent.addChild(node);
    node.active = true;
    return component;
  }

  /** Opening a main page closes all others, and opening a window all dialogs, as soon as the new page is shown. */
  #closeReplaced(layer: Layer, path: string, arrival: Promise<void>): void {
    const isDisplaced = ({ name }: Node, ground: string) => {
      if (layer === LAYER.MAIN_LAYER) return ground !== LAYER.TOP_LAYER && name !== classOf(path);
      return layer === LAYER.WINDOW_LAYER && ground === LAYER.DIALOG_LAYER;
    };
    for (const [other, node] of [...this.#recorded]) {
      const { parent } = node;
      if (parent && this.getLayer(parent.name) === parent && isDisplaced(node, parent.name))
        this.closePage(other, node, arrival);
    }
  }

  async #close(path: string, node: Node, start?: Promise<void>): Promise<void> {
    const layers = this.#layers;
    const hadGone = !node.isValid;
    const page = node.getComponent(ComponentBase);
    if (page) page.bOnClose = true;
    if (start) await start;
    const type = (await page?.closePageByUiMgr().catch(reportError)) ?? CLOSE_TYPE.destroy;
    this.#closing.delete(node);
    if (type === CLOSE_TYPE.destroy) {
      node.destroy();
      if (this.#recorded.get(path) === node) this.#recorded.delete(path);
    }
    if (hadGone || layers !== this.#layers) return;
    this.isBackToMainLayer();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.closePage);
    this.#gate.callNext();
  }
}
