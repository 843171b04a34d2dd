/*
 * Registers the slicing page, its result page and the saw's animation under the paths by which
 * they are requested.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { jadeSlicingPage } from "../../scripts/ui/jadeSlicing/jade-slicing-page.layout";
import { jadeSlicingResultPage } from "../../scripts/ui/jadeSlicing/jade-slicing-result-page.layout";
import { cutter } from "./cutter";

export default [
  PREFAB.at({ "page/JadeSlicingPage": jadeSlicingPage, "page/JadeSlicingResultPage": jadeSlicingResultPage }),
  SKELETON.at({ "skel/cutter": cutter }),
];
