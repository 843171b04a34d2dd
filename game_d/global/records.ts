/** In local time; months are numbered from 0. */
export interface Day {
  day: number;
  month: number;
  year: number;
}

export const NO_TRIAL = -1;

export const begindata = {
  level: 1,
  sound: true,
  vibrate: true,
  mygoldnum: 0,
  coin: 0,
  /** Skin s is owned if `skindata[⌊s / 9⌋][s mod 9]` is 1. */
  skindata: Array.from({ length: 7 }, (_, row) => [row === 0 ? 1 : 0, 0, 0, 0, 0, 0, 0, 0, 0]),
  usingskin: 0,
  watchvideotimes: 0,
  /** Total number of sign-ins. */
  signday: 0,
  lastsignday: { day: 1, month: 0, year: 0 } as Day,
  /** A locked skin that can be used for one swing. */
  shiyongskin: NO_TRIAL,
  shiyongtime: 0,
  lasttime: 0,
  tips: [1, 1, 1, 1, 1],
  today: { day: 1, month: 0, year: 0 } as Day,
  /** Free wheel spins left today. */
  freechoujinag: 1,
  /** Number of the current level's model, 1 to 20. */
  lastlevel: 1,
  inserttime: 8,
  bannertime: 5,
  /** The value of `signday` at which the prize is a skin. */
  getsignskin: 5,
  /** Number of videos watched for each special skin. */
  spskins: [0, 0, 0, 0, 0, 0, 0, 0, 0],
};
export type GameData = typeof begindata;

export const MissionState = { running: 0, complete: 2, claimedOnce: 1, claimedTwice: -1 } as const;
export type Mission = [target: number, count: number, state: number];
export type MissionKey = "sign" | "vedio" | "skip" | "zhuanpan" | "box";
export type MissionData = Record<MissionKey, Mission>;

export const beginmdata: MissionData = {
  sign: [1, 0, 0],
  vedio: [6, 0, 0],
  skip: [2, 0, 0],
  zhuanpan: [5, 0, 0],
  box: [5, 0, 0],
};

export const SKIN_COUNT = 12;
