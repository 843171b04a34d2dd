import { availableParallelism } from "node:os";
import { serve } from "#tools/site";
import { builtGames } from "./builds";
import { makeArt, run } from "./run";
import { faultsOfShipped } from "./shipped";

// A browser without a graphics card keeps about two cores busy.
const browsers = `--maxWorkers=${Math.max(2, Math.floor(availableParallelism() / 2))}`;

const STAGES: Record<string, () => Promise<boolean>> = {
  Types: () => run("tsc", []),
  Lint: () => run("biome", ["check"]),
  Art: () => makeArt(),
  "Unit tests": () => run("vitest", ["run", "--project=unit"]),
  "Browser tests": () => run("vitest", ["run", "--project=browser", browsers]),
  async Build() {
    const faults = await faultsOfShipped(await builtGames("shipped"));
    for (const fault of faults) console.error(fault);
    return faults.length === 0;
  },
  async "Play-throughs"() {
    const site = await serve(await builtGames("test"));
    const args = ["run", "--project=play", "--reporter=verbose", browsers];
    return run("vitest", args, { PLAY_SITE: site.address }).finally(site.close);
  },
};

const summary: string[] = [];
for (const [name, stage] of Object.entries(STAGES)) {
  console.log(`\n── ${name} …`);
  const start = performance.now();
  const passed = await stage().catch((error) => console.error(error));
  const seconds = ((performance.now() - start) / 1000).toFixed(0);
  summary.push(`  ${name.padEnd(15)} ${passed ? "ok    " : "FAILED"} ${seconds.padStart(4)} s`);
  if (!passed) process.exitCode = 1;
}
console.log(`\n${summary.join("\n")}`);
