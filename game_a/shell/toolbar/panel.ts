import { getBrowserName } from "./browser";
import type { DeviceFrame } from "./device-frame";
import { type Device, devices, WHOLE_WINDOW } from "./devices";
import { element } from "./element";

/** The column of buttons for the devices. Other files add the behaviour of its title, help and close button. */
export class Panel {
  readonly hideControl = element("button", { id: "__device_bar_hide", title: "收起" }, "x");
  readonly title = element("div", { id: "__device_bar_title" }, "屏幕适配", this.hideControl);
  readonly tipsLabel = element("div", { id: "__device_bar_tips" }, "操作说明 ⓘ");
  readonly root: HTMLElement;

  readonly #buttons = new Map(devices.map((device) => [device, this.#buttonFor(device)]));

  constructor(private readonly frame: DeviceFrame) {
    const browser = element("div", { id: "__device_bar_browser" }, getBrowserName(navigator.userAgent));
    this.root = element("div", { id: "__device_bar" }, browser, this.title, ...this.#buttons.values(), this.tipsLabel);
    this.#highlight();
  }

  #buttonFor(device: Device): HTMLElement {
    const { name, width, height } = device;
    const title = `切换到 ${name} (${width}×${height})，将自动刷新页面`;
    const button = element("button", { className: "preset", title, onclick: () => this.#choose(device) }, name);
    button.style.setProperty("--shape", device === WHOLE_WINDOW ? "3 / 2" : `${width} / ${height}`);
    button.classList.toggle("wide", device === WHOLE_WINDOW);
    return button;
  }

  #choose(device: Device): void {
    this.frame.select(device);
    this.#highlight();
    location.reload();
  }

  #highlight(): void {
    for (const [device, button] of this.#buttons)
      button.setAttribute("aria-pressed", `${device === this.frame.device}`);
  }
}
