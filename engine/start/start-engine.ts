import { screen } from "../draw";
import { listenToPage } from "../input";
import { page } from "../page";
import { speaker } from "../sound";
import { loop } from "../time";

/** Opens the screen, listens to the page and lets the loop run. Once, before anything is shown. */
export async function startEngine(options: Parameters<typeof screen.open>[0]): Promise<void> {
  await screen.open(options);
  listenToPage(screen.canvas, (clientX, clientY) => screen.toWorld(clientX, clientY));
  page.watchVisibility();
  speaker.waitForTouch();
  loop.run();
}
