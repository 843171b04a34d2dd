import { skeleton } from "#engine/figures";
import { type Element, mask, middle, part, picture, text, use } from "#engine/layout";
import { button, pageDots, pageView } from "#engine/widgets";
import { BELOW, card, coloured, page, signKey, sized, sparks, TALK, ui, videoButton } from "../../../assets/pieces";
import { FMButton } from "../../core";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { SecretaryPage } from "./secretary-page";

/** The opening of the frame on the shortest phone. */
const HOLE = { x: 140, y: 168, w: 470, h: 614 };
const RIM = 22;

/** The office and its secretary are centred if the frame is higher. */
const role = (id: number, figure: string, x: number, scale: number): Element =>
  mask(`item_${id}`, { w: HOLE.w, h: HOLE.h, follow: { h: 1 } }, [
    picture("iconSp", `secretary://img/_icon/icon_${id}_2`, {
      ...middle(HOLE.w / 2, HOLE.h / 2, 470, 960),
      follow: { y: 0.5 },
    }),
    skeleton("figure", `figures://${figure}`, {
      x,
      y: HOLE.h + 250,
      scale,
      plays: "idle",
      follow: { y: 0.5 },
    }),
    picture("hiredNd", "publicRes://hud/done", { ...middle(HOLE.w - 62, 64), scale: 1.7, hidden: true }),
  ]);

const arrow = (name: string, x: number, side: number) =>
  button(name, { ...middle(x, HOLE.y + HOLE.h / 2, 100, 108), follow: { y: 0.5 }, parts: [part(FMButton)] }, [
    picture("", "secretary://arrow", { ...middle(50, 54), scale: [side, 1] }),
  ]);

export const secretaryPage = page("SecretaryPage", { parts: [part(SecretaryPage)] }, [
  picture("backdrop", "secretary://hall", { x: 0, y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  pageView(
    "$rolePv",
    { ...HOLE, follow: { h: 1 } },
    [role(1, "trainee", 205, 1.9), role(2, "secretary", 268, 1.95), role(3, "bookkeeper", 282, 2.05)],
    pageDots(
      { ...middle(HOLE.w / 2, HOLE.h - 30, 100, 26), ...BELOW },
      picture("dot", "secretary://dot", { w: 26, h: 26 }, [picture("on", "secretary://dot-on", { w: 26, h: 26 })]),
    ),
  ),
  picture("frame", "secretary://frame", {
    x: HOLE.x - RIM,
    y: HOLE.y - RIM,
    w: HOLE.w + 2 * RIM,
    h: HOLE.h + 2 * RIM,
    follow: { h: 1 },
  }),
  sparks("$sparksNd", { x: 375, y: HOLE.y + HOLE.h / 2, follow: { y: 0.5 } }),
  arrow("$leftBtn", 66, -1),
  arrow("$rightBtn", 684, 1),
  ui("chip", { ...middle(375, 848, 120, 56), ...BELOW }, [text("$pageIndexLb", "", sized(TALK, 32), middle(60, 27))]),
  card("note", { x: 30, y: 896, w: 690, h: 190, ...BELOW }, [
    text(
      "$earningDescLb",
      "一个秘书收益x2，两个秘书收益x4，三个秘书收益x8",
      sized(TALK, 31),
      middle(345, 66, 530, 100),
    ),
    text("", "可以和其他秘书累计时间", coloured(sized(TALK, 24), "#a0606c"), middle(345, 146)),
  ]),
  videoButton("$sureBtn", "招聘", { x: 185, y: 1144, w: 380, h: 116, size: 54, ...BELOW }),
  signKey("$backBtn", "back", { x: 22, y: 26, follow: { y: 0 } }),
  use(menuGold, { x: 530, y: 40, follow: { y: 0 } }),
]);
