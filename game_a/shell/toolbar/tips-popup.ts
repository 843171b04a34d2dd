// The page itself shows these texts, in its own letters: @unseen
import { Countdown } from "./countdown";
import type { DeviceFrame } from "./device-frame";
import { element, moveTo } from "./element";

const DELAY_MS = 250;
const FADE_MS = 200;
const GAP = 16;
const MARGIN = 8;
const OFF_SCREEN = -9999;

/** Text between stars is emphasised. */
const HELP = [
  "· 点击设备名：*切换分辨率*（页面会自动刷新）",
  "· 按住标题栏拖动：*移动面板*位置",
  "· 点击右上 *—*：*收起*面板",
  "· 收起后将鼠标移至屏幕*左侧边缘*停留 *1 秒*：展开",
  "· 展开后离开 *2 秒*自动收起",
  "· 按键盘 *P* 键：随时切换面板显隐",
];

/** The help text that follows the pointer while it is over the label. */
export class TipsPopup {
  readonly root = element(
    "div",
    { id: "__device_bar_tips_pop", hidden: true },
    element("h3", {}, "操作说明"),
    ...HELP.map(lineOf),
  );

  #pointer?: { x: number; y: number };
  readonly #delay = new Countdown(DELAY_MS, () => this.#show());
  readonly #fade = new Countdown(FADE_MS, () => {
    this.root.hidden = true;
  });

  constructor(
    label: HTMLElement,
    private readonly frame: DeviceFrame,
  ) {
    label.addEventListener("mouseenter", (event) => {
      this.#follow(event);
      this.#delay.start();
    });
    label.addEventListener("mousemove", (event) => this.#follow(event));
    label.addEventListener("mouseleave", () => this.#hide());
  }

  #follow({ clientX, clientY }: MouseEvent): void {
    this.#pointer = { x: clientX, y: clientY };
    if (this.root.classList.contains("shown")) this.#place(this.#pointer);
  }

  #show(): void {
    this.#fade.cancel();
    moveTo(this.root, OFF_SCREEN, OFF_SCREEN);
    this.root.hidden = false;
    requestAnimationFrame(() => {
      if (!this.#pointer) return;
      this.#place(this.#pointer);
      this.root.classList.add("shown");
    });
  }

  #hide(): void {
    this.#pointer = undefined;
    this.#delay.cancel();
    this.root.classList.remove("shown");
    this.#fade.start();
  }

  #place({ x, y }: { x: number; y: number }): void {
    const height = this.root.offsetHeight;
    const top = Math.min(y - height / 2, this.frame.realSize.height - height - MARGIN);
    moveTo(this.root, Math.max(MARGIN, x + GAP), Math.max(MARGIN, top));
  }
}

function lineOf(text: string): HTMLElement {
  return element("p", {}, ...text.split("*").map((words, at) => (at % 2 ? element("em", {}, words) : words)));
}
