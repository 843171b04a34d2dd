export interface HostError {
  errMsg?: string;
  errNo?: number;
}

export interface Handlers<Answer> {
  success(answer: Answer): void;
  fail(error: HostError): void;
}

/** A host's operation. */
export type Asks<Request, Answer> = (request: Request & Handlers<Answer>) => unknown;

/** A host call as a promise, which the first outcome settles. A call that throws has failed. */
export function answerOf<Answer>(call: (handlers: Handlers<Answer>) => unknown): Promise<Answer> {
  return new Promise((success, fail) => {
    Promise.resolve(call({ success, fail })).catch(fail);
  });
}

/** A failure is logged and answered with the fallback. */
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
  if (answer !== failure) console.log(`${name} success`);
  return answer !== failure;
}

/** For things that show themselves, some with a promise and some without. */
export function logFailure(name: string, shown: unknown): void {
  Promise.resolve(shown).catch((error) => console.error(name, error));
}
