import { Camera, screen } from "#engine/draw";
import { Blocker } from "#engine/input";
import { type Point, Vec3 } from "#engine/math";
import { Node } from "#engine/node";
import { UiComponent, UiRoot, uiBranch, uiHooks } from "#engine/ui";
import { Vq } from "../framework/vq";
import { fullWidget } from "../util/nodes";
import { ELanguage, LanguageData } from "./language/language-data";
import { translateUI } from "./language/translate-ui";
import { EUILayer } from "./layers";
import { CustomSafeArea } from "./safe-area";
import { AlertView } from "./views/alert-view";
import { LOADING_WORDS, LoadingView } from "./views/loading-view";
import { ToastView } from "./views/toast-view";
import type { ViewBase } from "./views/view-base";
import { WarningView } from "./views/warning-view";

/** A text, or the id of a translated text. */
type Words = string | number;

const textOf = (words: Words) => (typeof words === "number" ? (LanguageData.getWord(words) ?? "") : words);

uiHooks.translateUI = translateUI;

/** The UI root with its layers, the open views, and the lock against touches. */
export class UIManager {
  readonly root: UiRoot;
  readonly UICamera: Camera | null;

  readonly #safeArea: CustomSafeArea;
  readonly #lock: Blocker;
  readonly #layers = new Map<number, UiComponent>();
  readonly #views = new Map<number, ViewBase>();
  #clickAudio = 0;

  constructor(canvas: Node) {
    this.#safeArea = canvas.getComponentInChildren(CustomSafeArea) ?? canvas.addComponent(CustomSafeArea);
    this.UICamera = canvas.getComponentInChildren(Camera);
    if (LanguageData.current !== ELanguage.CN) {
      uiBranch.name = LanguageData.current;
      console.log("切换为语言", uiBranch.name);
    }
    this.root = UiRoot.create(canvas, 1);
    const lockNode = canvas.getChildByName("lockScreen") ?? canvas.addChild(new Node("lockScreen"));
    fullWidget(lockNode);
    this.#lock = lockNode.addComponent(Blocker, { enabled: false });
    for (let layer = EUILayer.Main; layer < EUILayer.End; layer++) this.getParent(layer);
  }

  /** Height of the area at the top (the notch) that views leave free. */
  get top(): number {
    return this.#safeArea.top;
  }

  /** The container of a layer. */
  getParent(layer: number): UiComponent {
    const container = this.#layers.get(layer) ?? this.root.addChild(new UiComponent(), layer);
    this.#layers.set(layer, container);
    return container;
  }

  addUI(view: ViewBase, layer: number): void {
    this.getParent(layer).addChild(view.ui);
    view.setSize(this.top);
    this.registUI(view.uiid, view);
  }

  removeUI(view: ViewBase): void {
    this.unRegistUI(view.uiid);
  }

  registUI(id: number, view: ViewBase): void {
    this.#views.set(id, view);
  }

  unRegistUI(id: number): void {
    this.#views.delete(id);
  }

  getUI(id: number): ViewBase | undefined {
    return this.#views.get(id);
  }

  getUIComponent(id: number): UiComponent | null {
    return this.getUI(id)?.ui ?? null;
  }

  closeTarget(id: number): void {
    this.getUI(id)?.hide();
  }

  clearUI(): void {
    for (const view of [...this.#views.values()]) if (view.autoClosable) view.hide();
  }

  updateAllUI(): void {
    this.root.refit();
    for (const view of this.#views.values()) view.setSize(this.top);
  }

  toast(words: Words): void {
    if (ToastView.instance.isClosed) ToastView.instance.show();
    ToastView.instance.addToast(textOf(words));
  }

  alert(words: Words): void {
    AlertView.instance.Alert(textOf(words));
  }

  alertWarning(words: Words): void {
    WarningView.instance.show(textOf(words));
  }

  showLoading(text = LOADING_WORDS, withMask = true): void {
    LoadingView.instance.show([text, withMask]);
  }

  hideLoading(): void {
    LoadingView.instance.hide();
  }

  /** Blocks all touches. Calls aren't counted: one `unlockScreen` is enough. */
  lockScreen(): void {
    this.#lock.enabled = true;
  }

  unlockScreen(): void {
    this.#lock.enabled = false;
  }

  setClickAudio(id: number): void {
    this.#clickAudio = id;
  }

  playClickAudio(): void {
    if (this.#clickAudio > 0) Vq.audio?.play(this.#clickAudio);
  }

  /** Converts a point of the UI root to screen pixels, which start at the lower left. */
  uiPosToScenePos(x: number, y: number): Vec3 {
    const { width, height } = screen.viewport;
    return new Vec3((x / this.root.width) * width, (1 - y / this.root.height) * height, 0);
  }

  /** Converts screen pixels, which start at the lower left, to a point in a view, which starts below `top`. */
  scenePosToUiPos({ x, y }: Point): Vec3 {
    const { width, height } = screen.viewport;
    return new Vec3((x / width) * this.root.width, (1 - y / height) * this.root.height - this.top, 0);
  }

  /** Converts a point of the UI root to world space. */
  screenToWorld(x: number, y: number): Vec3 {
    return Vec3.from(this.root.toWorld({ x, y }));
  }

  /** Converts a point in world space to a point in a view. */
  worldToScreen(point: Point): Vec3 {
    const { x, y } = this.root.fromWorld(point);
    return new Vec3(x, y - this.top, 0);
  }
}
