import { lint } from "./lint";
import { runAside } from "./run";
import { pass, printSummary, type Stages } from "./stages";

/** All checks that need no browser, with the tests of these Vitest projects. */
export const checks = (...projects: string[]): Stages => ({
  Types: () => runAside("tsc", []),
  Lint: lint,
  "Unit tests": () => runAside("vitest", ["run", ...projects.map((name) => `--project=${name}`)]),
});

if (process.argv[1] === import.meta.filename) {
  await pass(checks("unit"));
  printSummary();
}
