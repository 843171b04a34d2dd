import { availableParallelism } from "node:os";
import { type Site, serve } from "#tools/site";
import { builtGames, builtTiles } from "./builds";
import { lint } from "./lint";
import { makeArt, run, runAside } from "./run";
import { faultsOfShipped } from "./shipped";

type Stages = Record<string, () => Promise<boolean>>;

// A browser without a GPU uses a little more than one core.
const browsers = `--maxWorkers=${Math.max(2, Math.floor(availableParallelism() * 0.75))}`;

const CHECKS: Stages = {
  Types: () => runAside("tsc", []),
  Lint: lint,
  "Unit tests": () => runAside("vitest", ["run", "--project=unit"]),
};

const BUILDING: Stages = {
  Art: () => makeArt(),
  async Build() {
    const faults = await faultsOfShipped(await builtGames("shipped"));
    for (const fault of faults) console.error(fault);
    await builtGames("test");
    await builtTiles();
    return faults.length === 0;
  },
};

const IN_BROWSERS: Stages = {
  "Browser tests": () => run("vitest", ["run", "--project=browser", browsers]),
  async "Play-throughs"() {
    const sites: Site[] = [await serve(await builtGames("test")), await serve(await builtTiles())];
    const [games, tiles] = sites.map(({ address }) => address);
    const args = ["run", "--project=play", "--reporter=verbose", browsers];
    const passed = await run("vitest", args, { PLAY_SITE: games, PLAY_TILES: tiles });
    for (const site of sites) site.close();
    return passed;
  },
};

const summary: string[] = [];

async function pass(stages: Stages): Promise<void> {
  for (const [name, stage] of Object.entries(stages)) {
    console.log(`\n── ${name} …`);
    const start = performance.now();
    const passed = await stage().catch((error) => console.error(error));
    const seconds = ((performance.now() - start) / 1000).toFixed(0);
    summary.push(`  ${name.padEnd(15)} ${passed ? "ok    " : "FAILED"} ${seconds.padStart(4)} s`);
    if (!passed) process.exitCode = 1;
  }
}

await Promise.all([pass(CHECKS), pass(BUILDING)]);
await pass(IN_BROWSERS);
console.log(`\n${summary.join("\n")}`);
