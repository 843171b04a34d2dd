/*
 * Spreads tasks over child processes, with at most as many series in progress as the machine can
 * run in parallel. `runIn` queues an order under its series; `#serve` takes the oldest series, has
 * one worker carry out its orders, and then looks for the next. Workers are reused until
 * `dismiss`, which reaches only idle ones and so belongs after all work.
 */
import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { progress } from "./progress";
import type { Answer, Tasks } from "./worker";

interface Order {
  task: keyof Tasks;
  args: unknown[];
  settle: (answer: Answer) => void;
}

/** Worker processes, not threads: the rasteriser aborts its whole process on some drawings. */
class Workers {
  readonly #idle: ChildProcess[] = [];
  readonly #waiting = new Map<object, Order[]>();
  #busy = 0;

  run<Task extends keyof Tasks>(title: string, task: Task, ...args: Parameters<Tasks[Task]>): Promise<void> {
    // A new object is a key that no other order shares.
    return this.runIn({}, title, task, ...args);
  }

  /** Tasks of one series that are requested at once are run by one worker, in order. */
  runIn<Task extends keyof Tasks>(series: object, title: string, task: Task, ...args: Parameters<Tasks[Task]>) {
    const done = new Promise<void>((succeed, fail) => {
      const settle = ({ error }: Answer) => (error ? fail(new Error(error)) : succeed());
      this.#waiting.set(series, [...(this.#waiting.get(series) ?? []), { task, args, settle }]);
    });
    // Delayed until the calling code has finished, so that orders requested together are in the
    // queue before their series is taken out.
    queueMicrotask(() => this.#serve());
    return progress.count(title, done);
  }

  dismiss(): void {
    for (const worker of this.#idle.splice(0)) worker.disconnect();
  }

  async #serve(): Promise<void> {
    if (this.#waiting.size === 0 || this.#busy >= availableParallelism()) return;
    const [[series, orders]] = this.#waiting;
    this.#waiting.delete(series);
    this.#busy++;
    let worker = this.#idle.pop();
    for (const order of orders) {
      // If a task has killed the worker, the rest of the series continues in a new one.
      if (!worker?.connected) worker = fork(fileURLToPath(new URL("worker.ts", import.meta.url)));
      order.settle(await ask(worker, order));
    }
    if (worker?.connected) this.#idle.push(worker);
    this.#busy--;
    this.#serve();
  }
}

function ask(worker: ChildProcess, { task, args }: Order): Promise<Answer> {
  return new Promise((answer) => {
    const died = () => answer({ error: "its worker died" });
    // A process that dies closes its channel without an answer. Replies carry no id, so a worker
    // gets its next order only after this one is settled.
    worker.once("disconnect", died);
    worker.once("message", (message: Answer) => {
      worker.off("disconnect", died);
      answer(message);
    });
    worker.send({ task, args });
  });
}

export const workers = new Workers();
