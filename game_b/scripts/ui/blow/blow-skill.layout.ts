import { at, box, middle, part, picture, text } from "#engine/layout";
import { card, coloured, dialog, mainButton, page, price, sized, TALK } from "../../../assets/pieces";
import { BlowSkillDetailPage } from "./blow-skill-detail-page";
import { BlowSkillItem } from "./blow-skill-item";

const GREY = "#a8707a";
const BLUE = "#2f8fc9";
const [W, H] = [634, 132];

/** A row of the level dialog. */
export const blowSkillItem = box("BlowSkillItem", { w: W, h: H, pivot: [0.5, 0.5], parts: [part(BlowSkillItem)] }, [
  card("card", { w: W, h: H }),
  picture("$iconSp", null, middle(74, 64, 104, 104)),
  text("$nameLb", "", sized(TALK, 34), { x: 142, y: 26 }),
  text("$lvLb", "", coloured(sized(TALK, 27), GREY), { x: 142, y: 76 }),
  box("$goldLayer", { w: W, h: H }, [price("$goldLb", "", 350, 66, 31)]),
  text("$maxLvHint", "已满级", coloured(sized(TALK, 31), BLUE), { ...middle(530, 66), hidden: true }),
  mainButton("$upgradeBtn", "升级", { x: 450, y: 24, w: 160, h: 82, size: 36 }),
]);

const grade = (id: number, x: number) =>
  box(`$item${id}`, at(x, 0, 240, 170), [
    card("card", { w: 240, h: 170 }),
    text(`$lv${id}Lb`, "", sized(TALK, 40), middle(120, 56)),
    text(`$desc${id}Lb`, "", coloured(sized(TALK, 29), BLUE), middle(120, 116, 216, 80)),
  ]);

export const blowSkillDetailPage = page("BlowSkillDetailPage", { parts: [part(BlowSkillDetailPage)] }, [
  dialog("", { w: 646, h: 450, titleName: "$skillNameLb", ribbonWidth: 260, close: "$closeBtn" }, [
    picture("$iconSp", null, middle(323, 124, 140, 140)),
    box("grades", middle(323, 304), [
      grade(1, -163),
      picture("$arrow", "blow://arrow", at(0, 0, 48, 72)),
      grade(2, 163),
    ]),
  ]),
]);
