import { at, part, shape } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { RefugePage } from "./refuge-page";

export const refugePage = page("RefugePage", { parts: [part(RefugePage)] }, [
  shape("background", { ...at(0, 0, 750, 4000), fill: "#f3d795" }),
]);
