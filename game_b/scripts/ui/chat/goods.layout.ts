import { at, box, type ElementOptions, picture, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { sized, TALK, ui } from "../../../assets/pieces";

/** A thing with its name and count below. `showGoods` fills it. */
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
  /** Of the first entry, which is copied for the others. */
  entryName: string;
  size: number;
  isOnChip?: boolean;
}

/** A row of things, as wide as they need. */
export const goods = (name: string, { entryName, size, isOnChip = false, ...options }: GoodsOptions) =>
  autoLayout(name, { h: size + 42, runs: "row", gap: isOnChip ? 24 : 8, align: "start", ...options }, [
    entry(entryName, size, isOnChip),
  ]);
