import { page } from "#engine/page";
import * as assetUse from "./asset-use";
import * as calendar from "./calendar";
import { fullWidget } from "./nodes";
import * as texts from "./texts";

/** Helpers for assets, dates and texts. Each lives in the file of its topic. */
export const GameUtils = {
  ...assetUse,
  ...calendar,
  ...texts,
  fullWidget,
};

page.setGlobal("GameUtils", GameUtils);
