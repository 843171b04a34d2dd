import { type AssetKind, assets } from "#engine/assets";
import { timer } from "#engine/stage";

/** With 1 once the loads have ended, well or not; with 0 at once where there was nothing to load. */
export type Complete = (anyLoad: 0 | 1) => unknown;
export type Progress = (share: number) => unknown;

interface Request {
  /** Who asks, for the trace. */
  tag: string;
  complete?: Complete;
  progress?: Progress;
  /** Each load starts two frames after the one before. */
  stagger?: boolean;
}

const FRAMES_APART = 2;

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
    if (stagger && index > 0) timer.afterFrames(index * FRAMES_APART, null, () => load(url));
    else load(url);
}
