/*
 * Registers the room figures, the story figures and the house page under the keys by which the
 * engine finds them. `houseSkeletons` is spread first, so a local figure replaces one with the
 * same key.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { housePage } from "../../scripts/ui/house/house-page.layout";
import { houseSkeletons } from "../figures/story/games";
import { finger, repairBed, repairFloor, repairWindow } from "./repairs";
import { bed, draught, leak, light } from "./shack-things";

export default [
  SKELETON.at({
    ...houseSkeletons,
    "skel/bed": bed,
    "skel/light": light,
    "skel/leak": leak,
    "skel/draught": draught,
    "skel/finger": finger,
    "skel/repairWindow": repairWindow,
    "skel/repairBed": repairBed,
    "skel/repairFloor": repairFloor,
  }),
  PREFAB.at({ "page/HousePage": housePage }),
];
