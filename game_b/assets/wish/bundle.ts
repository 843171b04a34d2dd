import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { wishPage } from "../../scripts/ui/wish/wish-page.layout";
import { wishSkeletons } from "../figures/story/games";
import { tree } from "./tree";

export default [PREFAB.at({ "page/WishPage": wishPage }), SKELETON.at({ ...wishSkeletons, "skel/tree": tree })];
