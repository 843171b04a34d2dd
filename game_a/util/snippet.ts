/*
 * Merges the helpers of the topic modules into one flat object and registers it with the page as
 * the global `Snippet`. A spread copies each export of its module, so a helper newly exported
 * there becomes a member without a change here. Where two modules export the same name, the later
 * spread wins. Only named functions are taken from time-texts and effect-parts, so `toHHMMSS`, for
 * instance, isn't a member.
 */
import { page } from "#engine/page";
import * as animation from "./animation";
import * as configTexts from "./config-texts";
import * as days from "./days";
import { setupComponentsAndCalculateLife, setupFollowBehavior } from "./effect-parts";
import * as effects from "./effects";
import * as feedback from "./feedback";
import * as geometry from "./geometry";
import * as lists from "./lists";
import * as loading from "./loading";
import * as nodeTree from "./node-tree";
import * as numberTexts from "./number-texts";
import * as numbers from "./numbers";
import * as picks from "./picks";
import * as random from "./random";
import * as records from "./records";
import * as richText from "./rich-text";
import * as screenPoints from "./screen-points";
import * as skeletonLoaders from "./skeleton-loaders";
import { formatSeconds, formatTime } from "./time-texts";
import * as uiLists from "./ui-lists";
import * as uiTree from "./ui-tree";
import * as weights from "./weights";

/** Small helpers, collected from the files of their topics. */
export const Snippet = {
  ...numbers,
  ...geometry,
  ...lists,
  ...records,

  ...random,
  ...picks,
  ...weights,

  ...numberTexts,
  ...configTexts,
  ...richText,
  ...days,
  formatSeconds,
  formatTime,

  ...nodeTree,
  ...uiTree,
  ...uiLists,
  ...screenPoints,
  ...loading,
  ...skeletonLoaders,

  ...animation,
  ...feedback,
  ...effects,
  setupComponentsAndCalculateLife,
  setupFollowBehavior,
};

// Runs on import, so a module that needs the global has to be loaded after this one.
page.setGlobal("Snippet", Snippet);
