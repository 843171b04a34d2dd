import { type SpawnOptions, spawn } from "node:child_process";
import { ROOT } from "../project";

/** Runs a command of an installed package with visible output. Returns whether it succeeded. */
export function run(command: string, args: string[], env: Record<string, string> = {}): Promise<boolean> {
  return start(command, args, { env: { ...process.env, ...env }, stdio: "inherit" });
}

/** Like `run`, for commands that run in parallel: the output is printed when the command has ended. */
export async function runAside(command: string, args: string[]): Promise<boolean> {
  const output: Buffer[] = [];
  const passed = await start(command, args, { stdio: ["ignore", "pipe", "pipe"] }, output);
  process.stdout.write(Buffer.concat(output));
  return passed;
}

function start(command: string, args: string[], options: SpawnOptions, output: Buffer[] = []): Promise<boolean> {
  return new Promise((answer, failed) => {
    const child = spawn(command, args, { cwd: ROOT, shell: process.platform === "win32", ...options });
    for (const stream of [child.stdout, child.stderr]) stream?.on("data", (bytes) => output.push(bytes));
    child.on("error", failed).on("close", (code) => answer(code === 0));
  });
}

/** Updates the pictures, sounds and fonts of these games or "gallery"; by default of all. */
export function makeArt(...owners: string[]): Promise<boolean> {
  return run("tsx", ["art/make.ts", ...owners]);
}
