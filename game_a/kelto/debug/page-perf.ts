/*
 * Measures a page switch against one shared run: beginning it sets the start, and later marks and
 * watches report their time since then. A new beginning replaces the run, also for watches that
 * are still waiting. A watch looks again after each draw until its object shows or its frames run
 * out.
 */
import { clock, loop } from "#engine/time";

/** The part of a UI object's interface that is needed here. */
interface Watched {
  readonly parent: unknown;
  readonly width: number;
  readonly height: number;
  readonly visible: boolean;
}

const run = { page: "", start: 0, lastMark: 0 };

const whole = (value: number) => value.toFixed(0);
const withDetail = (line: string, detail?: string) => (detail ? `${line} | ${detail}` : line);

/** Starts to measure how long a page switch takes. For the log only. */
export function pagePerfBegin(page: string, detail?: string): void {
  const { now } = clock;
  Object.assign(run, { page, start: now, lastMark: now });
  console.log(withDetail(`[PagePerf] ▶ ${page}`, detail));
}

export function pagePerfMark(step: string, detail?: string): void {
  const { now } = clock;
  // With a start at 0 and marks at 100 and 150 ms, the second reads "+150ms (Δ50)".
  const times = `+${whole(now - run.start)}ms (Δ${whole(now - run.lastMark)})`;
  run.lastMark = now;
  console.log(withDetail(`[PagePerf:${run.page}] ${times} ${step}`, detail));
}

export function pagePerfElapsedMs(): number {
  return clock.now - run.start;
}

/** Logs the time once: when the object becomes visible, or after `maxFrames`. */
export function pagePerfWhenVisible(
  label: string,
  watched: Watched | null,
  node?: { isValid: boolean } | null,
  maxFrames = 120,
): void {
  if (!watched) return;
  const waitStart = clock.now;
  let frames = 0;
  const look = () => {
    frames++;
    const { parent, width, height, visible } = watched;
    const [tag, elapsed] = [`[PagePerf:${run.page}]`, `+${whole(pagePerfElapsedMs())}ms`];
    // An omitted or null node doesn't block the report; only one that is explicitly invalid does.
    if (parent && width >= 1 && height >= 1 && visible && node?.isValid !== false) {
      const waited = `(等${whole(clock.now - waitStart)}ms, rAF×${frames})`;
      console.log(`${tag} 👁 可见 ${elapsed} ${waited} ${label} ${whole(width)}×${whole(height)}`);
    } else if (frames < maxFrames) loop.once("afterDraw", look);
    else console.warn(`${tag} ⚠ 可见超时 ${elapsed} ${label} parent=${Boolean(parent)} w=${width} h=${height}`);
  };
  loop.once("afterDraw", look);
}
