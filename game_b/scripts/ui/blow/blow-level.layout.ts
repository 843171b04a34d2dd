import { box, middle, part, picture, shape, text, use } from "#engine/layout";
import { autoLayout, button, scrollView } from "#engine/widgets";
import { AMOUNT, dialog, mainButton, page, SIGN, sized } from "../../../assets/pieces";
import { FMButton } from "../../core";
import { BlowLevelItem } from "./blow-level-item";
import { BlowLevelPage } from "./blow-level-page";
import { blowSkillItem } from "./blow-skill.layout";

const [CELL, FACE] = [206, 166];
const EDGE = (CELL - FACE) / 2;

export const blowLevelItem = box(
  "BlowLevelItem",
  { w: CELL, h: 240, pivot: [0.5, 0.5], parts: [part(BlowLevelItem)] },
  [
    picture("$iconSp", null, middle(CELL / 2, 96, FACE - 10, FACE - 10)),
    box("$unlockLayer", { x: EDGE, y: 13, w: FACE, h: FACE }, [
      shape("cover", { x: 5, y: 5, w: FACE - 10, h: FACE - 10, fill: "#3a1f45b0", radius: 28 }),
    ]),
    picture("frame", "publicRes://hud/frame", { x: EDGE, y: 13, w: FACE, h: FACE }),
    picture("$checkedSign", "publicRes://hud/frame-chosen", { x: EDGE, y: 13, w: FACE, h: FACE, hidden: true }, [
      picture("mark", "publicRes://hud/done", middle(FACE - 12, 12)),
    ]),
    picture("$lockNd", "publicRes://hud/padlock", { ...middle(CELL / 2, 98), hidden: true }),
    box("$adUnlockNd", { hidden: true }, [
      picture("video", "publicRes://ui/video", middle(CELL / 2, 82, 74, 58)),
      text("$adNumLb", "", sized(AMOUNT, 31), middle(CELL / 2, 142)),
    ]),
    text("$nameLb", "", sized(SIGN, 34), middle(CELL / 2, 212, CELL - 10, 44)),
  ],
);

export const blowLevelPage = page("BlowLevelPage", { parts: [part(BlowLevelPage)] }, [
  dialog("选择关卡", { h: 880 }, [
    scrollView(
      "$selectRoleSv",
      { x: 22, y: 62, w: 3 * CELL, h: 244, runs: "right" },
      autoLayout("levels", { h: 244, runs: "row", align: "center" }, []),
    ),
    button("$rightArrowBtn", { x: 636, y: 110, w: 64, h: 96, parts: [part(FMButton)] }, [
      picture("arrow", "blow://arrow", middle(32, 48)),
    ]),
    box("$blowSkillLayer", { x: 0, y: 0 }, [
      use(blowSkillItem, { x: 353, y: 400 }),
      use(blowSkillItem, { x: 353, y: 548 }),
    ]),
    mainButton("$sureBtn", "开始", { x: 173, y: 684, w: 360, h: 116, size: 54 }),
  ]),
]);
