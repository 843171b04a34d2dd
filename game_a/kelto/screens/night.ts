import { clock } from "#engine/time";
import { type UiComponent, UiPackage, UiRoot } from "#engine/ui";
import { playVoice } from "../audio";

/** Seconds until it is light again. */
const DARK_SECONDS = 1.9;

let dawn = -Infinity;

/** Resolves when it is light again, so that the morning's animations aren't hidden by the dark. */
export const untilDawn = (): Promise<void> => clock.sleep(Math.max(0, dawn - clock.now));

/** Plays the night between two days. Change the page while it is dark. */
export function passNight(): void {
  dawn = clock.now + 1000 * DARK_SECONDS;
  const root = UiRoot.current;
  const night = UiPackage.create("Kelto", "night") as UiComponent | null;
  if (!root || !night) return;
  root.addChild(night).setPosition(root.width / 2, root.height * 0.42);
  night.getTransition("passes")?.play(() => night.destroy());
  playVoice("nightWatch");
}
