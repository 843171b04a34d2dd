import { asset, box, PREFAB, part, picture, shape, text } from "#engine/layout";
import { coloured, sized, TALK, ui } from "../../../assets/pieces";
import { ChatDetailItem } from "./chat-detail-item";
import { SCREEN } from "./phone.layout";
import { portrait } from "./portrait.layout";

const ROW = 108;
/** Distance of a portrait's middle from its side of the screen. Speech bubbles grow from there. */
const FACE = { x: 60, y: 49 };
/** Where bubbles and cards start. */
const BUBBLE = 124;

const NAME = coloured(sized(TALK, 22), "#8d7484");
/** The player's messages are green, as in messenger apps. */
const OWN = "#e2f7cf";

/** `x` is the distance from the speaker's side of the screen. */
function side(key: "self" | "other") {
  const isOwn = key === "self";
  const across = (x: number) => (isOwn ? SCREEN.w - x : x);
  const edge = isOwn ? 1 : 0;
  const tint = isOwn ? OWN : undefined;
  const pivot = [across(FACE.x) / SCREEN.w, FACE.y / ROW] as const;
  return box(`$${key}Item`, { x: across(FACE.x), y: FACE.y, w: SCREEN.w, h: ROW, pivot, hidden: true }, [
    portrait(`$${key}PortraitSp`, across(FACE.x), FACE.y),
    text(`$${key}NameLb`, "", NAME, { x: across(BUBBLE + 6), y: -17, pivot: [edge, 0.5], hidden: true }),
    box(`$${key}CardNd`, { x: across(BUBBLE), pivot: [edge, 0] }),
    ui("bubble", { x: across(BUBBLE), w: 120, h: 98, pivot: [edge, 0], tint, hidden: true }, [
      picture("tail", "chat://tail", { x: isOwn ? 149 : -29, y: 34, scale: isOwn ? [-1, 1] : 1, tint }),
      text(`$${key}DialogLb`, "", sized(TALK, 31), { x: 28, y: 20, align: "left" }),
    ]),
  ]);
}

export const chatDetailItem = box(
  "ChatDetailItem",
  {
    w: SCREEN.w,
    h: ROW,
    parts: [
      part(ChatDetailItem, {
        moneyCard: asset(PREFAB, "chat://card/MoneyCard"),
        goodsCard: asset(PREFAB, "chat://card/GoodsCard"),
        voiceCard: asset(PREFAB, "chat://card/VoiceCard"),
      }),
    ],
  },
  [
    side("other"),
    side("self"),
    shape("$descNd", { x: SCREEN.w / 2, w: 100, h: 46, pivot: [0.5, 0], fill: "#b9a9b566", radius: 23, hidden: true }, [
      text("$descLb", "", coloured(sized(TALK, 24), "#6b5570"), { x: 24, y: 8 }),
    ]),
  ],
);
