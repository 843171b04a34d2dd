import { createRequire } from "node:module";
import { type Browser, chromium, type LaunchOptions } from "playwright-core";
import { findChromium } from "./commands/find-chromium.mjs";

/** With these on, the full browser opens two hidden pages of its own beside each new one. */
const HIDDEN_PAGES = ["WebUIOmniboxPopup", "WebUIOmniboxAimPopup", "WebUIOmniboxFullPopup"];

/** WebGL is drawn on the processor, so pictures are the same on every machine. */
export const LAUNCH: LaunchOptions = {
  executablePath: findChromium(),
  args: [
    "--use-angle=swiftshader",
    "--enable-unsafe-swiftshader",
    "--mute-audio",
    [await playwrightDisables(), ...HIDDEN_PAGES].join(),
  ],
};

export const openBrowser = (): Promise<Browser> => chromium.launch(LAUNCH);

/** Playwright's own "--disable-features=…". Chromium heeds only the last such argument, so ours must go on from it. */
async function playwrightDisables(): Promise<string> {
  const { server } = createRequire(import.meta.url)("playwright-core/lib/coreBundle");
  const { chromium } = server.createPlaywright({ sdkLanguage: "javascript" });
  const args: string[] = await chromium.defaultArgs({ headless: true }, false, "");
  return args.find((arg) => arg.startsWith("--disable-features=")) ?? "--disable-features=";
}
