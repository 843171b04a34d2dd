/*
 * Checks a slit in two steps and reports to the console only: the hole counts are compared at
 * once, and the mask is inspected after a wait, because its picture is made later.
 */
import type { StoneSlot } from "../slot";

const TAG = "[BuyView:OpenHole]";
const BAKED_AFTER_SECONDS = 1.5;

/** Debugging aid: logs whether a new stone on offer got a slit with the expected number of holes. */
export function diagnoseOpenHoleBake({ stoneComp: stone, data }: StoneSlot, holes: number): void {
  const line = `${TAG} seed=${data.seed}`;
  if (!stone) {
    console.warn(`${line} has no KeltoStone`);
    return;
  }
  console.log(`${line} asked=${holes} has=${stone.randomOpenHoleCount} saved=${Boolean(data.mask)}`);
  if (stone.randomOpenHoleCount !== holes) console.warn(`${line} the counts of holes differ`);
  // The mask is read from the stone again inside the callback, since it may have appeared or been
  // destroyed during the wait.
  stone.scheduleOnce(() => {
    const { mask } = stone;
    if (!mask?.node.isValid) {
      console.warn(`${line} mask not ready after ${BAKED_AFTER_SECONDS} s`);
      return;
    }
    const canvas = `rt=${mask.paintRT !== null} canvas=${mask.canvasPixelWidth}x${mask.canvasPixelHeight}`;
    const layout = `content=${mask.maskContentWidth}x${mask.maskContentHeight} key=${mask.state.layoutKey || "<empty>"}`;
    console.log(`${line} fillRate=${mask.fillRate.toFixed(3)} ${canvas} ${layout}`);
    // A rate above 0 ends the check. At 0, a stone with a saved mask gets a plain log line, and
    // one without gets a warning.
    if (mask.fillRate > 0) return;
    if (data.mask) console.log(`${line} shows its saved picture, so fillRate 0 is expected`);
    else console.warn(`${line} the bake failed`);
  }, BAKED_AFTER_SECONDS);
}
