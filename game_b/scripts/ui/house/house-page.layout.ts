import { part } from "#engine/layout";
import { backdrop, page } from "../../../assets/pieces";
import { HousePage } from "./house-page";

export const housePage = page("HousePage", { parts: [part(HousePage)] }, [backdrop("house://room")]);
