/*
 * Registers the slap page as a prefab, together with the skeletons of the figures shown on it.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { slapPage } from "../../scripts/ui/slap/slap-page.layout";
import { slapSkeletons } from "../figures/story/jade-plot";

export default [PREFAB.at({ "page/SlapPage": slapPage }), SKELETON.at(slapSkeletons)];
