import { PICTURE } from "#engine/draw";
import { asset, box, middle, part, picture, text } from "#engine/layout";
import { autoLayout, scrollView } from "#engine/widgets";
import { card, coloured, dialog, mainButton, page, price, sized, TALK } from "../../../assets/pieces";
import { HousePropertyItem } from "./house-property-item";
import { HousePropertyPage } from "./house-property-page";

const ROW = { w: 634, h: 232 };

export const housePropertyPage = page("HousePropertyPage", { parts: [part(HousePropertyPage)] }, [
  dialog("房产", { h: 870, close: "$closeBtn" }, [
    // Its right end is outside the dialog, so that it doesn't cut off the hand that points at a button.
    scrollView(
      "$housePropertySv",
      { x: 26, y: 62, w: 700, h: 770 },
      autoLayout("rows", { w: 654, gap: 18, margins: 10, align: "center" }, []),
    ),
  ]),
]);

const faces = (...names: string[]) => names.map((name) => asset(PICTURE, `publicRes://ui/button-${name}`));

const item = part(HousePropertyItem, {
  btnSpFrArr: faces("sun", "sky", "off"),
  pressedSpFrArr: faces("sun-down", "sky-down", "off"),
});

export const housePropertyItem = card("HousePropertyItem", { ...ROW, parts: [item] }, [
  picture("$iconSp", null, middle(112, 114, 176, 176)),
  text("$nameLb", "房屋名字", sized(TALK, 36), { x: 222, y: 44, pivot: [0, 0.5] }),
  text("$descLb", "房屋详情描述", coloured(sized(TALK, 23), "#8a6470"), {
    x: 222,
    y: 74,
    w: 312,
    h: 68,
    align: "left",
    verticalAlign: "top",
  }),
  box("$goldLayer", { x: 222, y: 156, w: 180, h: 56 }, [price("$goldLb", "1000", 84, 26, 32)]),
  mainButton("$sureBtn", "购买", { x: 416, y: 140, w: 198, h: 76, size: 34, titleName: "$sureBtnLb" }),
]);
