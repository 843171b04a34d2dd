import { assets, firstScreen } from "../assets";
import { loadLetters } from "../draw";
import type { Element } from "../layout";
import type { Size } from "../math";
import { leaveEarlyScreen, startEngine } from "../start";
import { clock } from "../time";
import { stage } from "./stage";
import { build } from "./view";

const RETRY_MS = 3000;

interface StageStart extends Size {
  game: string;
  container: HTMLElement;
  background: string;
  startScene: string;
  /** Shown while the start scene can't be loaded. */
  outOfReach: Element;
  /** Called when the stage has been set up, before a scene is opened. */
  prepare(): void;
}

/** Starts the engine while the fonts and the bundle "main" are loaded, then opens the start scene. */
export async function startStage(start: StageStart): Promise<void> {
  firstScreen.expect();
  const fetched = Promise.all([loadLetters(), assets.loadBundle("main")]);
  const { game, container, background } = start;
  await startEngine({ game, container, background, antialias: true });
  stage.setUp(start);
  start.prepare();
  await fetched;
  while (!(await stage.open(start.startScene))) {
    stage.show(build(start.outOfReach));
    leaveEarlyScreen();
    await clock.sleep(RETRY_MS);
  }
}
