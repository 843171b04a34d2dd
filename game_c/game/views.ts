import { VIEW } from "#engine/stage";
import { Views } from "./addresses";
import { tipsCoinPrefab } from "./coins/coin-manager";
import { coinDialog } from "./dialogs/coin-dialog";
import { juDialog } from "./dialogs/ju-dialog";
import { superDialog } from "./dialogs/super-dialog";
import { loadScene } from "./load/layout";
import { tipsEarnPrefab } from "./menu/goods-prefab";
import { goodsScene } from "./menu/layout";
import { PANEL_VIEWS } from "./panels";

/** All layouts except that of the play screen. */
export const FLAT_VIEWS = VIEW.at({
  [Views.load]: loadScene(),
  [Views.goods]: goodsScene(),
  [Views.coinDialog]: coinDialog(),
  [Views.juDialog]: juDialog(),
  [Views.superDialog]: superDialog(),
  [Views.tipsEarn]: tipsEarnPrefab(),
  [Views.tipsCoin]: tipsCoinPrefab(),
  ...PANEL_VIEWS,
});
