/**
 * Shows how far a command has come and remembers what failed. Work is counted by wrapping its
 * promise in `count`, which passes a rejection on; callers report it through `fail`. Both act on
 * the one shared instance, and `end` turns the failures into the exit code.
 */
const WIDTH = 30;
/**
 * Without a terminal each update is a line of its own, so they come far less often.
 */
const QUIET_MS = process.stdout.isTTY ? 80 : 5000;

/** The command's progress bar and error messages. */
class Progress {
  #total = 0;
  #finished = 0;
  readonly #failures: string[] = [];
  #shownAt = performance.now();

  async count<Result>(title: string, work: Promise<Result>): Promise<Result> {
    this.#total++;
    try {
      return await work;
    } finally {
      this.#finished++;
      this.#show(title);
    }
  }

  /** Reports an error. The command continues, but fails at the end. */
  fail(title: string, error: unknown): null {
    this.#failures.push(title);
    this.#clear();
    console.error(`${title}: ${error instanceof Error ? error.message : error}`);
    return null;
  }

  failedIn(game: string): boolean {
    // The slash keeps `game_a` from matching titles of `game_ab`.
    return this.#failures.some((title) => title.startsWith(`${game}/`));
  }

  end(command: string): void {
    this.#clear();
    const done = this.#total === 0 ? "nothing to do" : `${this.#total} steps`;
    const failed = this.#failures.length === 0 ? "" : `, ${this.#failures.length} FAILED`;
    console.log(`${command}: ${done}${failed} (${process.uptime().toFixed(1)} s)`);
    if (failed) process.exitCode = 1;
  }

  #show(title: string): void {
    if (performance.now() - this.#shownAt < QUIET_MS) return;
    this.#shownAt = performance.now();
    // With 5 of 20 steps finished, 7.5 is rounded to 8 filled cells. The total grows while work is
    // still being requested, so the bar can also shrink.
    const bar = "█".repeat(Math.round((WIDTH * this.#finished) / this.#total)).padEnd(WIDTH, "░");
    this.#clear();
    process.stdout.write(
      `${bar} ${this.#finished}/${this.#total} ${title.slice(-36)}${process.stdout.isTTY ? "" : "\n"}`,
    );
  }

  #clear(): void {
    if (process.stdout.isTTY) process.stdout.write("\r\x1b[K");
  }
}

export const progress = new Progress();
