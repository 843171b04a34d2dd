import { part } from "#engine/layout";
import { backdrop, page } from "../../../assets/pieces";
import { RichAreaPage } from "./rich-area-page";

export const richAreaPage = page("RichAreaPage", { parts: [part(RichAreaPage)] }, [backdrop()]);
