import { guard } from "#engine/events";
import { Alignment } from "#engine/layout";
import type { Point } from "#engine/math";
import { Component, type ComponentKind, type Node } from "#engine/node";
import { type Easing, ease, scaled, stopTweens, tween } from "#engine/time";
import { Core } from "../core";
import type { BUILDING_ID } from "../enums";
import type { CenterMgrBase } from "../messages/center-mgr-base";
import type { Message } from "../messages/message";
import { ReferenceCollector } from "./reference-collector";

/** What a close does to a page's node. */
export enum CLOSE_TYPE {
  destroy = 1,
  /** The node stays recorded, and the next open shows it again. */
  hide,
}

export interface ComponentInitOptions<Data = unknown> {
  data?: Data;
  /** As the page begins to open. */
  openStartCb?: () => unknown;
  /** As it stands open. */
  openCb?: () => unknown;
  /** As it has gone. */
  closeCb?: () => unknown;
  /** Called by the page itself when what it is for is done. */
  completeCb?: () => unknown;
  parent?: Node;
  position?: Point;
  /** A second `init` only takes over data and callbacks. */
  bOnlyOnceInit?: boolean;
}

const MASK_OPACITY = 220;
const CLICK_INTERVAL = 0.2;
const MOVE_SECONDS = 0.3;
const SMALL = 0.5;

/** Children that not every page has. */
const OPTIONAL = ["mainLayer", "mask"];

/**
 * The base of every page, list cell and widget. With a `uiPath` it is a page: it is known to the page manager, its
 * child "mainLayer" grows as it opens and shrinks as it closes, and the save record is written when it goes.
 */
export class ComponentBase<Data = unknown> extends Component {
  /** The layout's "$" nodes. */
  readonly rc = this.node.getComponent(ReferenceCollector) ?? this.node.addComponent(ReferenceCollector);
  uiPath?: string;
  /** What `init` was given. */
  data = undefined as Data;
  openStartCb?: () => unknown;
  openCb?: () => unknown;
  closeCb?: () => unknown;
  completeCb?: () => unknown;
  bOpenAction = true;
  closeType = CLOSE_TYPE.destroy;
  centerMgr?: CenterMgrBase;
  /** For the pages of buildings. */
  buildingId?: BUILDING_ID;
  /** While it stands open, nothing below it can be seen, so that isn't drawn. */
  bCoverScreen = false;
  /** Its opening is over, and it isn't closing. */
  bStandOpen = false;
  bFinishInit = false;
  /** It is closing, and refuses every click. */
  bOnClose = false;
  currForbidBtnClickTime = 0;

  override onLoad(): void {
    this.initNode();
    this.initBtnEvent();
    this.initTouchEvent();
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
    Core.printer.stop(true);
    if (this.uiPath) Core.data.save();
  }

  /** A pool has given it out. */
  reuse(..._args: unknown[]): void {
    this.resetNode();
  }

  /** A pool has taken it back. */
  unuse(): void {
    this.removeReceiver(this);
  }

  /** For pages to fill: look up nodes, then bind buttons and touches, once. */
  initNode(): void {}
  initBtnEvent(): void {}
  initTouchEvent(): void {}

  /** For pages to fill: read tables and the save record, then show them. Both run again at each `init`. */
  initData(): void {}
  initView(): void {}

  /** Between being opened and its first frame, a page gets from its opener what it shows. */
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

  receiveMessage(_message: Message): void {}

  removeReceiver(receiver: ComponentBase): void {
    this.centerMgr?.removeReceiver(receiver);
  }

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
    if (this.bOnClose) return;
    run(this.openStartCb);
    await this.openAction();
    if (!this.node.isValid || this.bOnClose) return;
    this.#standOpen(true);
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

  /** The page manager's part of a close. */
  async closePageByUiMgr(): Promise<CLOSE_TYPE> {
    this.bOnClose = true;
    this.#standOpen(false);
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

  /** Each handler of a button or a touch asks first, and does nothing on true. A click that passes blocks the next ones. */
  isForbidBtnClick(interval = CLICK_INTERVAL): boolean {
    const isForbidden = this.bOnClose || this.currForbidBtnClickTime > 0;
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

  /** Follows names like "mainLayer/list" downwards, from the component's own node or from `root`. */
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

  #standOpen(stands: boolean): void {
    this.bStandOpen = stands;
    if (this.bCoverScreen) Core.ui.refreshCovered();
  }

  #build(): void {
    this.bFinishInit = true;
    this.resetNode();
    this.initData();
    this.initView();
  }
}

/** An opener's error must not stop the page. */
function run(callback?: () => unknown): void {
  if (callback) guard(callback);
}

/** Ends in time, whatever else may take hold of the panel or end it. */
async function scale(panel: Node | null, size: number, easing: Easing): Promise<void> {
  if (!panel) return;
  stopTweens(panel);
  tween(panel).to(MOVE_SECONDS, scaled(size), { easing }).start();
  await new Promise<void>((done) => tween({}).delay(MOVE_SECONDS).call(done).start());
}
