import { spawn } from "node:child_process";
import { ROOT } from "../project";

/** Runs a command of the project's packages in view of the user, and tells whether it went well. */
export function run(command: string, args: string[], env: Record<string, string> = {}): Promise<boolean> {
  const options = { cwd: ROOT, env: { ...process.env, ...env }, shell: process.platform === "win32" };
  return new Promise((answer, failed) =>
    spawn(command, args, { ...options, stdio: "inherit" })
      .on("error", failed)
      .on("close", (code) => answer(code === 0)),
  );
}

/** Draws what has changed of the pictures, sounds and letters: of the games named, or "gallery"; else of all. */
export function makeArt(...owners: string[]): Promise<boolean> {
  return run("tsx", ["art/make.ts", ...owners]);
}
