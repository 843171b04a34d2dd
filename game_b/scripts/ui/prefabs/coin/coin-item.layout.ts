import { at, box, part, picture } from "#engine/layout";
import { CoinItem } from "./coin-item";

export const coinItem = box("CoinItem", { ...at(0, 0, 54, 54), parts: [part(CoinItem)] }, [
  picture("$goldNd", "publicRes://ui/coin", at(0, 0, 54, 54)),
  box("$diamondNd"),
]);
