/** Like `Object.assign`, but ignores undefined values. */
export function assignGiven<Target extends object>(target: Target, values: Partial<NoInfer<Target>>): void {
  for (const [key, value] of Object.entries(values)) if (value !== undefined) Object.assign(target, { [key]: value });
}
