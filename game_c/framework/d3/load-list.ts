import { type AssetKind, assets } from "#engine/assets";
import { timer } from "#engine/stage";

/** Called with 1 when all loads have ended, successful or not; with 0 immediately if there was nothing to load. */
export type Complete = (anyLoad: 0 | 1) => unknown;
export type Progress = (share: number) => unknown;

interface Request {
  /** Name of the caller, for the log. */
  tag: string;
  complete?: Complete;
  progress?: Progress;
  /** Starts one load every two frames, and not all at once. */
  stagger?: boolean;
}

const FRAME_INTERVAL = 2;

export function loadList(
  kind: AssetKind<unknown, never>,
  urls: string[],
  { tag, complete, progress, stagger }: Request,
): void {
  const due = [...new Set(urls)];
  if (due.length === 0) complete?.(0);
  else console.debug(`[${tag}]`, "list", due);
  let ended = 0;
  const load = async (url: string) => {
    await assets.load(kind, url);
    ended++;
    console.debug("[loadCache] progress", ended / due.length);
    progress?.(ended / due.length);
    if (ended < due.length) return;
    console.debug("[loadCache] complete");
    complete?.(1);
  };
  for (const [index, url] of due.entries())
    if (stagger && index > 0) timer.afterFrames(index * FRAME_INTERVAL, null, () => load(url));
    else load(url);
}
