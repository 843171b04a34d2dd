import { guard } from "#engine/events";
import { Alignment } from "#engine/layout";
import type { Point } from "#engine/math";
import { Component, type ComponentKind, type Node } from "#engine/node";
import { type Easing, ease, scaled, stopTweens, tween } from "#engine/time";
import { Core } from "../core";
import type { BUILDING_ID } from "../enums";
import type { CenterMgrBase } from "../messages/center-mgr-base";
import type { Message } from "../messages/message";
import { buildPage } from "./arrivals";
import { ReferenceCollector } from "./reference-collector";

/** What happens to a page's node when it closes. */
export enum CLOSE_TYPE {
  destroy = 1,
  /** The node is kept, and shown again when the page is next opened. */
  hide,
}

export interface ComponentInitOptions<Data = unknown> {
  data?: Data;
  /** Called when the page starts to open. */
  openStartCb?: () => unknown;
  /** Called when the page is completely open. */
  openCb?: () => unknown;
  /** Called when the page has closed. */
  closeCb?: () => unknown;
  /** Called by the page when the player has completed what it is for. */
  completeCb?: () => unknown;
  parent?: Node;
  position?: Point;
  /** If true, further calls of `init` only replace data and callbacks. */
  bOnlyOnceInit?: boolean;
}

const MASK_OPACITY = 220;
const CLICK_INTERVAL = 0.2;
const MOVE_SECONDS = 0.3;
const SMALL = 0.5;

/** Child nodes that not every page has. */
const OPTIONAL = ["mainLayer", "mask"];

/**
 * The base class of pages, list cells and widgets. The page manager sets the `uiPath` of pages: it keeps track of them,
 * their child "mainLayer" is scaled when they open and close, and the save record is written when they are closed.
 */
export class ComponentBase<Data = unknown> extends Component {
  /** Gives access to the layout's nodes whose names start with "$". */
  readonly rc = this.node.getComponent(ReferenceCollector) ?? this.node.addComponent(ReferenceCollector);
  uiPath?: string;
  /** The data that was passed to `init`. */
  data = undefined as Data;
  openStartCb?: () => unknown;
  openCb?: () => unknown;
  closeCb?: () => unknown;
  completeCb?: () => unknown;
  bOpenAction = true;
  closeType = CLOSE_TYPE.destroy;
  centerMgr?: CenterMgrBase;
  /** Set by pages that belong to a building. */
  buildingId?: BUILDING_ID;
  /** Set by pages that hide everything below them, which then isn't drawn. */
  bCoverScreen = false;
  /** Whether the page is completely open: neither opening nor closing. */
  bStandOpen = false;
  bFinishInit = false;
  /** Set by pages that may be visible before they have everything that they ask for. */
  bAppearAtOnce = false;
  /** Set until the page has what it asked for. Meanwhile it is invisible, and no time passes for it. */
  arrival?: Promise<void>;
  /** Set while the page closes. Clicks are ignored then. */
  bOnClose = false;
  currForbidBtnClickTime = 0;

  override onLoad(): void {
    this.initNode();
    this.initBtnEvent();
    this.initTouchEvent();
    if (this.receiveMessage !== ComponentBase.prototype.receiveMessage) this.setCenterManager(Core.hub);
  }

  override start(): void {
    if (!this.bFinishInit) this.#build();
    this.openPage();
    const mask = this.findNode("mask");
    if (mask) mask.opacity = MASK_OPACITY;
  }

  override update(dt: number): void {
    this.refreshForbidBtnClickTime(dt);
  }

  override onDestroy(): void {
    this.removeReceiver(this);
    Core.printer.endDestroyed();
    if (this.uiPath) Core.data.save();
  }

  /** Called when a pool returns this node. */
  reuse(..._args: unknown[]): void {
    this.resetNode();
  }

  /** Called when this node is given back to a pool. */
  unuse(): void {
    this.removeReceiver(this);
  }

  /** Override it to look up nodes and register event handlers. Called once. */
  initNode(): void {}
  initBtnEvent(): void {}
  initTouchEvent(): void {}

  /** Override these two to read tables and the save record, and to display them. Called by each `init`. */
  initData(): void {}
  initView(): void {}

  /** Must be called right after a page was opened, before its first frame, to pass its data. */
  init(options: ComponentInitOptions<Data> = {}): void {
    const { data, openStartCb, openCb, closeCb, completeCb, parent, position, bOnlyOnceInit = false } = options;
    Object.assign(this, { data, openStartCb, openCb, closeCb, completeCb });
    if (parent) this.node.parent = parent;
    if (position) this.node.setPosition(position.x, position.y);
    if (!bOnlyOnceInit || !this.bFinishInit) this.#build();
  }

  setUiPath(path: string): void {
    this.uiPath = path;
    Core.ui.addToUiDict(path, this.node);
  }

  setCenterManager(hub: CenterMgrBase): void {
    hub.registerReceiver(this as ComponentBase);
    this.centerMgr = hub;
  }

  /** Components that override it receive all messages. */
  receiveMessage(_message: Message): void {}

  removeReceiver(receiver: ComponentBase): void {
    this.centerMgr?.removeReceiver(receiver);
  }

