const resting = new Map<string, unknown[]>();

/** Object pools by name. */
export const pool = {
  take<Thing>(sign: string, make: () => Thing): Thing {
    return (resting.get(sign)?.pop() as Thing) ?? make();
  },

  put(sign: string, thing: unknown): void {
    const things = resting.get(sign) ?? [];
    if (!things.includes(thing)) resting.set(sign, [...things, thing]);
  },

  clear(sign: string): void {
    resting.delete(sign);
  },
};
