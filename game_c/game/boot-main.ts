/*
 * Boots the game: configuration first, then the stage, which gets startFramework as its prepare
 * step, and finally the guide, which waits until startStage has resolved.
 */
import { type StageEvent, stage, startStage } from "#engine/stage";
import { NIGHT } from "../assets/main/models/workshop/staging";
import { Fw } from "../framework";
import { HAND } from "./addresses";
import { alertErrors } from "./alert-errors";
import { GameConfig } from "./game-config";
import { outOfReach } from "./load/layout";
import { D3ResTable } from "./play";
import { InitialState } from "./tables/initial-state";
import { PlatformConfTable } from "./tables/platform-conf-table";
import { SoundTable } from "./tables/sound-table";

/** Starts the engine and the framework, then opens the loading screen. */
export async function bootMain(container: HTMLElement): Promise<void> {
  // Must come before startStage, because the spread copies the fields of GameConfig as they are at
  // that moment.
  GameConfig.init();
  await startStage({
    ...GameConfig,
    game: "game_c",
    container,
    background: NIGHT,
    outOfReach: outOfReach(),
    prepare: startFramework,
  });
  Fw.guide.init({ handUpSkin: HAND });
}

function startFramework(): void {
  // Comes first, so that errors during Fw.init can be reported too.
  alertErrors();
  Fw.init(PlatformConfTable, InitialState, SoundTable, D3ResTable);
  stage.on("click", null, soundButton);
}

function soundButton({ target: { name } }: StageEvent): void {
  // Matches close exactly, but btn in upper or lower case and with any ending, as in BtnGet.
  if (name === "close" || name.toLowerCase().startsWith("btn")) Fw.sound.playSound("click");
}
