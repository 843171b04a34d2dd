import { asset, box, part, shape } from "#engine/layout";
import { CoversWindow, VIEW } from "#engine/stage";
import { panelView } from "../../game/addresses";
import { STAGE } from "../../game/pieces";
import { GameView } from "../../game/play";
import { NIGHT } from "./models/workshop/staging";

const panels = [1, 2, 3, 4, 5, 6, 7, 8].map((number) => asset(VIEW, panelView(number)));

/** The play screen. Its background belongs to the 3D scene; until that has loaded, a dark picture is shown. */
export const playView = box("GameView", { ...STAGE, parts: [part(GameView, { panels })] }, [
  shape("bg1", { fill: NIGHT, parts: [part(CoversWindow)] }),
  box("d3", { parts: [part(CoversWindow)] }),
  box("page", STAGE),
]);
