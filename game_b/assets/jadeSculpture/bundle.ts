/*
 * Registers the sculpture pages, the model item and the carving animation under the paths by which
 * they are requested.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { jadeSculptureHintPage } from "../../scripts/ui/jadeSculpture/jade-sculpture-hint-page.layout";
import { jadeSculptureModelItem, jadeSculpturePage } from "../../scripts/ui/jadeSculpture/jade-sculpture-page.layout";
import { jadeSculptureResultPage } from "../../scripts/ui/jadeSculpture/jade-sculpture-result-page.layout";
import { carving } from "./carving";

/**
 * The keys are case-sensitive, and the hint page's starts with a small letter after `page/`,
 * unlike those of the other two pages.
 */
export default [
  PREFAB.at({
    "page/JadeSculpturePage": jadeSculpturePage,
    "page/JadeSculptureResultPage": jadeSculptureResultPage,
    "page/jadeSculptureHintPage": jadeSculptureHintPage,
    "prefab/JadeSculptureModelItem": jadeSculptureModelItem,
  }),
  SKELETON.at({ "skel/carving": carving }),
];
