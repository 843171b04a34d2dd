import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { pageOf } from "../config.ts";
import { earlyScreenOf } from "./early-screen.ts";

/**
 * Adds a copy of the game's loading screen to its built page. It is visible before any other file has arrived, and
 * covers the game until that calls `leaveEarlyScreen`. The progress bar shows how much of these files has arrived; their
 * URLs are relative to the page.
 */
export async function addEarlyScreen(game: string, site: string, files: string[]): Promise<void> {
  const screen = await earlyScreenOf(game);
  if (!screen) return;
  const page = join(site, pageOf(game));
  const html = readFileSync(page, "utf8");
  // Scripts follow the screen, so that their downloads don't delay it.
  const scripts = html.match(/<script\b.*?<\/script>/gs) ?? [];
  const rest = scripts.reduce((text, script) => text.replace(script, () => ""), html);
  const sizes = files.map((file) => [file, sizeOf(join(site, game, file))]);
  const pageSize = gzipSync(html + screen).length;
  const progress = `<script>(${showProgress})(${JSON.stringify(sizes)}, ${pageSize})</script>`;
  writeFileSync(
    page,
    rest
      .replace(/<body[^>]*>/, (body) => body + screen)
      .replace("</body>", () => `${progress}${scripts.join("")}</body>`),
  );
}

function sizeOf(file: string): number {
  const bytes = readFileSync(file);
  return /\.(js|json)$/.test(file) ? gzipSync(bytes).length : bytes.length;
}

/**
 * Runs in the page, so it can't use anything outside itself. Browsers only report complete files. Between them, the bar
 * moves on at the speed so far, but not beyond the next large file.
 */
function showProgress(files: [url: string, size: number][], pageSize: number): void {
  const screen = document.getElementById("early-screen")!;
  const moving = screen.querySelectorAll<HTMLElement>(".moving");
  const words = screen.querySelectorAll(".share text");
  const missing = new Map(files.map(([url, size]) => [new URL(url, location.href).href, size]));
  const whole = files.reduce((sum, [, size]) => sum + size, pageSize);
  let [arrived, since, shown] = [pageSize, performance.now(), 0];
  new PerformanceObserver((list) => {
    for (const { name, responseEnd } of list.getEntries() as PerformanceResourceTiming[]) {
      if (!missing.has(name)) continue;
      arrived += missing.get(name)!;
      since = responseEnd;
      missing.delete(name);
    }
  }).observe({ type: "resource", buffered: true });
  const timer = setInterval(() => {
    if (!screen.isConnected) clearInterval(timer);
    const underWay = 0.9 * Math.max(0, ...missing.values());
    const guess = Math.min((arrived / since) * (performance.now() - since), underWay);
    const share = Math.floor((1000 * (arrived + guess)) / whole) / 1000;
    if (share <= shown) return;
    shown = share;
    for (const { style } of moving) style.setProperty("--share", `${shown}`);
    for (const word of words)
      word.textContent = word.textContent!.replace(/\d+(\.\d+)?/, (number) =>
        (100 * shown).toFixed(number.includes(".") ? 1 : 0),
      );
  }, 100);
}
