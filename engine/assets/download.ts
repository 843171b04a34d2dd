import { clock } from "../time";
import { firstScreen } from "./first-screen";
import { Line, type RequestOptions } from "./line";

/** Built pages open the line, and count its seconds, before this module has arrived. */
const { earlyLine } = globalThis as { earlyLine?: { line: Line; watch: number } };

const line = earlyLine?.line ?? new Line();
clearInterval(earlyLine?.watch);
line.pause = (ms) => clock.nap(ms);
clock.every(1000, () => line.countSecond());
for (const file of line.early.values()) clock.waitFor(file);

/**
 * Throws an error if the server doesn't have the file, or if nothing arrives for 15 seconds. The whole file has arrived
 * when this resolves.
 */
export function download(url: string, options?: RequestOptions): Promise<Response> {
  const isSpare = firstScreen.isStartingDelayed;
  return firstScreen.note(clock.waitFor(line.request(url, { isSpare, ...options })));
}
