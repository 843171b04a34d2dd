import "./missing-functions";
import { Line, restartPage } from "../../engine/assets/line";

/** The URLs that `addPreloads` puts into the page, and the text by which the page of this release can be recognised. */
declare const PAGE: { start: string[]; early: string[]; files: string[]; release: string };

const RETRY_MS = 3000;

/**
 * Runs in the built page before anything else. It requests the code first, so that the other files download while it
 * runs. The page's own code is requested until it is there. Browsers never repeat a failed download of a module, so the
 * code is only imported when it has arrived. Chromium can compile it meanwhile, since its cache lets two requests share a
 * download; if one was lost, the page restarts with the files from the cache.
 */
const { start, early, files, release } = PAGE;
const line = new Line(release);
const watch = setInterval(() => line.countSecond(), 1000);
Object.assign(globalThis, { earlyLine: { line, watch } });

let isLost = false;

const arrive = (url: string): Promise<unknown> =>
  line.request(url).catch(async () => {
    isLost = true;
    await new Promise((done) => setTimeout(done, RETRY_MS));
    return arrive(url);
  });

const add = (tag: string, more: object) => document.head.append(Object.assign(document.createElement(tag), more));
const preload = (href: string) =>
  new Promise((onload) => {
    const onerror = () => {
      isLost = true;
    };
    add("link", { rel: "modulepreload", href, onload, onerror });
  });

const isShared = "userAgentData" in navigator;
const parsed = new Promise((done) => document.addEventListener("DOMContentLoaded", done));
const arrived = Promise.all(start.map((url) => (isShared ? Promise.race([arrive(url), preload(url)]) : arrive(url))));

arrived.then(() => line.requestEarly(files));
Promise.all([parsed, arrived]).then(() => {
  if (isShared && isLost) return restartPage();
  const [main, ...needs] = start;
  if (!isShared) needs.forEach(preload);
  add("script", { type: "module", src: main, onerror: () => setTimeout(restartPage, RETRY_MS) });
});
line.requestEarly(early);
