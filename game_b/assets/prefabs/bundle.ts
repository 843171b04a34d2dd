import { PREFAB } from "#engine/layout";
import { coinItem } from "../../scripts/ui/prefabs/coin-item.layout";
import { fingerClick } from "../../scripts/ui/prefabs/finger-click.layout";
import { menuGold } from "../../scripts/ui/prefabs/menu-gold.layout";

/** Widgets that many pages use. */
export default [PREFAB.at({ "coin/CoinItem": coinItem, "menu/MenuGold": menuGold, "hint/FingerClick": fingerClick })];
