import { type ScreenOptions, screen } from "../draw";
import { guard } from "../events";
import { input, listenToPage } from "../input";
import { coverPage, host, ownRecord, page } from "../page";
import { sound, speaker } from "../sound";
import { loop } from "../time";

let stopListening: (() => void) | undefined;

interface EngineOptions extends ScreenOptions {
  /** The game's folder. Games on the same server share the storage, so each has its own owner there. */
  game?: string;
}

/**
 * Opens the screen, listens to events of the page, and starts the loop. Call it once, before anything is shown, and
 * await it before anything stored is read.
 */
export async function startEngine({ game, ...options }: EngineOptions): Promise<void> {
  // The page may not be told when a finger is lifted in the background.
  page.on("hidden", () => input.cancel());
  // The finger would be at another place of the game, without having moved. The touch ends before anything is laid out anew.
  screen.on("window-resized", () => input.cancel());
  await screen.open(options).catch((error) => {
    coverPage("无法显示画面，请更新或更换浏览器", () => page.reload());
    throw error;
  });
  stopListening = listenToPage(screen.canvas, (clientX, clientY) => screen.toWorld(clientX, clientY));
  page.watchVisibility();
  followHost();
  speaker.waitForTouch();
  loop.run();
  if (game) ownRecord(game, endEngine);
}

type Listen = (listener: () => void) => void;

/** A mini-game host reports itself when the game goes to the background, and may leave the document visible. */
function followHost(): void {
  const app = host.object ? page.global<{ onShow?: Listen; onHide: Listen }>(host.object) : undefined;
  if (!app?.onShow) return;
  guard(() => {
    // In this order: a game that is only told when it's hidden would never go on.
    app.onShow!(() => page.report(false));
    app.onHide(() => page.report(true));
  });
}

/** Stops ticks, touches and sounds permanently. The last frame stays visible. It can be called at any time. */
export function endEngine(): void {
  loop.stop();
  stopListening?.();
  sound.paused = true;
}
