import { at, part, shape } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { RichAreaPage } from "./rich-area-page";

export const richAreaPage = page("RichAreaPage", { parts: [part(RichAreaPage)] }, [
  shape("background", { ...at(0, 0, 750, 4000), fill: "#f3d795" }),
]);
