/*
 * Stands in for a host in tests. openHost puts an object with mocked functions into one global,
 * clears the other globals, and lets PlatformFactory create the platform from it. Ads made by the
 * platform are recorded in order of creation, and a test then plays the host by sending them
 * events or by setting refusals.
 */
import { vi } from "vitest";
import { type HostId, host, page } from "#engine/page";
import type { BasePlatform } from "./base-platform";
import type { ConfBlock } from "./conf";
import type { SystemInfo } from "./host";
import { PlatformFactory } from "./platform-factory";

type Listener = (value?: unknown) => unknown;

/** For tests: an ad of any kind and host. The test triggers the host's events with `tell`. */
export class FakeAd {
  /** If set, `load` or `show` of new ads fails with this error. */
  static refusals: { load?: unknown; show?: unknown } = {};

  readonly style: Record<string, number> = {};
  isShown = false;
  isDestroyed = false;
  readonly reportAdShow = vi.fn();
  readonly reportAdClick = vi.fn();
  readonly #listeners: [string, Listener][] = [];

  constructor(readonly unit: { adUnitId: string; [more: string]: unknown }) {}

  readonly onLoad = (listener: Listener) => this.#listeners.push(["load", listener]);
  readonly onClose = (listener: Listener) => this.#listeners.push(["close", listener]);
  readonly onError = (listener: Listener) => this.#listeners.push(["error", listener]);
  readonly onResize = (listener: Listener) => this.#listeners.push(["resize", listener]);

  /**
   * Being async, it turns the refusal into a rejected promise instead of throwing at the caller.
   */
  async load(): Promise<void> {
    if (FakeAd.refusals.load) throw FakeAd.refusals.load;
  }

  async show(): Promise<void> {
    if (FakeAd.refusals.show) throw FakeAd.refusals.show;
    this.isShown = true;
  }

  hide(): void {
    this.isShown = false;
  }

  destroy(): void {
    this.isShown = false;
    this.isDestroyed = true;
  }

  tell(event: "load" | "close" | "error" | "resize", value?: unknown): void {
    // The ad is marked as hidden before the listeners run, so a listener that shows it again isn't
    // overruled.
    if (event === "close") this.isShown = false;
    for (const [name, listener] of this.#listeners) if (name === event) listener(value);
  }
}

const GLOBALS = { wx: "wx", qq: "qq", oppo: "qg" };
const IDS: Record<keyof typeof GLOBALS, HostId> = { wx: "WECHAT_GAME", qq: "QQ_MINI_GAME", oppo: "OPPO_MINI_GAME" };
const MAKERS = [
  "BannerAd",
  "RewardedVideoAd",
  "InterstitialAd",
  "NativeAd",
  "GameBannerAd",
  "GamePortalAd",
  "AppBox",
  "BlockAd",
];

export const enabled = (...ids: string[]) => ({ enable: true, ids });

/** Defines a host's global object, and creates its platform. */
export function openHost(name: keyof typeof GLOBALS, block: ConfBlock, info: SystemInfo = {}) {
  const ads: FakeAd[] = [];
  // push returns the new length, so the index one below it is the ad just added.
  const create = (unit: FakeAd["unit"]) => ads[ads.push(new FakeAd(unit)) - 1];
  const object = {
    ...Object.fromEntries(MAKERS.map((maker) => [`create${maker}`, create])),
    // Values in info replace the default window size or add to it, such as a platformVersionCode.
    getSystemInfoSync: () => ({ windowWidth: 375, windowHeight: 800, ...info }),
    showToast: vi.fn(),
    showModal: vi.fn(),
    loadSubpackage: vi.fn(),
    shareAppMessage: vi.fn(),
    vibrateShort: vi.fn(),
    onShow: vi.fn(),
  };
  // Refusals are static and would leak from one test into the next. They are cleared before init,
  // because a platform may create ads there already.
  FakeAd.refusals = {};
  // Exactly one of the globals is defined afterwards; the rest are undefined, even if an earlier
  // call had set them.
  for (const global of Object.values(GLOBALS)) page.setGlobal(global, global === GLOBALS[name] ? object : undefined);
  host.id = IDS[name];
  PlatformFactory.I.init(name, { [name]: block });
  const platform: BasePlatform = PlatformFactory.I.platform;
  return {
    host: object,
    ads,
    platform,
    // Lists unit ids, not ads, in order of creation.
    shown: () => ads.filter(({ isShown }) => isShown).map(({ unit }) => unit.adUnitId),
  };
}
