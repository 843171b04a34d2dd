import { TouchArea } from "#engine/input";
import { at, box, part, picture } from "#engine/layout";
import { button } from "#engine/widgets";
import { buildingHint, buttonHint, earnings } from "../../../../assets/pieces";
import { FMButton } from "../../../core";
import { BuildEarningItem } from "./build-earning-item";
import { BuildHintItem } from "./build-hint-item";
import { BuyHintItem } from "./buy-hint-item";

const ANCHOR = { from: "anchor" } as const;

/**
 * The anchor is at the lower end, which touches the building. The area is larger than the picture, so that the finger
 * stays inside while the building shrinks under it.
 */
export const buildHintItem = box(
  "BuildHintItem",
  { ...at(0, 0, 140, 150), pivot: [0.5, 0.85], parts: [part(TouchArea, { solid: true }), part(BuildHintItem)] },
  [buildingHint("$icon_1", ANCHOR), buttonHint("$icon_2", ANCHOR)],
);

export const buyHintItem = box("BuyHintItem", { ...at(0, 0), parts: [part(BuyHintItem)] }, [
  button("$sureBtn", { ...at(0, 52, 122, 122), parts: [part(FMButton)] }, [
    picture("contract", "publicRes://hud/contract"),
  ]),
]);

export const buildEarningItem = box("BuildEarningItem", { ...at(0, 0), parts: [part(BuildEarningItem)] }, [
  earnings("$sureBtn", "$goldLb", "0", ANCHOR),
]);
