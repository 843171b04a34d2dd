import { assets } from "#engine/assets";
import { input } from "#engine/input";
import { MemoryStore, storage } from "#engine/page";
import { type StageNode, stage } from "#engine/stage";
import { loop, seededRandom, setRandomSource } from "#engine/time";
import * as main from "../../../game_c/assets/main/bundle";
import { bootMain } from "../../../game_c/game/boot-main";
import { enterSuperMine } from "../../../game_c/game/menu/start-play";
import { madeAddress } from "../../tile/owner";
import { GAME } from "./picture";

/** Seconds until the number of dust particles is constant. */
const SETTLING_SECONDS = 12;

/** Plays the game until the picture is reached, and stops its time. Returns the play screen. */
export async function openPlayScreen(container: HTMLElement): Promise<StageNode> {
  assets.declare({ bundles: { main: async () => main }, made: madeAddress(GAME) });
  // With a common store, the side that opens last would stop the other one, like a second tab.
  storage.use(new MemoryStore({ IsFirstGoodsView: "0" }));
  await bootMain(container);
  await loop.step(3);
  setRandomSource(seededRandom(7));
  enterSuperMine();
  await loop.step(2);
  const middle = stage.toWorld({ x: 375, y: 667 });
  input.press(middle);
  input.lift(middle);
  await loop.step(SETTLING_SECONDS);
  return stage.scene!;
}
