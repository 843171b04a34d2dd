import { asset, box, part, shape } from "#engine/layout";
import { CoversWindow, VIEW } from "#engine/stage";
import { panelView } from "../../game/addresses";
import { STAGE } from "../../game/pieces";
import { GameView } from "../../game/play";
import { NIGHT } from "./models/workshop/staging";

const panels = [1, 2, 3, 4, 5, 6, 7, 8].map((number) => asset(VIEW, panelView(number)));

/** Wall, table and the beams of the result are part of the 3D scene; the night stands in while that loads. */
export const playView = box("GameView", { ...STAGE, parts: [part(GameView, { panels })] }, [
  shape("bg1", { fill: NIGHT, parts: [part(CoversWindow)] }),
  box("d3", { parts: [part(CoversWindow)] }),
  box("page", STAGE),
]);
