import { screen } from "../draw";
import { loop, tween } from "../time";

const FADE = 0.3;

/** The copy of the loading screen that built pages show from the beginning. It covers the canvas. */
const earlyScreen = globalThis.document?.getElementById("early-screen");
screen.isCovered = !!earlyScreen;

let isLeaving = false;

/**
 * Fades the early screen out. Call it when the player should see the canvas: the game's first screen, or a message.
 * Further calls have no effect.
 */
export function leaveEarlyScreen(): void {
  if (!earlyScreen || isLeaving) return;
  isLeaving = true;
  screen.isCovered = false;
  const look = { opacity: 1 };
  const show = () => {
    earlyScreen.style.opacity = `${look.opacity}`;
  };
  const fade = tween(look)
    .to(FADE, { opacity: 0 }, { onUpdate: show })
    .call(() => earlyScreen.remove());
  // Once the canvas has been drawn.
  loop.once("afterDraw", () => fade.start());
}
