import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

// In order of preference: the headless shell starts twice as fast as the complete browser.
const NAMES = ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];
const ELSEWHERE = [
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
];

/** @param {string} name */
export function onPath(name) {
  return (process.env.PATH ?? "")
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find(existsSync);
}

/** Returns the path in the environment variable CHROMIUM, or that of an installed browser. */
export function findChromium() {
  return process.env.CHROMIUM || NAMES.map(onPath).find(Boolean) || ELSEWHERE.find(existsSync);
}
