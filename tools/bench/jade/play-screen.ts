import { assets } from "#engine/assets";
import { type StageEvent, type StageNode, stage } from "#engine/stage";
import { loop, seededRandom, setRandomSource } from "#engine/time";
import * as main from "../../../game_c/assets/main/bundle";
import { Fw } from "../../../game_c/framework";
import { bootMain } from "../../../game_c/game/boot-main";
import { enterSuperMine } from "../../../game_c/game/menu/start-play";
import { GameView } from "../../../game_c/game/play/game-view";
import { madeAddress } from "../../tile/owner";
import { GAME } from "./picture";

/** Seconds until the number of dust particles is constant. */
const SETTLING_SECONDS = 12;

/** Plays the game until the picture is reached, and stops its time. Returns the play screen. */
export async function openPlayScreen(container: HTMLElement): Promise<StageNode> {
  assets.declare({ bundles: { main: async () => main }, made: madeAddress(GAME) });
  localStorage.setItem("IsFirstGoodsView", "0");
  await bootMain(container);
  await loop.step(3);
  setRandomSource(seededRandom(7));
  enterSuperMine();
  await loop.step(2);
  const view = stage.scene!;
  view.getScript(GameView)!.onMouseDown({ target: view, stageX: 375, stageY: 667 } as StageEvent);
  Fw.state.mouseDownStatus = false;
  await loop.step(SETTLING_SECONDS);
  return view;
}
