type Members = Record<string, unknown>;

/** Merging into these would modify the shared prototypes. */
const FORBIDDEN = ["__proto__", "constructor", "prototype"];

export const isRecord = (value: unknown): value is Members => isContainer(value) && !Array.isArray(value);

/** Merges stored values into the defaults; lists are merged by index. A value of the wrong type keeps the default. */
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
