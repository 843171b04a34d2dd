import type { OppoBanner, OppoInterstitial, OppoVideo } from "../hosts/oppo";
import { VideoType } from "./codes";
import type { GameData, MissionData } from "./records";

/** All that changes in `GlobalData`. */
export const state = {
  /** The player's two records, empty until `loaddata`. Whoever changes one calls `savedata` right after. */
  data: {} as GameData,
  mdata: {} as MissionData,

  /** Rewarded videos left in this run. */
  videotimes: 0,
  videotype: VideoType.none as number,
  vedio: null as OppoVideo | null,

  /** Native ads may be shown now. */
  canshowbanner: false,
  banner: null as OppoBanner | null,
  insert: null as OppoInterstitial | null,

  vibratecd: false,
  networkType: "none",
};
