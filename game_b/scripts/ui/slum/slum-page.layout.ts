import { part } from "#engine/layout";
import { backdrop, page } from "../../../assets/pieces";
import { SlumPage } from "./slum-page";

export const slumPage = page("SlumPage", { parts: [part(SlumPage)] }, [backdrop()]);
