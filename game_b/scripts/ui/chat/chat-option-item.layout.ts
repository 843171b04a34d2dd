import { box, type Child, middle, part, picture, text } from "#engine/layout";
import { AMOUNT, mainButton, panel, sized, slate, ui } from "../../../assets/pieces";
import { ChatOptionItem } from "./chat-option-item";
import { goods } from "./goods.layout";
import { SCREEN } from "./phone.layout";

const HEIGHT = 168;
const BUTTON = { x: 78, w: 526 };

/** A panel that slides up from the bottom edge. */
const offer = (name: string, h: number, children: readonly Child[]) =>
  picture(name, "chat://tray", { y: HEIGHT, w: SCREEN.w, h, pivot: [0, 1], hidden: true }, children);

/** Placed at the bottom of the phone's screen. Its height depends on its content. */
export const chatOptionItem = box(
  "ChatOptionItem",
  { w: SCREEN.w, h: HEIGHT, pivot: [0, 1], parts: [part(ChatOptionItem)] },
  [
    offer("$dialogNd", 168, [mainButton("$dialogBtn", "", { ...BUTTON, y: 34, size: 40 })]),
    offer("$submitMoneyNd", 246, [
      slate("", { x: SCREEN.w / 2 - 150, y: 39, w: 300, h: 62 }, [
        ui("coin", middle(48, 31, 50, 50)),
        text("$goldLb", "", sized(AMOUNT, 36), middle(170, 30, 200, 50)),
      ]),
      mainButton("$submitMoneyBtn", "转账", { ...BUTTON, y: 112, size: 44 }),
    ]),
    offer("$submitItemNd", 402, [
      panel("", { x: 30, y: 26, w: 622, h: 350 }, [
        goods("$itemLayer", { entryName: "itemNd", size: 132, isOnChip: true, x: 311, y: 30, pivot: [0.5, 0] }),
        mainButton("$submitBtn", "提交", { x: 101, y: 218, w: 420, size: 44 }),
      ]),
    ]),
  ],
);
