/** Something for which no time passes while `isFrozen` is true. */
export interface Freezable {
  readonly isFrozen?: boolean;
}

/** Returns how much of `dt` passes for the object. */
export const timeFor = ({ isFrozen }: Freezable, dt: number): number => (isFrozen ? 0 : dt);
