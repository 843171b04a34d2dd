import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { progress } from "./progress";
import type { Answer, Tasks } from "./worker";

type Result<Task extends keyof Tasks> = Awaited<ReturnType<Tasks[Task]>>;

/** Processes, not threads: the rasteriser aborts on some drawings, and must take no other along. */
class Workers {
  readonly #idle: ChildProcess[] = [];
  readonly #waiting: (() => void)[] = [];
  #seats = availableParallelism();

  run<Task extends keyof Tasks>(title: string, task: Task, ...args: Parameters<Tasks[Task]>): Promise<Result<Task>> {
    return progress.count(title, this.#run({ task, args }) as Promise<Result<Task>>);
  }

  dismiss(): void {
    for (const worker of this.#idle.splice(0)) worker.disconnect();
  }

  async #run(order: object): Promise<unknown> {
    if (this.#seats-- <= 0) await new Promise<void>((seated) => this.#waiting.push(seated));
    const worker = this.#idle.pop() ?? fork(fileURLToPath(new URL("worker.ts", import.meta.url)));
    const answer = await ask(worker, order);
    if (worker.connected) this.#idle.push(worker);
    this.#seats++;
    this.#waiting.shift()?.();
    if ("error" in answer) throw new Error(answer.error);
    return answer.result;
  }
}

function ask(worker: ChildProcess, order: object): Promise<Answer> {
  return new Promise((answer) => {
    const died = () => answer({ error: "its worker died" });
    worker.once("disconnect", died);
    worker.once("message", (message: Answer) => {
      worker.off("disconnect", died);
      answer(message);
    });
    worker.send(order);
  });
}

export const workers = new Workers();
