import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

// The shell has no windows of its own to draw, and starts in half the time.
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

/** The setting CHROMIUM, or a browser of the system. */
export function findChromium() {
  return process.env.CHROMIUM || NAMES.map(onPath).find(Boolean) || ELSEWHERE.find(existsSync);
}
