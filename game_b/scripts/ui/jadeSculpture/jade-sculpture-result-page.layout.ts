import { at, box, middle, part, picture, shape, text } from "#engine/layout";
import { coloured, mainButton, page, price, SIGN, sized, sparks, TALK, veil, wanted } from "../../../assets/pieces";
import { JadeSculptureResultPage } from "./jade-sculpture-result-page";

export const jadeSculptureResultPage = page("JadeSculptureResultPage", { parts: [part(JadeSculptureResultPage)] }, [
  veil(),
  shape("dusk", { ...at(0, 0, 4000, 4000), fill: "#2a1638a0" }),
  picture("$lightSp", null, at(0, 220, 1180, 1180)),
  picture("$bgSp", null, at(0, 170, 594, 660)),
  box("$workNd", at(0, 154, 0, 0), [picture("$iconSp", null, middle(0, 0, 340, 418))]),
  sparks("$sparksNd", at(0, 190)),
  wanted("$taskSignNd", 0, 0, { ...at(196, 400), hidden: true }),
  box("$nameNd", at(0, -180, 330, 72), [
    picture("", "publicRes://ui/nameplate", { w: 330, h: 72 }),
    text("$nameLb", "", sized(SIGN, 42), middle(165, 35, 280, 62)),
  ]),
  text("$descLb", "", coloured(sized(TALK, 30), "#fff3dc"), at(0, -258, 640, 60)),
  box("$priceNd", at(0, -334, 400, 70), [price("$goldLb", "", 200, 35, 46, { fill: "#ffe27a" })]),
  mainButton("$sureBtn", "收下", { ...at(0, -480), w: 420, h: 112, size: 48 }),
  shape("$flashNd", { ...at(0, 0, 4000, 4000), fill: "#fff6e0" }),
]);
