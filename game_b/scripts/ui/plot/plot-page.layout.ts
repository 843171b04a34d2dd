import { at, part, shape } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { PlotPage } from "./plot-page";

export const plotPage = page("PlotPage", { parts: [part(PlotPage)] }, [
  shape("background", { ...at(0, 0, 750, 4000), fill: "#3b2136" }),
]);
