import { page } from "#engine/page";
import * as assetUse from "./asset-use";
import * as calendar from "./calendar";
import * as chance from "./chance";
import * as curves from "./curves";
import * as directions from "./directions";
import { fullWidget } from "./nodes";
import * as setMaps from "./set-maps";
import * as texts from "./texts";

/** Helpers for assets, dates, texts and 3D vectors, collected from the files of their topics. */
export const GameUtils = {
  ...assetUse,
  ...calendar,
  ...chance,
  ...curves,
  ...directions,
  ...setMaps,
  ...texts,
  fullWidget,
};

page.setGlobal("GameUtils", GameUtils);
