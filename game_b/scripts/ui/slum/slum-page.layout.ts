import { at, part, shape } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { SlumPage } from "./slum-page";

export const slumPage = page("SlumPage", { parts: [part(SlumPage)] }, [
  shape("background", { ...at(0, 0, 750, 4000), fill: "#f3d795" }),
]);
