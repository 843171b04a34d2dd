/** The behaviour of a simulated mini-game host. */
export interface HostScript {
  /** Results by function, like "login" or "RewardedVideoAd.show". All others return `{}`. */
  answers?: Record<string, unknown>;
  /** Functions that fail, with their error, like `{ errCode: 1004, errMsg: "no ad" }`. */
  failures?: Record<string, unknown>;
  /** Functions that don't answer until the test settles their call in `pending`. */
  silent?: string[];
  /** Functions that this host doesn't have. */
  lacks?: string[];
  /** All functions that this host has, including those of its objects. Accessing any other throws. */
  knows?: string[];
  /** Returns the same object each time instead of creating a new one, like some hosts do with ads. */
  reuses?: boolean;
  /** Ads return nothing instead of promises, like those of old hosts. */
  isMute?: boolean;
}

type Listener = (value?: unknown) => unknown;

/** A call that the host hasn't answered. */
export interface PendingCall {
  operation: string;
  args: unknown[];
  succeed(value?: unknown): void;
  fail(error?: unknown): void;
}

/**
 * The global object of a simulated host, like `tt` or `ks`. It accepts every call: `createRewardedVideoAd` creates a
 * new object, functions that begin with "on" add a listener, and with "off" or "remove" remove it. All others return
 * their result in every way that hosts use: to `success` or `fail`, to a callback as last argument, as a promise from an
 * object, and directly from the host itself.
 */
export interface ScriptedHost {
  /** All calls in order: `["showToast", { title: "…" }]`, `["RewardedVideoAd.show"]`. */
  readonly calls: [operation: string, ...args: unknown[]][];
  readonly pending: PendingCall[];
  /**
   * Triggers an event of the newest such object: `tell("RewardedVideoAd", "Close", { isEnded: true })`. With "", of the
   * host itself.
   */
  tell(thing: string, event: string, value?: unknown): void;
  // biome-ignore lint/suspicious/noExplicitAny: any operation of any host
  [operation: string]: any;
}

const MAKES = /^(?:create|get)(.*(?:Ad|AppBox|Recorder|Manager|Panel|Button|Context))$/;

export function scriptedHost({
  answers = {},
  failures = {},
  silent = [],
  lacks = [],
  knows,
  reuses,
  isMute,
}: HostScript = {}): ScriptedHost {
  const calls: ScriptedHost["calls"] = [];
  const pending: PendingCall[] = [];
  const things = new Map<string, ScriptedHost>();
  const listeners = new Map<string, Listener[]>();

  function thing(name: string, own: object): ScriptedHost {
    const known = things.get(name);
    if (reuses && known) return known;
    const forgetAll = () => {
      for (const key of listeners.keys()) if (key.startsWith(`${name}.`)) listeners.delete(key);
    };
    forgetAll();
    const get = (_: object, member: string | symbol) => {
      if (Reflect.has(own, member)) return Reflect.get(own, member);
      const operation = name ? `${name}.${String(member)}` : String(member);
      // Accessed when an object is awaited or printed.
      const isUnknown = typeof member === "symbol" || ["then", "toJSON"].includes(member);
      if (isUnknown || lacks.includes(operation)) return undefined;
      if (knows && !knows.includes(operation)) throw new Error(`The host has no ${operation}`);
      if (/^off[A-Z]/.test(member))
        return (listener: Listener) => forget(`${name}.${member.replace("off", "on")}`, listener);
      if (member === "removeAllListeners") return forgetAll;
      if (member === "on") return (event: string, listener: Listener) => listen(keyOf(name, event), listener);
      if (member === "off") return (event: string) => listeners.delete(keyOf(name, event));
      if (/^on[A-Z]/.test(member)) return (listener: Listener) => listen(`${name}.${member}`, listener);
      return (...args: unknown[]) => {
        calls.push([operation, ...args]);
        const [, made] = MAKES.exec(member) ?? [];
        const answer = operation in answers ? answers[operation] : made ? thing(made, { style: {}, canvas: null }) : {};
        if (silent.includes(operation)) {
          const later = new Promise((succeed, fail) => pending.push({ operation, args, succeed, fail }));
          tellCaller(args, later);
          return name && !isMute ? later : undefined;
        }
        const failed = operation in failures;
        const told = tellCaller(args, failed ? Promise.reject(failures[operation]) : Promise.resolve(answer));
        return name ? told : answer;
      };
    };
    const made = new Proxy(own, { get }) as ScriptedHost;
    things.set(name, made);
    return made;
  }

  function keyOf(name: string, event: string): string {
    return `${name}.on${event[0].toUpperCase()}${event.slice(1)}`;
  }

  function listen(key: string, listener: Listener): void {
    listeners.set(key, [...(listeners.get(key) ?? []), listener]);
  }

  function forget(key: string, listener: Listener): void {
    const others = (listeners.get(key) ?? []).filter((other) => other !== listener);
    listeners.set(key, others);
  }

  return thing("", {
    calls,
    pending,
    tell: (name: string, event: string, value?: unknown) => {
      for (const listener of listeners.get(`${name}.on${event}`) ?? []) listener(value);
    },
  });
}

/** Asynchronously, like a real host. */
function tellCaller(args: unknown[], ended: Promise<unknown>): Promise<unknown> {
  const { success, fail, complete, callback } = (args[0] ?? {}) as Record<string, Listener | undefined>;
  const last = args.at(-1);
  const done = typeof last === "function" ? (last as Listener) : undefined;
  ended
    .then(
      (value) => [success?.(value), done?.(), callback?.()],
      (error) => [fail?.(error), done?.(error), callback?.(error)],
    )
    .then(() => complete?.());
  return ended;
}
