import { createRequire } from "node:module";
import { type Browser, chromium, type LaunchOptions } from "playwright-core";
import { findChromium } from "./commands/find-chromium.mjs";

/** With these features enabled, Chromium opens two hidden pages for each new one. */
const HIDDEN_PAGES = ["WebUIOmniboxPopup", "WebUIOmniboxAimPopup", "WebUIOmniboxFullPopup"];

/** WebGL is rendered in software, so that pictures are the same on every machine. */
export const LAUNCH: LaunchOptions = {
  executablePath: findChromium(),
  args: [
    "--use-angle=swiftshader",
    "--enable-unsafe-swiftshader",
    "--mute-audio",
    // As in most browsers that players use, the download of a module that has failed once is never repeated.
    "--disable-blink-features=ModuleMapDoNotCacheFailedFetch",
    [await playwrightDisables(), ...HIDDEN_PAGES].join(),
  ],
};

export const openBrowser = (): Promise<Browser> => chromium.launch(LAUNCH);

/**
 * The features that Playwright disables with "--disable-features=…". Chromium only uses the last such argument, so ours
 * must include them.
 */
async function playwrightDisables(): Promise<string> {
  const { server } = createRequire(import.meta.url)("playwright-core/lib/coreBundle");
  const { chromium } = server.createPlaywright({ sdkLanguage: "javascript" });
  const args: string[] = await chromium.defaultArgs({ headless: true }, false, "");
  return args.find((arg) => arg.startsWith("--disable-features=")) ?? "--disable-features=";
}
