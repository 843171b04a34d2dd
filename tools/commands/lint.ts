import { importFaults } from "./import-rules";
import { runAside } from "./run";

/** Runs Biome, looks for code that nothing uses, and checks which folders import which. */
export async function lint(): Promise<boolean> {
  const passed = await Promise.all([
    runAside("biome", ["check"]),
    // Run separately, since this rule would slow down every check of a single file.
    runAside("biome", ["lint", "--only=suspicious/noImportCycles", "--error-on-warnings"]),
    runAside("knip", ["--no-progress", "--cache", "--cache-location", ".cache/knip"]),
  ]);
  const faults = importFaults();
  for (const fault of faults) console.error(fault);
  return passed.every(Boolean) && faults.length === 0;
}

if (process.argv[1] === import.meta.filename) process.exitCode = (await lint()) ? 0 : 1;
