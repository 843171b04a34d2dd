import { middle, part, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { AMOUNT, coloured, sized, TALK } from "../../../assets/pieces";
import { FMButton } from "../../core/components/fm-button";
import { ChatListItem } from "./chat-list-item";
import { portrait } from "./portrait.layout";

export const chatListItem = button(
  "ChatListItem",
  { x: 20, w: 642, h: 128, parts: [part(ChatListItem), part(FMButton)] },
  [
    picture("$cardSp", "publicRes://ui/card", { w: 642, h: 128 }),
    portrait("$portraitSp", 74, 62, 90),
    text("$nameLb", "", sized(TALK, 32), { x: 144, y: 44, pivot: [0, 0.5] }),
    text("$lastChatLb", "", coloured(sized(TALK, 25), "#8d7484"), { x: 144, y: 88, pivot: [0, 0.5] }),
    picture("$redDotNd", "publicRes://ui/badge", { ...middle(620, 10, 50, 50), hidden: true }, [
      text("$numLb", "", { ...sized(AMOUNT, 27), outline: undefined }, middle(25, 24)),
    ]),
    picture("$redSignNd", "publicRes://ui/wanted", { ...middle(564, 10, 50, 50), hidden: true }),
  ],
);
