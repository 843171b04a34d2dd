import { FILL } from "#engine/layout";
import { registerUiClass, type UiComponent, UiRoot, uiHooks } from "#engine/ui";
import { _packageBinders } from "./bindings";
import { footInset } from "./safe-area";

/** A class derived from a binding class. Add `declare static inst: MyPage | undefined` for a typed `inst`. */
export interface PageClass {
  new (): UiComponent;
  readonly URL: string;
  createInstance(): UiComponent;
  inst: UiComponent | undefined;
  show(): void;
  hide(dispose?: boolean): void;
}

const pages = new Map<string, PageClass>();

/**
 * Decorator: its component is created as this class wherever it occurs, and the class gets static `show`, `hide` and
 * `inst`.
 */
export function ViewManager(Page: PageClass): void {
  pages.set(Page.URL, Page);
  registerUiClass(Page.URL, Page);
  Page.inst = undefined;
  Page.show = () => {
    registerUiClass(Page.URL, Page);
    Page.inst ??= buildPage(Page);
    UiRoot.current!.addChild(Page.inst, 0);
  };
  Page.hide = (dispose = false) => {
    console.log("移除界面", dispose);
    Page.inst?.removeFromParent();
    if (!dispose) return;
    Page.inst?.destroy();
    Page.inst = undefined;
  };
}

/** Creates the page between the notch and the gesture bar. */
function buildPage(Page: PageClass): UiComponent {
  const { width, height, topInset } = UiRoot.current!;
  const page = Page.createInstance();
  page.setSize(width, height - topInset - footInset());
  page.y = topInset;
  page.follow = FILL;
  return page;
}

export function getViewManagerClass(url: string): PageClass | undefined {
  return pages.get(url);
}

export function isViewManagerClass(url: string): boolean {
  return pages.has(url);
}

/** Called for clicks on all buttons that are created from now on. Only the first call has an effect. */
export function BindClickEvent(callback: () => unknown): void {
  uiHooks.onButtonClick ??= callback;
}

/** Registers the binding classes of a package. */
export function bindPackage(name: string): void {
  _packageBinders.get(name)?.();
}

export function hideAllWindows(): void {
  for (const window of UiRoot.current?.windows ?? []) window.hideImmediately();
}
