import { screen } from "../draw";
import { listenToPage } from "../input";
import { page } from "../page";
import { sound, speaker } from "../sound";
import { loop } from "../time";

let stopListening: (() => void) | undefined;

/** Opens the screen, listens to events of the page, and starts the loop. Call it once, before anything is shown. */
export async function startEngine(options: Parameters<typeof screen.open>[0]): Promise<void> {
  await screen.open(options);
  stopListening = listenToPage(screen.canvas, (clientX, clientY) => screen.toWorld(clientX, clientY));
  page.watchVisibility();
  speaker.waitForTouch();
  loop.run();
}

/** Stops ticks, touches and sounds permanently. The last frame stays visible. It can be called at any time. */
export function endEngine(): void {
  loop.stop();
  stopListening?.();
  sound.paused = true;
}
