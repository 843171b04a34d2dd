/** The sound ids for `soundManage`. */
export const Sound = { musicOff: -1, music: 0, button: 1, grinding: 2, handle: 3, win: 4, swing: 5 } as const;

export const NativeSlot = { menu: 0, levelEnd: 1, fullScreen: 2 } as const;

/** The possible rewards of a video, by the screen that grants them. */
export const VideoType = {
  none: -1,
  mygold: 0,
  win: 1,
  sign: 2,
  zhuanpan: 3,
  fail: 4,
  onemore: 5,
  luckbox: 6,
  mission: 7,
  store: 8,
  shiyong: 9,
  main: 10,
  online: 11,
  spskin: 12,
} as const;
