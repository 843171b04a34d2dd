import { Emitter } from "../events";
import type { Size } from "../math";
import { pauses } from "../time";
import { fieldsOf, parseQuery, type QueryField } from "./query";

interface PageEvents {
  shown: [];
  hidden: [];
}

/** Access to the page. If there is none, for example in unit tests, it behaves like an empty page. */
class Page extends Emitter<PageEvents> {
  address = globalThis.location?.href ?? "";
  userAgent = globalThis.navigator?.userAgent ?? "";
  /** Whether the page, or the app that runs it, is in the background. The game stands still then. */
  isHidden = false;

  constructor() {
    super();
    this.on("hidden", () => {
      this.isHidden = true;
      pauses.begin("hidden");
    });
    this.on("shown", () => {
      this.isHidden = false;
      pauses.end("hidden");
    });
  }

  get query(): Record<string, string> {
    return parseQuery(this.address);
  }

  /** All fields in their original order, not decoded. */
  get queryFields(): QueryField[] {
    return fieldsOf(this.address);
  }

  get hostName(): string {
    return globalThis.location?.hostname ?? "";
  }

  /** In page pixels. */
  get size(): Size {
    return { width: globalThis.innerWidth ?? 0, height: globalThis.innerHeight ?? 0 };
  }

  /** Information from the browser about the device. Unknown values are missing. */
  get deviceFacts(): Record<string, string | number> {
    const { navigator, screen } = globalThis;
    const facts = {
      language: navigator?.language,
      cores: navigator?.hardwareConcurrency,
      memory: (navigator as Navigator & { deviceMemory: number })?.deviceMemory,
      touchPoints: navigator?.maxTouchPoints,
      screenWidth: screen?.width,
      screenHeight: screen?.height,
      colorDepth: screen?.colorDepth,
      pixelRatio: globalThis.devicePixelRatio,
      timeZoneOffset: new Date().getTimezoneOffset(),
    };
    return Object.fromEntries(Object.entries(facts).filter(([, fact]) => fact !== undefined));
  }

  /** The name of the GPU, if the browser provides it. */
  get graphicsName(): string | undefined {
    // Uses the existing context, because creating another one is slow.
    const screen = globalThis.document?.querySelector("canvas")?.getContext("webgl2");
    const gl = screen ?? globalThis.document?.createElement("canvas").getContext("webgl");
    const names = gl?.getExtension("WEBGL_debug_renderer_info");
    const name = names ? gl?.getParameter(names.UNMASKED_RENDERER_WEBGL) : undefined;
    if (!screen) gl?.getExtension("WEBGL_lose_context")?.loseContext();
    return name;
  }

  /** Returns a global variable, such as the API of a host. */
  global<Value>(name: string): Value | undefined {
    return Reflect.get(globalThis, name);
  }

  setGlobal(name: string, value: unknown): void {
    Reflect.set(globalThis, name, value);
  }

  /** Returns whether the text was copied. */
  async copyText(text: string): Promise<boolean> {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return false;
    }
  }

  /** Lets the player save a text as a file. */
  offerDownload(text: string, fileName: string): void {
    const href = `data:application/text;charset=utf-8,${encodeURIComponent(text)}`;
    Object.assign(document.createElement("a"), { href, download: fileName }).click();
  }

  alert(message: string): void {
    globalThis.alert?.(message);
  }

  reload(): void {
    globalThis.location?.reload();
  }

  /** Emits "shown" and "hidden" when the visibility of the page changes. */
  watchVisibility(): void {
    document.addEventListener("visibilitychange", () => this.report(document.hidden));
    // Some hosts forget to report that the player is back.
    document.addEventListener("pointerdown", () => this.report(false), true);
  }

  /** The browser and the host may both report the same change. It is told once. */
  report(isHidden: boolean): void {
    if (isHidden !== this.isHidden) this.emit(isHidden ? "hidden" : "shown");
  }
}

export const page = new Page();
