import { at, FILL, part, picture, shape, text } from "#engine/layout";
import { PAGE, page, sized, TALK_LIGHT } from "../../../assets/pieces";
import { DialoguePage2 } from "./dialogue-page2";
import { cornerSign, stage } from "./stage";

const TOLD = { ...sized(TALK_LIGHT, 40), lineHeight: 1.6 };

const narration = shape("$blackNd", { ...at(0, 0, PAGE.w, PAGE.h), follow: FILL, fill: "#140c14", hidden: true }, [
  picture("light", "dialogue://glow", { ...at(0, 20, 900, 700), alpha: 0.1 }),
  picture("above", "dialogue://flourish", at(0, 200)),
  text("$blackLb", "", TOLD, { ...at(0, 20, 600, 260), align: "left", fit: "clip" }),
  picture("below", "dialogue://flourish", { ...at(0, -160), turn: 180 }),
]);

export const dialoguePage2 = page("DialoguePage2", { parts: [part(DialoguePage2)] }, [stage, narration, cornerSign]);
