import { type Browser, chromium, type LaunchOptions } from "playwright-core";
import { findChromium } from "./commands/find-chromium.mjs";

/** WebGL is drawn on the processor, so pictures are the same on every machine. */
export const LAUNCH: LaunchOptions = {
  executablePath: findChromium(),
  args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--mute-audio"],
};

export const openBrowser = (): Promise<Browser> => chromium.launch(LAUNCH);
