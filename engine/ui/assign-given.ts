/** Like `Object.assign`, but what is undefined leaves the target as it is. */
export function assignGiven<Target extends object>(target: Target, values: Partial<NoInfer<Target>>): void {
  for (const [key, value] of Object.entries(values)) if (value !== undefined) Object.assign(target, { [key]: value });
}