  /**
   * Calls the method for each click on the button, but not while the page closes, while another page is loading, or
   * within `interval` seconds after the last click. The button is a node, or its name in the layout.
   */
  onTap<Args extends unknown[]>(
    button: Node | string,
    handler: (...args: Args) => unknown,
    interval = CLICK_INTERVAL,
  ): void {
    const node = typeof button === "string" ? this.rc.get(button) : button;
    node.on("click", (...args) => this.isForbidBtnClick(interval) || handler.apply(this, args as unknown[] as Args));
  }

  /** For touches, which `onTap` doesn't handle. */
  closeBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    this.closePage();
  }

  async openPage(): Promise<void> {
    const panel = this.findNode("mainLayer");
    const alignment = panel?.getComponent(Alignment);
    if (panel && alignment) {
      alignment.realign();
      panel.opacity = 0;
      if (!(await this.wait())) return;
      panel.opacity = 255;
    }
    if (this.arrival) await this.#arrive(this.arrival);
    if (!this.node.isValid || this.bOnClose) return;
    run(this.openStartCb);
    await this.openAction();
    if (!this.node.isValid || this.bOnClose) return;
    this.#setFullyOpen(true);
    run(this.openCb);
    this.afterOpenPage();
  }

  async openAction(): Promise<void> {
    const panel = this.#movingPanel;
    panel?.setScale(SMALL);
    await scale(panel, 1, ease.backOut);
  }

  afterOpenPage(): void {}

  closePage(): void {
    this.bOnClose = true;
    if (this.uiPath) Core.ui.closePage(this.uiPath, this.node);
  }

  /** The part of closing that the page manager needs. */
  async closePageByUiMgr(): Promise<CLOSE_TYPE> {
    this.bOnClose = true;
    this.#setFullyOpen(false);
    await this.closeAction();
    if (!this.node.isValid) return CLOSE_TYPE.destroy;
    if (this.closeType === CLOSE_TYPE.destroy) this.node.destroy();
    else this.node.active = this.bOnClose = false;
    run(this.closeCb);
    guard(this.afterClosePage, this);
    return this.closeType;
  }

  async closeAction(): Promise<void> {
    await scale(this.#movingPanel, SMALL, ease.backIn);
  }

  afterClosePage(): void {}

  /**
   * Blocks further clicks for a moment. `onTap` calls it for buttons; handlers of touches must call it first, and return
   * if it is true.
   */
  isForbidBtnClick(interval = CLICK_INTERVAL): boolean {
    const isForbidden = this.bOnClose || this.currForbidBtnClickTime > 0 || Core.ui.isOpening;
    if (this.currForbidBtnClickTime < 0) this.currForbidBtnClickTime = interval;
    return isForbidden;
  }

  refreshForbidBtnClickTime(dt: number): void {
    this.currForbidBtnClickTime -= dt;
  }

  resetNode(): void {
    this.unscheduleAll();
    stopTweens(this.node);
    this.node.active = true;
    this.node.opacity = 255;
  }

  /** Finds a descendant by a path like "mainLayer/list", starting at the component's own node or at `root`. */
  findNode(path: string): Node | null;
  findNode(root: Node, path: string): Node | null;
  findNode(...way: [string] | [Node, string]): Node | null {
    const [root, path] = way.length === 2 ? way : [this.node, way[0]];
    const found = root.getChildByPath(path);
    if (!found && !OPTIONAL.includes(path)) console.error(`findNode ${path} fail`);
    return found;
  }

  findComp<Kind extends Component>(path: string, type: ComponentKind<Kind>): Kind | null;
  findComp<Kind extends Component>(root: Node, path: string, type: ComponentKind<Kind>): Kind | null;
  findComp<Kind extends Component>(
    ...way: [string, ComponentKind<Kind>] | [Node, string, ComponentKind<Kind>]
  ): Kind | null {
    const [root, path, type] = way.length === 3 ? way : [this.node, ...way];
    return this.findNode(root, path)?.getComponent(type) ?? null;
  }

  get #movingPanel(): Node | null {
    return this.uiPath && this.bOpenAction ? this.findNode("mainLayer") : null;
  }

  #setFullyOpen(stands: boolean): void {
    this.bStandOpen = stands;
    if (this.bCoverScreen) Core.ui.refreshCovered();
  }

  async #arrive(arrival: Promise<void>): Promise<void> {
    await arrival;
    if (this.bOnClose) return;
    this.arrival = undefined;
    Core.ui.refreshCovered();
  }

  #build(): void {
    this.bFinishInit = true;
    this.resetNode();
    buildPage(this, () => {
      this.initData();
      this.initView();
    });
  }
}

/** Catches errors, since a faulty callback must not stop the page. */
function run(callback?: () => unknown): void {
  if (callback) guard(callback);
}

/** Resolves after a fixed time, even if the animation is stopped. */
async function scale(panel: Node | null, size: number, easing: Easing): Promise<void> {
  if (!panel) return;
  stopTweens(panel);
  tween(panel).to(MOVE_SECONDS, scaled(size), { easing }).start();
  await new Promise<void>((done) => tween({}).delay(MOVE_SECONDS).call(done).start());
}
