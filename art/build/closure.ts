import { Session } from "node:inspector";

export interface Closure {
  /** URL of the module that declares the function; empty for built-in functions. */
  module: string;
  /** The outer variables that the function refers to, with their values. */
  variables: [name: string, value: unknown][];
}

interface Property {
  name: string;
  value: { objectId: string; value?: { scriptId: string } };
}

// Only the debugger can read the variables of a closure. Values are passed to it through this global.
const HATCH = "closureHatch";
const hatch = globalThis as { [HATCH]?: unknown };
const modules = new Map<string, string>();
const known = new WeakMap<object, Closure>();
const session = new Session();
session.connect();
session.on("Debugger.scriptParsed", ({ params }) => modules.set(params.scriptId, params.url));

export function closureOf(fn: object): Closure {
  if (!known.has(fn)) known.set(fn, inspect(fn));
  return known.get(fn)!;
}

function inspect(fn: object): Closure {
  hatch[HATCH] = fn;
  const { objectId } = post<{ result: Property["value"] }>("Runtime.evaluate", { expression: HATCH }).result;
  const inner = post<{ internalProperties: Property[] }>("Runtime.getProperties", { objectId, ownProperties: true });
  const slot = (name: string) => inner.internalProperties.find((property) => property.name === `[[${name}]]`)?.value;
  const bound = ["TargetFunction", "BoundThis", "BoundArgs"].filter(slot);
  if (bound.length > 0) return { module: "", variables: bound.map((name) => [name, fetchValue(slot(name)!)]) };
  const script = slot("FunctionLocation")?.value?.scriptId;
  if (!script) return { module: "", variables: [] };
  const scopes = Array.from(fetchValue(slot("Scopes")!) as ArrayLike<{ description: string; object: object }>);
  const outer = scopes.filter(({ description }) => description !== "Global").map(({ object }) => object);
  const variables = wordsOf(fn).flatMap((name): Closure["variables"] => {
    const scope = outer.find((variables) => Object.hasOwn(variables, name));
    return scope ? [[name, Reflect.get(scope, name)]] : [];
  });
  return { module: moduleOf(script), variables };
}

/** All identifiers in the function's text. Words that aren't variables do no harm. */
function wordsOf(fn: object): string[] {
  const words = Function.prototype.toString
    .call(fn)
    .match(/(?<![\p{ID_Continue}$]|[^.]\.)[\p{ID_Start}_$][\p{ID_Continue}$]*/gu);
  return [...new Set(words)];
}

function moduleOf(script: string): string {
  if (!modules.has(script)) {
    // Enabling the debugger reports all scripts that were loaded so far.
    post("Debugger.enable");
    post("Debugger.disable");
  }
  return modules.get(script) ?? "";
}

function fetchValue({ objectId, value }: Property["value"]): unknown {
  if (!objectId) return value;
  post("Runtime.callFunctionOn", { objectId, functionDeclaration: `function () { globalThis.${HATCH} = this }` });
  return hatch[HATCH];
}

/** A debugger session for the current thread replies synchronously. */
function post<Reply>(method: string, params: object = {}): Reply {
  let outcome: { error: Error | null; reply: unknown } | undefined;
  session.post(method, params, (error, reply) => {
    outcome = { error, reply };
  });
  if (outcome?.error) throw outcome.error;
  return outcome?.reply as Reply;
}
