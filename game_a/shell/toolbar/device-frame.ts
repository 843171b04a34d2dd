import { calcDimensions, DESIGN, type Device, devices, type Size, WHOLE_WINDOW } from "./devices";
import { remembered } from "./remembered";

const FIRST_NOTICES = 8;

/** Makes the page report an inner size with a device's aspect ratio, so that the engine fits the game to that. */
export class DeviceFrame {
  readonly #realWidth = ownReaderOf("innerWidth") ?? (() => screen.width);
  readonly #realHeight = ownReaderOf("innerHeight") ?? (() => screen.height);
  #device = this.#startingDevice();

  get device(): Device {
    return this.#device;
  }

  get realSize(): Size {
    return { width: this.#realWidth(), height: this.#realHeight() };
  }

  install(): void {
    const size = () => calcDimensions(this.#device, this.realSize);
    Object.defineProperties(window, {
      innerWidth: { get: () => size().width, configurable: true },
      innerHeight: { get: () => size().height, configurable: true },
    });
    noticeOnFrames(FIRST_NOTICES);
  }

  select(device: Device): void {
    this.#device = device;
    noticeResize();
    remembered.device.write(device.name);
  }

  #startingDevice(): Device {
    const name = remembered.device.read();
    const device = devices.find((device) => device.name === name) ?? DESIGN;
    const { width, height } = this.realSize;
    if (device !== WHOLE_WINDOW || width <= height) return device;
    remembered.device.write(DESIGN.name);
    return DESIGN;
  }
}

function ownReaderOf(name: "innerWidth" | "innerHeight"): (() => number) | undefined {
  return Object.getOwnPropertyDescriptor(window, name)?.get?.bind(window);
}

function noticeResize(): void {
  window.dispatchEvent(new Event("resize"));
}

/** Repeated, since the engine may have read the window's size before. */
function noticeOnFrames(count: number): void {
  requestAnimationFrame(() => {
    noticeResize();
    if (count > 1) noticeOnFrames(count - 1);
  });
}
