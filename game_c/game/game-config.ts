import { registerComponent } from "#engine/node";
import { Views } from "./addresses";
import { CoinShow, StarShow } from "./coins/counters";
import { CoinDialog } from "./dialogs/coin-dialog";
import { JuDialog } from "./dialogs/ju-dialog";
import { RewardDialog } from "./dialogs/reward-dialog";
import { SuperDialog } from "./dialogs/super-dialog";
import { LoadView } from "./load/load-view";
import { GoodsPrefab } from "./menu/goods-prefab";
import { GoodsView } from "./menu/goods-view";
import { PANEL_SCRIPTS } from "./panels";
import { STAGE } from "./pieces";
import { GameView } from "./play";

const SCRIPTS = {
  dialog: { CoinDialog, JuDialog, RewardDialog, SuperDialog },
  prefab: { CoinShow, StarShow, GoodsPrefab },
  view: { GameView, GoodsView, LoadView },
  "view/page": PANEL_SCRIPTS,
};

/** The stage is scaled to fit and centred, and never rotated. */
export const GameConfig = {
  width: STAGE.w,
  height: STAGE.h,
  startScene: Views.load,

  /** Registers all scripts by their paths. */
  init(): void {
    for (const [folder, scripts] of Object.entries(SCRIPTS))
      for (const [name, script] of Object.entries(scripts)) registerComponent(`core/${folder}/${name}`, script);
  },
};
