import { box, middle, part, picture, text } from "#engine/layout";
import { card, dialog, page, sized, TALK, ui } from "../../../assets/pieces";
import { HINT_LINE, jadeSculptureHintPage as HintPage } from "./jade-sculpture-hint-page";

const WIDTH = 654;

export const jadeSculptureHintPage = page("jadeSculptureHintPage", { parts: [part(HintPage)] }, [
  dialog("雕刻图鉴", { h: 1176 }, [
    // Only a symbol: a tap anywhere closes the page.
    ui("button-sky", { x: 706 - 70, y: -34, w: 84, h: 84 }, [ui("sign-close", middle(42, 38))]),
    box("lines", { x: 26, y: 56, w: WIDTH, h: 1090 }, [
      card("$jadeNd", { w: WIDTH, h: 2 * HINT_LINE }, [
        picture("jade", null, { ...middle(62, HINT_LINE, 98, 82), follow: { y: 0.5 } }),
      ]),
      text("$descLb", "", sized(TALK, 26), { x: 124, w: 440, h: HINT_LINE, align: "left", rich: true }),
      picture("$workNd", null, { x: 606, y: HINT_LINE / 2, w: 37, h: 45, pivot: [0.5, 0.5] }),
    ]),
  ]),
]);
