type Members = Record<string, unknown>;

/** Walking into these would write into what all objects share. */
const FORBIDDEN = ["__proto__", "constructor", "prototype"];

export const isRecord = (value: unknown): value is Members => isContainer(value) && !Array.isArray(value);

/** Lays what was stored over the defaults, lists by position. A value of the wrong kind leaves the default. */
export function merge<Target extends object>(target: Target, stored: object): Target {
  const members = target as Members;
  for (const [name, value] of Object.entries(stored)) {
    if (FORBIDDEN.includes(name)) continue;
    const standing = members[name];
    if (!isContainer(standing)) {
      if (mayReplace(standing, value)) members[name] = value;
    } else if (isContainer(value) && Array.isArray(value) === Array.isArray(standing)) merge(standing, value);
  }
  return target;
}

function isContainer(value: unknown): value is object {
  return typeof value === "object" && value !== null;
}

function mayReplace(standing: unknown, value: unknown): boolean {
  if (typeof standing === "function") return false;
  if (typeof standing === "number") return Number.isFinite(value);
  return !standing || typeof value !== "object";
}
