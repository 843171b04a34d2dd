import { Emitter } from "#engine/events";

interface News {
  "video-watched": [videotype: number];
  "videos-gone": [];
  "native-ad-loaded": [slot: number];
  /** The argument is 0 for the win panel, 1 for the fail panel. */
  "recording-shared": [origin: number];
  toast: [text: string];
}

/** Events from the services to the screens. The services don't import any screen. */
export const news = new Emitter<News>();
