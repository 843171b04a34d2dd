import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { playwright } from "@vitest/browser-playwright";
import { defineConfig } from "vitest/config";
import { BaseSequencer, type TestSpecification } from "vitest/node";
import { LAUNCH } from "./tools/chromium.ts";
import { ROOT } from "./tools/project.ts";
import { HOST, siteConfig } from "./tools/site/config.ts";

const ROOMS = "{engine,art,tools,tests,game_*}";
const MINUTE = 60_000;

// Each run has its own cache, since several runs at the same time would otherwise overwrite each other's packages.
const cacheDir = mkdtempSync(join(tmpdir(), "vitest-"));
process.on("exit", () => rmSync(cacheDir, { recursive: true, force: true }));

const { plugins, define } = siteConfig({ pages: [], withDriver: true });

/**
 * Slow test files, which are started first, so that they don't delay the end of a run. By default, Vitest starts with
 * the largest files.
 */
const LONGEST =
  /(tiles|viewers|first-screens|ten-days|reckless-days|long-sitting|story|carving|workshop|mishaps|home|level-end|interrupted)\.play\.ts$/;

/**
 * Unit tests that take more than half of the time of all: they simulate whole days of a game, or run whole commands.
 * `npm run check` leaves them out.
 */
const SLOW = [
  "art/commands.test.ts",
  "game_a/kelto/lab/days/balance.test.ts",
  "game_b/assets/needs.test.ts",
  "game_b/scripts/ui/auction/auction.test.ts",
  "tools/bindings/bindings.test.ts",
];

const unitTests = {
  setupFiles: ["tests/without-page.ts"],
  testTimeout: MINUTE / 2,
  hookTimeout: MINUTE / 2,
};

class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLong = ({ moduleId }: TestSpecification) => Number(LONGEST.test(moduleId));
    return (await super.sort(files)).sort((one, other) => isLong(other) - isLong(one));
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
    projects: [
      {
        test: {
          ...unitTests,
          name: "unit",
          include: [`${ROOMS}/**/*.test.ts`],
          exclude: ["**/*.browser.test.ts", ...SLOW],
        },
      },
      { test: { ...unitTests, name: "slow", include: SLOW } },
      {
        plugins,
        define,
        cacheDir,
        optimizeDeps: { entries: ["engine/*/index.ts"] },
        server: { hmr: false },
        test: {
          name: "browser",
          include: [`${ROOMS}/**/*.browser.test.ts`],
          setupFiles: ["tests/stopped-page.ts"],
          testTimeout: MINUTE,
          hookTimeout: MINUTE,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            api: { host: HOST },
            provider: playwright({ launchOptions: LAUNCH }),
            instances: [{ browser: "chromium", viewport: { width: 390, height: 844 } }],
          },
        },
      },
      {
        // The alias also allows scripts outside the project to import it.
        resolve: { alias: { "#tests/play": join(ROOT, "tests/play/index.ts") } },
        test: {
          name: "play",
          include: [process.env.PLAY_SCRIPT ?? "tests/**/*.play.ts"],
          // All files of a worker share one browser.
          isolate: false,
          setupFiles: [join(ROOT, "tests/without-page.ts")],
          testTimeout: 10 * MINUTE,
          hookTimeout: MINUTE,
        },
      },
    ],
  },
});
