import { PREFAB } from "#engine/layout";
import { coinItem } from "../../scripts/ui/prefabs/coin/coin-item.layout";
import { buildEarningItem, buildHintItem, buyHintItem } from "../../scripts/ui/prefabs/hint/building-widgets.layout";
import { fingerClick } from "../../scripts/ui/prefabs/hint/finger-click.layout";
import { menuGold } from "../../scripts/ui/prefabs/menu/menu-gold.layout";
import { menuItem } from "../../scripts/ui/prefabs/menu/menu-item.layout";
import { orderItem } from "../../scripts/ui/prefabs/order/order-item.layout";
import { secretaryItem } from "../../scripts/ui/prefabs/secretary/secretary-item.layout";
import { taskBtnUi, taskFinishUi } from "../../scripts/ui/prefabs/task/task-bars.layout";
import { triumph } from "../../scripts/ui/prefabs/triumph/triumph.layout";

/** Widgets that many pages use. */
export default [
  PREFAB.at({
    "coin/CoinItem": coinItem,
    "menu/MenuGold": menuGold,
    "menu/MenuItem": menuItem,
    "hint/FingerClick": fingerClick,
    "hint/BuildHintItem": buildHintItem,
    "hint/BuyHintItem": buyHintItem,
    "hint/BuildEarningItem": buildEarningItem,
    "order/OrderItem": orderItem,
    "secretary/SecretaryItem": secretaryItem,
    "task/TaskBtnUI": taskBtnUi,
    "task/TaskFinishUI": taskFinishUi,
    "triumph/Triumph": triumph,
  }),
];
