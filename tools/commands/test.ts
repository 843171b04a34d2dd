import { availableParallelism } from "node:os";
import { type Site, serve } from "#tools/site";
import { builtGames, builtTiles } from "./builds";
import { checks } from "./check";
import { makeArt, run } from "./run";
import { faultsOfShipped } from "./shipped";
import { pass, printSummary, type Stages, skip } from "./stages";

// A browser without a GPU uses a little more than one core.
const browsers = `--maxWorkers=${Math.max(2, Math.floor(availableParallelism() * 0.75))}`;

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

const [areSound] = await Promise.all([pass(checks("unit", "slow")), pass(BUILDING)]);
if (areSound) await pass(IN_BROWSERS);
else skip(IN_BROWSERS);
printSummary();
