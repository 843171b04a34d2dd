import { part } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { PlotDialoguePage } from "./plot-dialogue-page";
import { cornerSign, stage } from "./stage";

export const plotDialoguePage = page("PlotDialoguePage", { parts: [part(PlotDialoguePage)] }, [stage, cornerSign]);
