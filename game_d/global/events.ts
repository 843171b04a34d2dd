import { Emitter } from "#engine/events";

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
