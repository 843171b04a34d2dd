import { page } from "#engine/page";
import * as animation from "./animation";
import { clamp, distanceObject } from "./geometry";
import { deepCopy, fetchArrEle } from "./lists";
import * as loading from "./loading";
import * as random from "./random";
import { formatTime } from "./time-texts";

/** Small helpers of every kind. Each lives in the file of its topic. */
export const Snippet = {
  ...animation,
  ...loading,
  ...random,
  clamp,
  distanceObject,
  deepCopy,
  fetchArrEle,
  formatTime,
};

page.setGlobal("Snippet", Snippet);
