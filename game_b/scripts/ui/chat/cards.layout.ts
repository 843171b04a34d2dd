import { skeleton } from "#engine/figures";
import { box, middle, picture, shape, text } from "#engine/layout";
import { AMOUNT, coloured, panel, sized, sparks, TALK, ui } from "../../../assets/pieces";
import { goods } from "./goods.layout";

/** A card for money that was sent or received. It has a cover until the money is taken. */
export const moneyCard = box("MoneyCard", { w: 330, h: 132 }, [
  picture("", "chat://money-taken"),
  picture("maskNd", "chat://money-given", { ...middle(165, 66), hidden: true }, [
    picture("packet", "chat://packet", middle(52, 46)),
  ]),
  text("goldLb", "", sized(AMOUNT, 42), middle(202, 48, 200, 60)),
  text("descLb", "", coloured(sized(TALK, 25), "#a8501f"), { x: 24, y: 111, pivot: [0, 0.5] }),
  sparks("sparks", { x: 165, y: 60 }),
]);

/** A card for items that were given or handed over, with a caption. */
export const goodsCard = panel("GoodsCard", { w: 180, h: 166 }, [
  text("descLb", "", coloured(sized(TALK, 24), "#8a5a3c"), { x: 26, y: 36, pivot: [0, 0.5] }),
  goods("itemLayer", { entryName: "itemNd", size: 88, x: 22, y: 20 }),
]);

/** A card for a voice message, with its text below. */
export const voiceCard = box("VoiceCard", { w: 300, h: 84 }, [
  ui("bubble", { w: 300, h: 84 }, [picture("", "chat://tail", { x: -30, y: 30 })]),
  skeleton("voiceSkel", "chat://skel/voice", { x: 46, y: 64, pivot: [0.5, 1] }),
  text("deseLb", "", sized(TALK, 29), { x: 84, y: 42, pivot: [0, 0.5] }),
  shape("dialogNd", { x: 8, y: 100, w: 200, h: 60, fill: "#cfe6dc", radius: 20, hidden: true }, [
    text("dialogLb", "", coloured(sized(TALK, 27), "#4f6f60"), { x: 22, y: 12, align: "left" }),
  ]),
]);
