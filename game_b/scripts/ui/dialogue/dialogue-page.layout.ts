import { at, part } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { DialoguePage } from "./dialogue-page";
import { nameplate, portrait, sign, typed, wordsBox } from "./stage";

export const dialoguePage = page("DialoguePage", { parts: [part(DialoguePage)] }, [
  wordsBox([
    typed(125, 450),
    portrait("publicRes://img/portrait/1001_1"),
    nameplate({ x: 0, y: 193, pivot: [0.5, 0.5] }),
    sign(at(287, -126)),
  ]),
]);
