/*
 * Exports the layouts of the bag's pages and of a single bag item as one group of string keys.
 */
import { PREFAB } from "#engine/layout";
import { bagDetailPage } from "../../scripts/ui/bag/bag-detail-page.layout";
import { bagItem, bagPage, bagPage2 } from "../../scripts/ui/bag/bag-page.layout";

export default [
  PREFAB.at({
    "page/BagPage": bagPage,
    "page/BagPage2": bagPage2,
    "page/BagDetailPage": bagDetailPage,
    "prefab/BagItem": bagItem,
  }),
];
