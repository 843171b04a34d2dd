import { at, part, shape, text } from "#engine/layout";
import { page, SIGN } from "../../../assets/pieces";
import { HousePage } from "./house-page";

export const housePage = page("HousePage", { parts: [part(HousePage)] }, [
  shape("background", { ...at(0, 0, 750, 4000), fill: "#ffe3ae" }),
  text("", "家", SIGN, at(0, 0)),
]);
