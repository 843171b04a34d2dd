import { part } from "#engine/layout";
import { purse } from "../../../../assets/pieces";
import { MenuGold } from "./menu-gold";

/** Add it to a page with `use(menuGold, { x, y })`. */
export const menuGold = { ...purse("$goldLb", "", { parts: [part(MenuGold)] }), name: "MenuGold" };
