import { TtAdapter } from "../hosts/douyin";
import { LAST_FIXED_LEVEL } from "../levels/level-rule";
import * as ads from "./ads";
import * as network from "./network";
import * as otherGames from "./other-games";
import { SKIN_COUNT } from "./records";
import * as saves from "./saves";
import * as sharing from "./sharing";
import * as sounds from "./sounds";
import { state } from "./state";
import { showToast } from "./toast";
import * as vibration from "./vibration";
import * as videos from "./videos";
import { checkvideotime, hidevideoUI } from "./videos";

/** The game's state and services in one object. The other files of this folder hold the functions, by topic. */
export const GlobalData = Object.assign(state, {
  ...saves,
  ...sounds,
  ...vibration,
  ...network,
  ...sharing,
  ...otherGames,
  ...ads,
  ...videos,
  showToast,
  Maxskinnum: SKIN_COUNT,
  maxlevel: LAST_FIXED_LEVEL,

  /** Called when the level scene starts. */
  init(): void {
    saves.loadinserttime();
    if (!checkvideotime()) hidevideoUI();
    state.canshowbanner = false;
  },
});

TtAdapter.mayVibrate = () => Boolean(state.data.vibrate);
