export interface HostError {
  errMsg?: string;
  errNo?: number;
}

export interface Handlers<Answer> {
  success(answer: Answer): void;
  fail(error: HostError): void;
}

/** A host function that reports its result to callbacks. */
export type Asks<Request, Answer> = (request: Request & Handlers<Answer>) => unknown;

/** Converts a host call with callbacks to a promise. A call that throws counts as failed. */
export function answerOf<Answer>(call: (handlers: Handlers<Answer>) => unknown): Promise<Answer> {
  return new Promise((success, fail) => {
    Promise.resolve(call({ success, fail })).catch(fail);
  });
}

/** Logs a failure and returns the fallback. */
export async function answerOr<Answer>(
  fallback: Answer,
  name: string,
  call: (handlers: Handlers<Answer>) => unknown,
): Promise<Answer> {
  try {
    return await answerOf(call);
  } catch (error) {
    console.log(`${name} fail`, error);
    return fallback;
  }
}

export async function succeeds(name: string, call: (handlers: Handlers<unknown>) => unknown): Promise<boolean> {
  const failure = {};
  const answer = await answerOr<unknown>(failure, name, call);
  if (answer !== failure) console.log(`${name} success`, answer);
  return answer !== failure;
}

/** Logs if showing something failed. Some hosts return a promise from `show`, others nothing. */
export function logFailure(name: string, shown: unknown): void {
  Promise.resolve(shown).catch((error) => console.error(name, error));
}
