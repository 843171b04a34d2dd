import { importFaults } from "./import-rules";
import { runAside } from "./run";

/** Runs Biome, and checks which folders import which. */
export async function lint(): Promise<boolean> {
  const isClean = await runAside("biome", ["check"]);
  // Run separately, since this rule would slow down every check of a single file.
  const isStraight = await runAside("biome", ["lint", "--only=suspicious/noImportCycles", "--error-on-warnings"]);
  const faults = importFaults();
  for (const fault of faults) console.error(fault);
  return isClean && isStraight && faults.length === 0;
}

if (process.argv[1] === import.meta.filename) process.exitCode = (await lint()) ? 0 : 1;
