/*
 * Runs a view's life from loading its packages to removing them again. `start` calls `show`, which
 * covers the screen while it loads and then opens the view; `hide` takes the view off, and
 * `unload` also ends the touch forwarding and removes the packages. Loading is asynchronous and
 * the node can be destroyed meanwhile, so `show` checks it before it creates anything and again
 * before it opens the view.
 */
import { assets } from "#engine/assets";
import { Canvas } from "#engine/draw";
import { FILL } from "#engine/layout";
import { Color } from "#engine/math";
import { Component, scenes } from "#engine/node";
import { type UiObject, UiPackage, UiRoot, UiShape } from "#engine/ui";
import { bindPackage, getViewManagerClass, type PageClass } from "../pages";
import { SceneTouches } from "./scene-touches";

const pathOf = (packageName: string) => `ui/${packageName}`;

/** Loads and shows one view above its scene. Touches that hit nothing in the view reach the scene's nodes. */
export class UIPanel extends Component {
  bundle = "";
  packName = "";
  viewName = "";
  /** Other packages to load with `packName`. */
  packages: readonly string[] = [];
  /** A package that is loaded first, and shown while the others load. */
  loadingPack = "";
  loadingView = "";
  passthrough = true;
  debugLog = false;

  /**
   * Stays set after a `hide` without `dispose`, so that the next `show` can use the same view
   * again.
   */
  #shown: { view: UiObject; Page?: PageClass } | null = null;
  #touches: SceneTouches | null = null;
  /**
   * Contains only packages that this panel loaded successfully; `unload` removes exactly these.
   */
  readonly #loadedPackages = new Set<string>();

  override start(): Promise<void> {
    return this.show();
  }

  override onDestroy(): void {
    this.unload();
  }

  async show(): Promise<void> {
    await assets.loadBundle(this.bundle);
    if (!this.node.isValid) return;
    const root = UiRoot.current ?? UiRoot.create((scenes.current.getComponentInChildren(Canvas) ?? this).node);
    const veil = cover(root, Object.assign(new UiShape(), { color: new Color(0, 0, 0, 128), opaque: true }));
    const waiting = await this.#createLoadingView();
    if (waiting) cover(root, waiting);
    // Empty names are dropped. The second argument of `map` is needed because the method is passed
    // without its object.
    await Promise.all([...this.packages, this.packName].filter(Boolean).map(this.#loadPackage, this));
    waiting?.destroy();
    veil.destroy();
    if (this.node.isValid) this.#open(root);
    else this.unload();
  }

  hide(dispose = false): void {
    if (!this.#shown) return;
    const { view, Page } = this.#shown;
    view.removeFromParent();
    if (!dispose) return;
    view.destroy();
    // The page class may hold a newer instance by now; only a reference to the destroyed view is
    // cleared.
    if (Page?.inst === view) Page.inst = undefined;
    this.#shown = null;
  }

  unload(): void {
    // The view is destroyed before the packages it was created from are removed.
    this.hide(true);
    this.#touches?.stop();
    this.#touches = null;
    for (const name of this.#loadedPackages) UiPackage.remove(pathOf(name));
    this.#loadedPackages.clear();
  }

  async #createLoadingView(): Promise<UiObject | null> {
    if (!this.loadingPack || !this.loadingView) return null;
    await this.#loadPackage(this.loadingPack);
    return UiPackage.create(this.loadingPack, this.loadingView);
  }

  async #loadPackage(name: string): Promise<void> {
    // A failed package is logged and doesn't throw, so the others still load and `show` goes on to
    // remove the veil.
    if (await UiPackage.load(this.bundle, pathOf(name))) this.#loadedPackages.add(name);
    else console.error(`[UIPanel] 加载包失败: ${name}`);
  }

  #open(root: UiRoot): void {
    bindPackage(this.packName);
    const item = UiPackage.findItem(`ui://${this.packName}/${this.viewName}`);
    const Page = item ? getViewManagerClass(item.url) : undefined;
    console.log(Page ? "通过扩展生成" : "直接生成");
    if (!item) {
      console.error(`[UIPanel] createObject 失败：pkg="${this.packName}", view="${this.viewName}"`);
      return;
    }
    // Creates or reuses `Page.inst` and adds it to the root, which is why the view can be read
    // from there below.
    Page?.show();
    // A view that was hidden but not destroyed is put back instead of creating a second one.
    const kept = this.#shown?.view.isValid ? this.#shown.view : null;
    this.#shown = { Page, view: Page?.inst ?? cover(root, kept ?? UiPackage.createFromUrl(item.url)!, root.topInset) };
    // A repeated `show` keeps the existing forwarding; a second one would deliver each touch
    // twice.
    if (this.passthrough) this.#touches ??= new SceneTouches(root, this.debugLog);
  }
}

function cover(root: UiRoot, object: UiObject, top = 0): UiObject {
  object.setPivot(object.pivotX, object.pivotY);
  // With a root height of 1500 and a `top` of 60, the object is 1440 high and starts at y 60.
  object.setSize(root.width, root.height - top);
  object.setPosition(0, top);
  object.follow = FILL;
  return root.addChild(object);
}
