import type { Browser, Page } from "playwright-core";
import type { HostScript } from "../hosts";
import { pageScript } from "./page-script";

/** A simulated mini-game host, which is added to the page as the global object `global`, like "tt" or "ks". */
export interface PhoneHost extends HostScript {
  global: string;
}

export interface PhoneOptions {
  /** Device pixels per page pixel. */
  density?: number;
  /** "390x844" by default. */
  size?: string;
  userAgent?: string;
  /** Simulates a computer with a mouse instead of a phone. */
  desktop?: boolean;
  /** The initial content of local storage. */
  storage?: Record<string, string>;
  /** "full": writing fails; "refused": every access fails. */
  store?: "full" | "refused";
  /** The host that runs the page instead of a browser. */
  host?: PhoneHost;
  /** Requests fail if their URL contains this text, or matches. */
  blocked?: (string | RegExp)[];
  /** The first request for each URL that contains this text, or matches, is never answered. */
  unanswered?: (string | RegExp)[];
}

const ANDROID =
  "Mozilla/5.0 (Linux; Android 14; K) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Mobile Safari/537.36";

const WINDOWS =
  "Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Safari/537.36";

const STORES = {
  full: `Storage.prototype.setItem = () => { throw new DOMException("The store is full", "QuotaExceededError"); };`,
  refused: `Object.defineProperty(window, "localStorage", {
    get() { throw new DOMException("Access is denied", "SecurityError"); },
  });`,
};

export const matches = (text: string, pattern: string | RegExp): boolean =>
  typeof pattern === "string" ? text.includes(pattern) : pattern.test(text);

export function viewportOf(size: string): { width: number; height: number } {
  const [width, height] = size.split("x").map(Number);
  return { width, height };
}

/** Opens a new page with its own store, on a touch screen with a pixel density of 2. */
export async function openPhone(browser: Browser, site: string, options: PhoneOptions = {}): Promise<Page> {
  const {
    size = "390x844",
    desktop = false,
    userAgent = desktop ? WINDOWS : ANDROID,
    storage = {},
    store,
    host,
    blocked = [],
    unanswered = [],
  } = options;
  const localStorage = Object.entries(storage).map(([name, value]) => ({ name, value }));
  const context = await browser.newContext({
    viewport: viewportOf(size),
    deviceScaleFactor: options.density ?? (desktop ? 1 : 2),
    hasTouch: !desktop,
    isMobile: !desktop,
    userAgent,
    locale: "zh-CN",
    timezoneId: "Asia/Shanghai",
    permissions: ["clipboard-read", "clipboard-write"],
    storageState: { cookies: [], origins: [{ origin: new URL(site).origin, localStorage }] },
  });
  context.setDefaultTimeout(90_000);
  if (store) await context.addInitScript(STORES[store]);
  if (host) await context.addInitScript(standInFor(host));
  const page = await context.newPage();
  for (const pattern of blocked)
    await page.route(
      (url) => matches(decodeURI(url.href), pattern),
      (route) => route.abort(),
    );
  const asked = new Set<string>();
  for (const pattern of unanswered)
    await page.route(
      (url) => matches(decodeURI(url.href), pattern) && !asked.has(url.href),
      (route) => void asked.add(route.request().url()),
    );
  return page;
}

/** A script that creates the host's object before the game's code runs. */
function standInFor({ global, answers, failures, silent, lacks }: PhoneHost): string {
  const script = JSON.stringify({ answers, failures, silent, lacks });
  return `${pageScript("../hosts/index.ts", "hosts")}; globalThis.scriptedHost = globalThis[${JSON.stringify(global)}] = hosts.scriptedHost(${script});`;
}
