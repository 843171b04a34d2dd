import { clock, loop } from "#engine/time";

/** Then a page is shown as it is, so that a lost picture doesn't keep it away. */
const MAX_MS = 3000;
/** Some pages fill their lists one tick after they have started. */
const CALM_TICKS = 2;

interface Arrival {
  /** The number of pictures, figures and widgets that are being loaded. */
  missing: number;
  calmTicks: number;
  readonly latest: number;
  end(): void;
}

const arrivals = new Set<Arrival>();

/** What is built now, if it isn't shown yet. */
let hidden: Hidden | undefined;

interface Hidden {
  /** Resolves when it is shown. */
  readonly arrival?: Promise<void>;
  readonly bOnClose: boolean;
}

/** Calls the function that builds a page. */
export function buildPage(page: Hidden, build: () => void): void {
  const outer = hidden;
  if (page.arrival) hidden = page;
  try {
    build();
  } finally {
    hidden = outer;
  }
}

/** Sounds that a page starts while it is built begin when it is shown. All others begin at once. */
export function startWhenShown(start: () => void): void {
  const page = hidden;
  if (page) page.arrival!.then(() => page.bOnClose || start());
  else start();
}

/** Resolves when a page that opens now has everything that it asks for. */
export function pageArrived(): Promise<void> {
  return new Promise((end) => {
    arrivals.add({ missing: 0, calmTicks: 0, latest: clock.now + MAX_MS, end });
  });
}

/** A page that is opening isn't shown before this is loaded. */
export async function shownWith<Result>(loading: Promise<Result>): Promise<Result> {
  const waiting = [...arrivals];
  for (const arrival of waiting) arrival.missing++;
  try {
    return await loading;
  } finally {
    for (const arrival of waiting) arrival.missing--;
  }
}

loop.on("afterUpdate", () => {
  for (const arrival of arrivals) {
    arrival.calmTicks = arrival.missing > 0 ? 0 : arrival.calmTicks + 1;
    if (arrival.calmTicks < CALM_TICKS && clock.now < arrival.latest) continue;
    arrivals.delete(arrival);
    arrival.end();
  }
});
