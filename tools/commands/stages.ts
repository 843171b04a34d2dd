export type Stages = Record<string, () => Promise<boolean>>;

const summary: string[] = [];

/** Runs the stages one after the other. Returns whether all have passed; if not, the command fails at its end. */
export async function pass(stages: Stages): Promise<boolean> {
  let allPassed = true;
  for (const [name, stage] of Object.entries(stages)) {
    console.log(`\n── ${name} …`);
    const start = performance.now();
    const passed = await stage().catch((error) => console.error(error));
    const seconds = ((performance.now() - start) / 1000).toFixed(0);
    summary.push(`  ${name.padEnd(15)} ${passed ? "ok    " : "FAILED"} ${seconds.padStart(4)} s`);
    if (!passed) allPassed = false;
  }
  if (!allPassed) process.exitCode = 1;
  return allPassed;
}

export function skip(stages: Stages): void {
  for (const name of Object.keys(stages)) summary.push(`  ${name.padEnd(15)} skipped`);
}

export function printSummary(): void {
  console.log(`\n${summary.join("\n")}`);
}
