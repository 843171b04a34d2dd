import { Countdown } from "./countdown";
import { element } from "./element";
import type { Panel } from "./panel";
import { remembered } from "./remembered";

const HOVER_EDGE_PX = 20;
const SHOW_DELAY_MS = 1000;
const AUTO_HIDE_MS = 2000;

/** Hides and shows the panel: with the key P, or with a tab that appears when the pointer rests at the left edge. */
export class Minimizer {
  readonly tab = element("button", { id: "__device_bar_show", title: "点击展开面板", hidden: true }, "屏幕适配");

  readonly #dwell = new Countdown(SHOW_DELAY_MS, () => {
    this.tab.hidden = false;
    this.#autoHide.start();
  });
  readonly #autoHide = new Countdown(AUTO_HIDE_MS, () => {
    this.tab.hidden = true;
  });

  constructor(private readonly panel: Panel) {
    panel.hideControl.addEventListener("click", (event) => {
      event.stopPropagation();
      this.#setMinimized(true);
    });
    this.tab.addEventListener("click", () => this.#setMinimized(false));
    // In the capture phase, since the game may stop these events.
    window.addEventListener("mousemove", (event) => this.#onMove(event), true);
    window.addEventListener("pointermove", (event) => this.#onMove(event), true);
    window.addEventListener("keydown", (event) => this.#onKey(event), true);
    if (remembered.minimized.read()) this.#setMinimized(true);
  }

  get #isMinimized(): boolean {
    return Boolean(this.panel.root.hidden);
  }

  #setMinimized(minimized: boolean): void {
    this.panel.root.hidden = minimized;
    this.tab.hidden = true;
    this.#dwell.cancel();
    this.#autoHide.cancel();
    remembered.minimized.write(minimized ? "1" : null);
  }

  #onMove({ clientX }: MouseEvent): void {
    if (!this.#isMinimized) return;
    if (clientX > HOVER_EDGE_PX) {
      this.#dwell.cancel();
      if (!this.tab.hidden) this.#autoHide.start();
    } else if (this.tab.hidden) this.#dwell.start();
    else this.#autoHide.cancel();
  }

  #onKey(event: KeyboardEvent): void {
    const { key, ctrlKey, metaKey, altKey, target } = event;
    if ((key !== "p" && key !== "P") || ctrlKey || metaKey || altKey || takesTyping(target)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    this.#setMinimized(!this.#isMinimized);
  }
}

function takesTyping(target: EventTarget | null): boolean {
  return target instanceof HTMLElement && (target.matches("input, textarea") || target.isContentEditable);
}
