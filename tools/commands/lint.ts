import { readdirSync } from "node:fs";
import { join } from "node:path";
import { ROOT } from "../project";
import { importFaults } from "./borders";
import { runAside } from "./run";

/** They still import in circles. */
const CIRCULAR = ["engine/ui", "game_a"];

const folders = readdirSync(ROOT, { withFileTypes: true }).filter((entry) => entry.isDirectory());
const rooms = readdirSync(join(ROOT, "engine")).map((room) => `engine/${room}`);
const straight = [
  ...folders.map(({ name }) => name).filter((name) => /^(art|tools|tests|game_.)$/.test(name)),
  ...rooms,
];

/** Biome's rules, and who may import from whom. */
export async function lint(): Promise<boolean> {
  const isClean = await runAside("biome", ["check"]);
  // In the common configuration this rule would slow down every check of a single file.
  const rule = ["lint", "--only=suspicious/noImportCycles", "--error-on-warnings"];
  const isStraight = await runAside("biome", [...rule, ...straight.filter((folder) => !CIRCULAR.includes(folder))]);
  const faults = importFaults();
  for (const fault of faults) console.error(fault);
  return isClean && isStraight && faults.length === 0;
}

if (process.argv[1] === import.meta.filename) process.exitCode = (await lint()) ? 0 : 1;
