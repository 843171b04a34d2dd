import { box, type Element, type Place, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { coloured, ENOUGH, MISSING, sized, TALK_LIGHT } from "./letters";
import { slate } from "./panels";

const ROW = sized(TALK_LIGHT, 24);

/** One line: what is needed, and how many of it are held. */
export const orderRow = (name: string, title: string, count: string, enough = false): Element =>
  box(name, { w: 220, h: 38 }, [
    text("nameLb", title, ROW, { y: 19, pivot: [0, 0.5] }),
    text("numLb", count, coloured(ROW, enough ? ENOUGH : MISSING), { x: 220, y: 19, pivot: [1, 0.5] }),
  ]);

/** What the open task or an order still needs from here. "orderBg" is higher than "itemLayer" by 100. */
export const orderPanel = (name: string, rows: readonly Element[], place: Place = {}) =>
  box(name, { ...place, w: 260, h: 150 }, [
    slate("orderBg", { w: 260, h: 62 + rows.length * 38 }, [
      text("title", "采购单", sized(TALK_LIGHT, 24), { x: 20, y: 28, pivot: [0, 0.5] }),
    ]),
    autoLayout("itemLayer", { x: 20, y: 48, w: 220, runs: "column" }, rows),
  ]);
