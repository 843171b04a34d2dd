/*
 * Makes processes take turns, with a file in the cache folder as the lock. Each process writes its
 * id to a claim file of its own and then links the lock's name to it. Linking fails if the name
 * exists, so one process wins, and the lock is never seen without an id in it.
 */
import { linkSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { setTimeout as sleep } from "node:timers/promises";
import { CACHE, writeWhole } from "./disk";

/** Runs `work` while no other process holds the lock `name`. The lock of a process that has crashed is taken over. */
export async function locked(name: string, work: () => Promise<void>): Promise<void> {
  const lock = join(CACHE, `${name}.lock`);
  const claim = `${lock}.${process.pid}`;
  writeWhole(claim, `${process.pid}`);
  for (let tries = 0; !take(lock, claim); tries++) {
    // Said once, after about two seconds of waiting.
    if (tries === 20) console.log(`Waiting for another command that draws ${name}`);
    await sleep(100);
  }
  try {
    await work();
  } finally {
    for (const file of [lock, claim]) rmSync(file, { force: true });
  }
}

function take(lock: string, claim: string): boolean {
  try {
    linkSync(claim, lock);
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== "EEXIST") throw error;
    // The lock isn't taken yet: the next try has to compete for it again.
    if (holderIsDead(lock)) rmSync(lock, { force: true });
    return false;
  }
}

function holderIsDead(lock: string): boolean {
  try {
    // Signal 0 only tests whether the process exists. Any error but ESRCH counts as alive, also
    // when the lock has just vanished, which merely leads to another try.
    process.kill(Number(readFileSync(lock, "utf8")), 0);
    return false;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === "ESRCH";
  }
}
