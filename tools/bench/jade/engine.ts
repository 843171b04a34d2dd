import { loop } from "#engine/time";
import type { Side } from "../side";
import { openPlayScreen } from "./play-screen";

/** The game as it is shipped, and a whole tick of the loop for each frame. */
export default (async (container) => {
  await openPlayScreen(container);
  return () => loop.tick(1 / 60);
}) satisfies Side;
