import { PREFAB } from "#engine/layout";
import { coinItem } from "../../scripts/ui/prefabs/coin/coin-item.layout";
import { fingerClick } from "../../scripts/ui/prefabs/hint/finger-click.layout";
import { menuGold } from "../../scripts/ui/prefabs/menu/menu-gold.layout";

/** Widgets that many pages use. */
export default [PREFAB.at({ "coin/CoinItem": coinItem, "menu/MenuGold": menuGold, "hint/FingerClick": fingerClick })];
