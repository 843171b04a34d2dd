import { box, fill, linear } from "#art/kit";
import { BRASS, drawing } from "./materials";

const [WIDTH, HEIGHT] = [72, 48];

const inset = (by: number) => box(by, by, WIDTH - 2 * by, HEIGHT - 2 * by, HEIGHT);

export function groove(): string {
  return drawing(
    WIDTH,
    HEIGHT,
    fill(inset(0), "#000", { opacity: 0.5 }),
    fill(inset(2.5), linear("#050302 #1c110b"), { stroke: BRASS, strokeWidth: 3.5 }),
  );
}

/** The gold filling of a progress bar, drawn at the full size of the bar. */
export function filling(): string {
  return drawing(
    WIDTH,
    HEIGHT,
    fill(inset(8), linear("#fff3bd #ffc857@.35 #e38c23@.8 #ffbe5c")),
    fill(box(16, 11, WIDTH - 32, 8, 4), "#fff", { opacity: 0.55 }),
  );
}
