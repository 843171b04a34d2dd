/** Creates an enumeration whose values are the same as their names. */
export function names<const Name extends string>(...list: Name[]): { readonly [N in Name]: N } {
  return Object.fromEntries(list.map((name) => [name, name])) as { [N in Name]: N };
}
