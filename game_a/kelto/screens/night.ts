import { clock } from "#engine/time";
import { type UiComponent, UiPackage, UiRoot } from "#engine/ui";
import { playVoice } from "../audio";

/** Until the morning's light is back. */
const DARK_SECONDS = 1.2;
/** Until the last piece of a usual day lies on the stall. */
const MORNING_SECONDS = 0.7;

let dawn = -Infinity;

/** For what is laid out in the morning: it must not land unseen. */
export const untilDawn = (): Promise<void> => clock.sleep(Math.max(0, dawn - clock.now));

/** From the fall of night until the shop has been laid out. */
export const isClosed = (): boolean => clock.now < dawn + 1000 * MORNING_SECONDS;

/** Between two days. The page changes behind it. */
export function passNight(): void {
  dawn = clock.now + 1000 * DARK_SECONDS;
  const root = UiRoot.current;
  const night = UiPackage.create("Kelto", "night") as UiComponent | null;
  if (!root || !night) return;
  root.addChild(night).setPosition(root.width / 2, root.height * 0.42);
  night.getTransition("passes")?.play(() => night.destroy());
  playVoice("nightWatch");
}
