import type { OppoBanner, OppoInterstitial, OppoVideo } from "../hosts/oppo";
import { VideoType } from "./codes";
import type { GameData, MissionData } from "./records";

/** The mutable part of `GlobalData`. */
export const state = {
  /** The player's two saved records, empty until `loaddata`. Call `savedata` after every change. */
  data: {} as GameData,
  mdata: {} as MissionData,

  /** Rewarded videos left in this session. */
  videotimes: 0,
  videotype: VideoType.none as number,
  vedio: null as OppoVideo | null,

  /** Whether native ads may be shown now. */
  canshowbanner: false,
  banner: null as OppoBanner | null,
  insert: null as OppoInterstitial | null,

  vibratecd: false,
  networkType: "none",
};
