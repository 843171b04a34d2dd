import { clock } from "#engine/time";

const MAX_MS = 5000;

/** Fails if the host doesn't answer. Use it for ads that the game waits for without a sign. */
export function inTime(answer: unknown): Promise<unknown> {
  const noAnswer = clock.sleep(MAX_MS).then(() => Promise.reject({ errMsg: "no answer" }));
  return Promise.race([answer, noAnswer]);
}
