import { smooth } from "./curve";
import { type Filter, through } from "./filter";
import type { Random } from "./random";
import { type Sound, silence } from "./sound";

export const noise = (seconds: number, rate: number, random: Random, ...filters: Filter[]): Sound =>
  through(
    silence(seconds, rate).map(() => random() * 2 - 1),
    ...filters,
  );

/** A value that changes slowly and randomly around 0, for natural irregularities. */
export function drift(seconds: number, rate: number, random: Random, perSecond: number): Sound {
  const points = Array.from({ length: Math.ceil(seconds * perSecond) + 2 }, () => random() * 2 - 1);
  return silence(seconds, rate).map((_, i) => {
    const at = (i / rate) * perSecond;
    return points[at | 0] + (points[(at | 0) + 1] - points[at | 0]) * smooth(at % 1);
  });
}
