// A game with two sub-games, from its start on. @unseen
import { assets, DATA } from "#engine/assets";
import { loadScene, SCENE } from "#engine/layout";
import { tile } from "#tools/tile";
import { mainSceneOf } from "../../assets/start/main-scene";
import { rowsById } from "../../framework/tables/config-table";
import type { SubGameRow } from "../../framework/tables/resources-tables";
import { FeedbackView } from "../feedback/feedback-view";
import { RankView } from "../ranking";
import { SubGameData } from "../sub-game-data";
import sample from "./sample/bundle";
import "./sample/coin-state";
import "./sample/hall-state";

const SHARED = { bundle: "start", ad: 1, cd: 1800, index: 0, enabled: 1, remove_res: 0 };
/**
 * The rows cover three cases. Game 1 has a positive slot and gets a button in the hall, and game 2
 * is found in the list behind it. Game 3 has no state class: players get the toast about chapter
 * 2, while testers pass the lock and get the error for an unknown game.
 */
const GAMES: SubGameRow[] = [
  { id: 1, name: "拍金币", icon: "gold", slot: 1, unlockLevel: 1, highlight: 1, ...SHARED },
  { id: 2, name: "一千关", icon: "icon/pd", slot: -1, unlockLevel: 1, highlight: 0, ...SHARED },
  { id: 3, name: "未开", icon: "diamond", slot: -1, unlockLevel: 3, highlight: 0, ...SHARED },
];

export const subGames = tile("Sub-games", { bare: true }, async ({ button }) => {
  button("Feedback", () => FeedbackView.instance.show());
  button("Ranking", () => RankView.instance.show());
  // This must be set before a sub-game is opened, because `loadSubGameData` gets its views from
  // here.
  SubGameData.loadViews = () => import(".");
  const table = DATA.at({ "config/SubGameConfig": rowsById(GAMES) });
  assets.declare({
    home: "resources",
    made: assets.made,
    bundles: {
      // Both sample states name `start` as their bundle, so their prefabs and level tables are
      // declared under it.
      start: async () => ({ default: [...sample, SCENE.at({ Main: mainSceneOf("hall") })] }),
      logo: () => import("../../assets/logo/bundle"),
      resources: async () => ({ default: [...(await import("../../assets/resources/bundle")).default, table] }),
    },
  });
  // The scene comes last because it is loaded from a bundle declared above.
  await loadScene("start://Main");
});
