import { at, part, shape } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { HousePage } from "./house-page";

export const housePage = page("HousePage", { parts: [part(HousePage)] }, [
  shape("background", { ...at(0, 0, 750, 4000), fill: "#ffe3ae" }),
]);
