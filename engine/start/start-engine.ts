import { screen } from "../draw";
import { listenToPage } from "../input";
import { page } from "../page";
import { sound, speaker } from "../sound";
import { loop } from "../time";

let stopListening: (() => void) | undefined;

/** Opens the screen, listens to the page and lets the loop run. Once, before anything is shown. */
export async function startEngine(options: Parameters<typeof screen.open>[0]): Promise<void> {
  await screen.open(options);
  stopListening = listenToPage(screen.canvas, (clientX, clientY) => screen.toWorld(clientX, clientY));
  page.watchVisibility();
  speaker.waitForTouch();
  loop.run();
}

/** For good, and harmless at any time: no tick, touch or sound any more. The last picture stays. */
export function endEngine(): void {
  loop.stop();
  stopListening?.();
  sound.paused = true;
}
