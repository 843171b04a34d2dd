import { afterEach, vi } from "vitest";
import type { HostId, NativeApp, Store } from "#engine/page";
import shipped from "../../game_a/assets/resources/platform";
import type { PlatformConfig, PlatformConfigBlock } from "../../game_a/sdk";

export interface SdkPageOptions {
  hostId?: HostId;
  globals?: Record<string, unknown>;
  query?: string;
  store?: Store;
  channel?: string;
  isGM?: boolean;
  /** The app that contains the page. */
  app?: NativeApp;
  /** The host for which the page was built. */
  builtFor?: HostId;
  /** Merged into every block of the configuration. */
  block?: Partial<PlatformConfigBlock>;
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

/** Creates a new page in Node.js with an initialised SDK. The app id of each block in the configuration is its key. */
export async function openSdkPage(options: SdkPageOptions = {}) {
  const { hostId, globals = {}, query = "", store, channel = "H5", isGM = false } = options;
  vi.resetModules();
  const logs = listenToConsole();
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  vi.stubEnv("VITE_HOST", options.builtFor);
  const { host, native, page, storage } = await import("#engine/page");
  const { clock, loop } = await import("#engine/time");
  const { platform, login } = (await import("../../game_a/sdk")).VqCommon;
  if (hostId || host.isBrowser) host.id = hostId ?? "MOBILE_BROWSER";
  if (options.app) native.app = options.app;
  page.address = `http://page.test/?${query}`;
  if (store) storage.use(store);
  clock.wallTime = Date.UTC(2040, 0, 1);
  const blocks = Object.entries(shipped).map(([appId, block]) => [appId, { ...block, appId, ...options.block }]);
  platform.init(isGM);
  await platform.initPlatform(Object.fromEntries(blocks) as PlatformConfig, channel);
  return { platform, login, storage, clock, loop, logs };
}

function listenToConsole(): string[] {
  const lines: string[] = [];
  for (const level of ["log", "warn", "error"] as const)
    vi.spyOn(console, level).mockImplementation((...parts) => {
      lines.push(
        `${level}: ${parts.map((part) => (typeof part === "string" ? part : JSON.stringify(part))).join(" ")}`,
      );
    });
  return lines;
}
