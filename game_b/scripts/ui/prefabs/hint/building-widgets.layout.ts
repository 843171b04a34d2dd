import { at, box, part, picture } from "#engine/layout";
import { button } from "#engine/widgets";
import { buildingHint, buttonHint, earnings } from "../../../../assets/pieces";
import { FMButton } from "../../../core";
import { BuildEarningItem } from "./build-earning-item";
import { BuildHintItem } from "./build-hint-item";
import { BuyHintItem } from "./buy-hint-item";

const ANCHOR = { from: "anchor" } as const;

/** The anchor is at the lower end, which touches the building. */
export const buildHintItem = box("BuildHintItem", { ...at(0, 0), parts: [part(BuildHintItem)] }, [
  buildingHint("$icon_1", ANCHOR),
  buttonHint("$icon_2", ANCHOR),
]);

export const buyHintItem = box("BuyHintItem", { ...at(0, 0), parts: [part(BuyHintItem)] }, [
  button("$sureBtn", { ...at(0, 52, 122, 122), parts: [part(FMButton)] }, [
    picture("contract", "publicRes://hud/contract"),
  ]),
]);

export const buildEarningItem = box("BuildEarningItem", { ...at(0, 0), parts: [part(BuildEarningItem)] }, [
  earnings("$sureBtn", "$goldLb", "0", ANCHOR),
]);
