import { part, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { dialog, page, sized, TALK } from "../../../assets/pieces";
import { jadeSculptureHintPage as HintPage } from "./jade-sculpture-hint-page";

export const jadeSculptureHintPage = page("jadeSculptureHintPage", { parts: [part(HintPage)] }, [
  dialog("雕刻图鉴", { h: 1060 }, [
    autoLayout("lines", { x: 53, y: 62, w: 600, runs: "column", gap: 4 }, [
      text("$descLb", "", sized(TALK, 27), { w: 600, h: 42 }),
    ]),
  ]),
]);
