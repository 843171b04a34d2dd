/*
 * Defines the tray of carvings and the tile it repeats. Six columns and two rows fit exactly,
 * twelve tiles in all, and the list doesn't scroll.
 */
import { box, middle, picture } from "#engine/layout";
import { button, component, list, loader } from "#engine/ui";
import { ui } from "../../pieces";

const TILE = 113;
const GAP = 2;

/**
 * The video sign stays hidden until `withAD` is switched on for that tile.
 */
export const jadeItem = component("jade_item", { w: TILE, h: TILE, controllers: { withAD: false } }, [
  button("", { w: TILE, h: TILE, squeeze: 0.9 }, [ui("tile", middle(TILE / 2, TILE / 2, 104, 100))]),
  loader("icon", middle(TILE / 2, TILE / 2 - 4, 84, 84)),
  ui("video", { ...middle(89, 90, 42), shownOn: { withAD: true } }),
]);

/**
 * The list is 6 × 113 + 5 × 2 = 688 wide and 228 high.
 */
export const jadeList = component("jade_list", { w: 750, h: 272 }, [
  picture("", "kelto://shop/tray", middle(375, 134, 724, 260)),
  // Prevents touches next to the tiles from reaching the stone behind.
  box("", { x: 13, y: 4, w: 724, h: 260, opaque: true }),
  list("jade_list", {
    x: 31,
    y: 20,
    w: 6 * TILE + 5 * GAP,
    h: 2 * TILE + GAP,
    item: jadeItem,
    columns: 6,
    gap: GAP,
    scrolls: false,
  }),
]);
