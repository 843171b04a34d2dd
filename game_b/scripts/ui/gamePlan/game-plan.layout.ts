import { skeleton } from "#engine/figures";
import { at, box, FILL, middle, part, picture, shape, text } from "#engine/layout";
import { autoLayout, button, scrollView } from "#engine/widgets";
import { AMOUNT, dialog, mainButton, PAGE, page, sized, TALK, ui } from "../../../assets/pieces";
import { FMButton } from "../../core";
import { GamePlanDetailPage } from "./game-plan-detail-page";
import { GamePlanItem } from "./game-plan-item";
import { GamePlanPage } from "./game-plan-page";

export const gamePlanPage = page("GamePlanPage", { parts: [part(GamePlanPage)] }, [
  picture("$waySp", "gamePlan://way", { w: 750, h: 2600 }),
  scrollView(
    "$gamePlanItemSv",
    { ...PAGE, follow: FILL },
    autoLayout("items", { w: 750, margins: { top: 20, bottom: 280 }, align: "center" }),
  ),
  mainButton("$closeBtn", "确认", { x: 215, y: 1186, w: 320, follow: { y: 1 } }),
]);

/** Vertical position of a stage on the stairs. Its card is next to it and extends below the item. */
const STEP = -165;
const [CARD_WIDTH, CARD_HEIGHT] = [306, 242];

export const gamePlanItem = box("GamePlanItem", { w: 750, h: 166, pivot: [0.5, 0], parts: [part(GamePlanItem)] }, [
  picture("$stair", "gamePlan://stair", at(9, STEP - 92)),
  picture("$dotSp", "gamePlan://img/_dot/icon_1", at(0, STEP)),
  button("$sureBtn", { ...at(214, STEP - 5, CARD_WIDTH, CARD_HEIGHT), parts: [part(FMButton)] }, [
    picture("$frameSp", "gamePlan://img/_frame/icon_1_1", middle(CARD_WIDTH / 2, CARD_HEIGHT / 2)),
    // Any of the scenes, so that all are loaded with the layout.
    picture("$iconSp", "gamePlan://img/_icon/p1", { x: 17, y: 16, w: 272, h: 172 }),
    text("$titleLb", "", sized(TALK, 30), middle(CARD_WIDTH / 2, 208, 270, 40)),
    box("$lockFrame", { x: 17, y: 16, w: 272, h: 172 }, [
      shape("", { w: 272, h: 172, radius: 14, fill: "#4a3a63a8" }),
      picture("", "publicRes://hud/padlock", middle(136, 88)),
    ]),
    picture("$finishMark", "publicRes://hud/done", middle(278, 24)),
  ]),
  skeleton("$currMark", "figures://hero", { ...at(0, STEP + 8), scale: 0.4, plays: "idle" }),
]);

export const gamePlanDetailPage = page("GamePlanDetailPage", { parts: [part(GamePlanDetailPage)] }, [
  dialog("", { h: 800, titleName: "$titleLb", ribbonWidth: 330 }, [
    picture("$iconSp", null, middle(353, 254, 600, 380)),
    ui("badge", middle(72, 84, 84, 84)),
    text("$idLb", "", sized(AMOUNT, 40), middle(72, 84, 70, 60)),
    text("$descLb", "", sized(TALK, 31), middle(353, 552, 590, 180)),
    mainButton("$closeBtn", "确认", { x: 193, y: 652, w: 320 }),
  ]),
]);
