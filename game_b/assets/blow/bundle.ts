/*
 * Binds the blowing game's page layouts, its level item and its skeletons to path-like keys. One
 * wind recipe serves both characters: the boy's air moves left (1), the girl's right (-1).
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { blowGamePage } from "../../scripts/ui/blow/blow-game-page.layout";
import { blowLevelItem, blowLevelPage } from "../../scripts/ui/blow/blow-level.layout";
import { blowResultPage } from "../../scripts/ui/blow/blow-result-page.layout";
import { blowSkillDetailPage } from "../../scripts/ui/blow/blow-skill.layout";
import { blowSkeletons } from "../figures/story/games";
import { whirl, wind } from "./wind";

/**
 * The three skeletons named here stand after the spread, so they win if `blowSkeletons` has an
 * equal key.
 */
export default [
  PREFAB.at({
    "page/BlowGamePage": blowGamePage,
    "page/BlowLevelPage": blowLevelPage,
    "page/BlowSkillDetailPage": blowSkillDetailPage,
    "page/BlowResultPage": blowResultPage,
    "prefab/BlowLevelItem": blowLevelItem,
  }),
  SKELETON.at({ ...blowSkeletons, "skel/boyWind": wind(1), "skel/girlWind": wind(-1), "skel/click": whirl }),
];
