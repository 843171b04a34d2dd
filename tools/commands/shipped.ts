import { existsSync, readFileSync } from "node:fs";
import { basename, dirname, join } from "node:path";
import type { Page } from "playwright-core";
import sharp from "sharp";
import { serve } from "#tools/site";
import { openPhone } from "../../tests/play/phone";
import { openBrowser } from "../chromium";
import { FIRST_SCREENS } from "../first-screens";
import { games } from "../project";

// Texts that are still recognisable after minifying.
const UNWANTED = [
  { what: "the driver", mark: /\bframeCost\b/, pages: games() },
  { what: "3D code", mark: /THREE\./, pages: games().filter((game) => !FIRST_SCREENS[game]?.space) },
  {
    what: "static blocks, lookbehinds or #x in y, which phones without updates can't read",
    mark: /\bstatic ?\{|\(\?<[=!]|#\w\w? in\b/,
    pages: games(),
  },
  { what: "all variables of the builder's environment", mark: /\bBASE_URL\b/, pages: games() },
  { what: "an address from the server's root", mark: /(src|href)="\/[^/]/, pages: games() },
];

/** A cache could send such a file of another release. */
const SAME_NAME = /\/(made|assets)\/(?!.*-[\w-]{8,16}\.\w+$)/;

const MAX_START_MS = 60_000;

/** Checks the release build: it must not contain test code, and its pages must work in any folder of a server. */
export async function faultsOfShipped(build: string): Promise<string[]> {
  const faults = unwantedIn(build);
  const [site, browser] = await Promise.all([serve(dirname(build)), openBrowser()]);
  try {
    for (const game of games()) {
      const page = await openPhone(browser, site.address, { size: "195x422" });
      const fail = (fault: string) => faults.push(`The shipped ${game}: ${fault}`);
      page.on("pageerror", ({ message }) => fail(message));
      page.on("console", (message) => message.type() === "error" && fail(message.text()));
      page.on("request", (file) => SAME_NAME.test(file.url()) && fail(`${file.url()} has no hash in its name`));
      await page.goto(`${site.address}${basename(build)}/${game}/`, { waitUntil: "networkidle" });
      if (!(await showsSomething(page))) fail("its screen stays blank");
      await page.context().close();
    }
    return faults;
  } finally {
    await browser.close();
    site.close();
  }
}

async function showsSomething(page: Page): Promise<boolean> {
  for (const end = performance.now() + MAX_START_MS; performance.now() < end; await page.waitForTimeout(500)) {
    const { channels } = await sharp(await page.locator("canvas").first().screenshot()).stats();
    if (channels.some(({ min, max }) => min < max)) return true;
  }
  return false;
}

function unwantedIn(build: string): string[] {
  return UNWANTED.flatMap(({ what, mark, pages }) =>
    pages
      .filter((game) => codeOf(join(build, game, "index.html")).some((code) => mark.test(code)))
      .map((game) => `The shipped ${game} holds ${what}`),
  );
}

/** The text of the page and of all scripts that it can load. */
function codeOf(page: string): string[] {
  const files = new Set([page]);
  const codes: string[] = [];
  for (const file of files) {
    const code = readFileSync(file, "utf8");
    codes.push(code);
    const named = [...code.matchAll(/["'`](\.[^"'`\s]+\.js)["'`]/g)].map(([, path]) => join(dirname(file), path));
    for (const script of named.filter(existsSync)) files.add(script);
  }
  return codes;
}
