// Only a tile shows it: @unseen
import { DATA } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import { rowsById } from "../../../framework/tables/config-table";
import type { CoinLevel } from "./coin-state";
import { coin, field, hall } from "./layouts";

/**
 * Videos rise from 0 to 3 at level 4 and stay there, coins rise from 3 to 12 at level 10. Levels
 * other than 5 have an empty name, for which the list shows the level number.
 */
const levels = (count: number): CoinLevel[] =>
  Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    name: index === 4 ? "大考" : "",
    ad: Math.min(index, 3),
    outline: index === 2 ? "red" : undefined,
    coins: 3 + Math.min(index, 9),
    seconds: 8,
  }));

export default [
  DATA.at({ "config/CoinLevels": rowsById(levels(5)), "config/ManyLevels": rowsById(levels(1000)) }),
  PREFAB.at({ hall, field, coin }),
];
