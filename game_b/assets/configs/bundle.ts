import { DATA } from "#engine/assets";
import { tables } from "../../data";

/** A copy of the tables for the case that their files can't be downloaded. */
export default [DATA.at(tables())];
