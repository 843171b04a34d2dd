import { at, box, type ElementOptions, picture, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { sized, TALK, ui } from "../../../assets/pieces";

/** An item with its name and amount below. Filled by `showGoods`. */
const entry = (name: string, size: number, isOnChip: boolean) =>
  box(name, { w: size + (isOnChip ? 4 : 20), h: size + 42, pivot: [0.5, 0] }, [
    isOnChip && ui("cell", at(0, -size / 2, size, size)),
    picture("iconSp", null, at(0, -size / 2, size * (isOnChip ? 0.8 : 1), size * (isOnChip ? 0.8 : 1))),
    autoLayout("words", { ...at(0, -size - 22, 0, 34), runs: "row", gap: 6, align: "center" }, [
      text("nameLb", "", sized(TALK, 24)),
      text("numLb", "", sized(TALK, 24)),
    ]),
  ]);

interface GoodsOptions extends ElementOptions {
  /** Name of the first entry, which is copied for further items. */
  entryName: string;
  size: number;
  isOnChip?: boolean;
}

/** A row of items, whose width depends on their number. */
export const goods = (name: string, { entryName, size, isOnChip = false, ...options }: GoodsOptions) =>
  autoLayout(name, { h: size + 42, runs: "row", gap: isOnChip ? 24 : 8, align: "start", ...options }, [
    entry(entryName, size, isOnChip),
  ]);
