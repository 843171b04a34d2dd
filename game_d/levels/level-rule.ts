import { random } from "#engine/time";

/** Up to this level, the models come in a fixed order. */
export const LAST_FIXED_LEVEL = 24;

/** In these levels the tool is a key, which opens chests. */
export const isBoxLevel = (level: number): boolean => level % 3 === 0;

/** The model number, 1 to 20, for a level that was just reached. */
export function modelOfLevel(level: number): number {
  if (isBoxLevel(level)) return 5 * ((level / 3) % 4 || 4);
  if (level <= LAST_FIXED_LEVEL) return level - Math.floor(level / 6) - (level % 6 >= 4 ? 1 : 0);
  const upToThree = () => Math.floor(random() * 4);
  return 5 * upToThree() + upToThree() + 1;
}
