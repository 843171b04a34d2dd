import { existsSync } from "node:fs";
import { basename, dirname, join, relative, resolve } from "node:path";
import { parseArgs } from "node:util";
import { ownersSeenBy } from "#tools/site";
import type { ShotOrder } from "../../tests/play/play-through";
import { Target } from "../../tests/play/target";
import { makeArt, run } from "../commands/run";
import { filesIn, ownerOf, ROOT } from "../project";
import { glance } from "./glance";

const USAGE = `npm run shot -- game_a [script | all]      a play-through of tests/game_a, or any file; without one, the start
npm run shot -- path/x.tile.ts[#name] [script]   each tile of the file, and each of its buttons
  --size 375x667   --query "gm=0"   --agent "…"   --seconds 2   --only "part of a title"
  --quick (half the density, no script times)   --no-art   --out folder`;

const text = { type: "string" } as const;
const flag = { type: "boolean" } as const;
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { size: text, query: text, agent: text, seconds: text, only: text, out: text, quick: flag, "no-art": flag },
});
const [name, script] = positionals;
if (!name || !existsSync(join(ROOT, name.split("#")[0]))) {
  console.error(USAGE);
  process.exit(1);
}

const target = new Target(name.replace(/\/$/, ""));
const owner = ownerOf(name);
const shelf = target.tileFile ? join(dirname(name), basename(name).replace(".tile.ts", "").replace("#", "-")) : owner;
const order: ShotOrder = {
  folder: resolve(values.out ?? "shots", values.size ? `${shelf}-${values.size}` : shelf),
  timed: !values.quick,
  options: { size: values.size, query: values.query, userAgent: values.agent, density: values.quick ? 1 : undefined },
};

const drawn = values["no-art"] || (await makeArt(...(target.tileFile ? ownersSeenBy(target.tileFile) : [owner])));
if (!drawn) console.error("The art has failed; going on with what there is.");
const looking = script ? play(script) : glance(target, order, values.seconds);
const passed = await looking.catch((error: Error) => console.error(error.message));
process.exit(passed ? 0 : 1);

function play(script: string): Promise<boolean> {
  const file = [script, `tests/${owner}/${script}.play.ts`].find((path) => path.endsWith(".ts") && existsSync(path));
  if (!file && script !== "all") {
    const known = filesIn(`tests/${owner}`).filter((path) => path.endsWith(".play.ts"));
    console.error(`No script "${script}". There are: ${known.map((path) => basename(path, ".play.ts")).join(", ")}`);
    process.exit(1);
  }
  const env = {
    PLAY_SCRIPT: file ? relative(ROOT, file) : `tests/${owner}/**/*.play.ts`,
    PLAY_SHOTS: JSON.stringify(order),
  };
  const only = values.only ? ["-t", values.only] : [];
  return run("vitest", ["run", "--project=play", "--reporter=verbose", "--maxWorkers=2", ...only], env);
}
