import { box, type Child, type ElementOptions, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { coloured, ENOUGH, MISSING, sized, TALK_LIGHT } from "./letters";
import { slate, tag } from "./panels";

const ROW = sized(TALK_LIGHT, 24);
const [WIDTH, ROW_HEIGHT, HEAD, FOOT] = [270, 38, 28, 14];

/** A row with the name of an item, and how many the player has and needs. */
export const orderRow = (name: string, title: string, count: string, options: { enough?: boolean; hidden?: boolean }) =>
  box(name, { w: WIDTH - 36, h: ROW_HEIGHT, hidden: options.hidden }, [
    text("nameLb", title, ROW, { y: 19, pivot: [0, 0.5] }),
    text("numLb", count, coloured(ROW, options.enough ? ENOUGH : MISSING), { x: WIDTH - 36, y: 19, pivot: [1, 0.5] }),
  ]);

/**
 * Lists the items that the open task or an order needs from this place. Scripts clone the hidden "$item", and resize
 * "$orderBg".
 */
export const orderPanel = (
  name: string,
  options: ElementOptions = {},
  rows: readonly Child[] = [],
  beside: readonly Child[] = [],
) =>
  box(name, { ...options, w: WIDTH, h: 150 }, [
    slate("$orderBg", { w: WIDTH, h: HEAD + rows.length * ROW_HEIGHT + FOOT }),
    tag("title", "采购单", "red", { x: WIDTH / 2, y: 2 }),
    autoLayout("$itemLayer", { x: 18, y: HEAD, w: WIDTH - 36, runs: "column" }, [
      orderRow("$item", "", "", { hidden: true }),
      rows,
    ]),
    beside,
  ]);
