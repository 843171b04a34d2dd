import { assets, firstScreen } from "#engine/assets";
import { loadLetters } from "#engine/draw";
import { build, type StageEvent, stage } from "#engine/stage";
import { startEngine } from "#engine/start";
import { clock } from "#engine/time";
import { Fw } from "../framework";
import { HAND } from "./addresses";
import { GameConfig } from "./game-config";
import { outOfReach } from "./load/layout";
import { NIGHT } from "./open-screen";
import { D3ResTable } from "./play";
import { InitialState } from "./tables/initial-state";
import { PlatformConfTable } from "./tables/platform-conf-table";
import { SoundTable } from "./tables/sound-table";

const RETRY_MS = 3000;

/** Starts the engine, then the framework, and opens the load screen. */
export async function bootMain(container: HTMLElement): Promise<void> {
  firstScreen.expect();
  GameConfig.init();
  const fetched = Promise.all([loadLetters(), assets.loadBundle("main")]);
  await startEngine({ container, background: NIGHT, antialias: true });
  stage.setUp(GameConfig);
  Fw.init(PlatformConfTable, InitialState, SoundTable, D3ResTable);
  stage.on("click", null, soundButton);
  await fetched;
  while (!(await stage.open(GameConfig.startScene))) {
    stage.show(build(outOfReach()));
    await clock.sleep(RETRY_MS);
  }
  Fw.guide.init({ handUpSkin: HAND });
}

function soundButton({ target: { name } }: StageEvent): void {
  if (name === "close" || name.toLowerCase().startsWith("btn")) Fw.sound.playSound("click");
}
