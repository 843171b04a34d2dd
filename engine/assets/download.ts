import { clock } from "../time";
import { firstScreen } from "./first-screen";
import { Line } from "./line";

/** Built pages open the line, and count its seconds, before this module has arrived. */
const { earlyLine } = globalThis as { earlyLine?: { line: Line; watch: number } };

const line = earlyLine?.line ?? new Line();
clearInterval(earlyLine?.watch);
line.pause = (ms) => clock.nap(ms);
clock.every(1000, () => line.countSecond());
for (const file of line.early.values()) clock.waitFor(file);

interface DownloadOptions {
  /**
   * Whether the game can go on without the file, as it can while that is loaded in advance. Otherwise the page restarts
   * if a new release has replaced it.
   */
  isSpare?: boolean;
}

/**
 * Throws an error if the server doesn't have the file, or if nothing arrives for 15 seconds. The whole file has arrived
 * when this resolves.
 */
export function download(
  url: string,
  { isSpare = firstScreen.isStartingDelayed }: DownloadOptions = {},
): Promise<Response> {
  return firstScreen.note(clock.waitFor(line.request(url, isSpare)));
}
