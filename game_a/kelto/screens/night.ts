import { tween } from "#engine/time";
import { type UiComponent, UiPackage, UiRoot } from "#engine/ui";
import { playVoice } from "../audio";

/** Seconds until it is light again. */
const DARK_SECONDS = 1.9;

let dawn = Promise.resolve();

/** Resolves when it is light again, so that the morning's animations aren't hidden by the dark. */
export async function untilDawn(): Promise<void> {
  const awaited = dawn;
  await awaited;
  // The player may have ended the next day meanwhile.
  if (awaited !== dawn) await untilDawn();
}

/** Plays the night between two days. Change the page while it is dark. */
export function passNight(): void {
  // The clock would go on while the phone is in the background.
  dawn = new Promise((done) => tween({}).delay(DARK_SECONDS).call(done).start());
  const root = UiRoot.current;
  const night = UiPackage.create("Kelto", "night") as UiComponent | null;
  if (!root || !night) return;
  root.addChild(night).setPosition(root.width / 2, root.height * 0.42);
  night.getTransition("passes")?.play(() => night.destroy());
  playVoice("nightWatch");
}
