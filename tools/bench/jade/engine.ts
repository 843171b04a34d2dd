import { loop } from "#engine/time";
import type { Side } from "../side";
import { openPlayScreen } from "./play-screen";

/** The released game, with one tick of the loop per frame. */
export default (async (container) => {
  await openPlayScreen(container);
  return () => loop.tick(1 / 60);
}) satisfies Side;
