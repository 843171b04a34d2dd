import type { Point } from "#engine/math";
import { between, chance, oneOf } from "./chance";
import { topPage } from "./screen";
import { centreOf, drag, mayTouch, sees, tapAt, tapTwice, wait } from "./touch";

const SCREEN = { left: 4, top: 4, right: 386, bottom: 840 };

/** Touches the screen a few times without any purpose, as a child with a phone would, and may watch what happens. */
export async function stray(): Promise<void> {
  for (let left = Math.ceil(between(0, 5)); left > 0; left--) {
    const place = (chance(0.5) && someButton()) || anywhere();
    if (!mayTouch(place)) continue;
    if (chance(0.25)) await drag([place, anywhere()], between(0.05, 0.6));
    else if (chance(0.35)) await tapTwice(place);
    else await tapAt(place, between(0, 0.8));
  }
  if (chance(0.5)) await wait(between(1, 5));
}

const anywhere = (): Point => ({
  x: between(SCREEN.left, SCREEN.right),
  y: between(SCREEN.top, SCREEN.bottom),
});

/** The middle of a button of the topmost page, unless it is hidden or covered. */
function someButton(): Point | null {
  const page = topPage();
  const buttons = [...(page?.node.walk() ?? [])].filter((node) => node.isLive && node.getComponent("Button"));
  const path = buttons.length > 0 && `${page?.name}/${oneOf(buttons).name}`;
  return path && sees(path) ? centreOf(path) : null;
}
