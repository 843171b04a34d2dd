import { Emitter } from "#engine/events";

/** What a rewarded video is watched for, by the screen that grants it. */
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

interface News {
  "video-watched": [videotype: number];
  "videos-gone": [];
  "native-ad-loaded": [slot: number];
  /** 0 for the win panel, 1 for the fail panel. */
  "recording-shared": [origin: number];
  toast: [text: string];
}

/** What the services tell the screens, which they don't know. */
export const news = new Emitter<News>();
