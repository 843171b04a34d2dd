import { part } from "#engine/layout";
import { backdrop, page } from "../../../assets/pieces";
import { RefugePage } from "./refuge-page";

export const refugePage = page("RefugePage", { parts: [part(RefugePage)] }, [backdrop()]);
