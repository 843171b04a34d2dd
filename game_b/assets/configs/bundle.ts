import { DATA } from "#engine/assets";
import { tables } from "../../data";

/** For a start that can't have the files beside the page. */
export default [DATA.at(tables())];
