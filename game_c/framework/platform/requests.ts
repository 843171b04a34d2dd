export interface VideoRequest {
  /** Called just before a real video plays. */
  before?: () => unknown;
  /** Whether the player still waits for the video. By default he does. */
  isWanted?: () => boolean;
  /** Called when the host shows the video. */
  shown?: () => unknown;
  /** Called when it's certain that the host won't show a video for this request. */
  refused?: () => unknown;
  success?: () => unknown;
  /** Called if the video was closed early. */
  fail?: () => unknown;
  complete?: (isEnded?: boolean) => unknown;
  error?: (text?: string) => unknown;
  /** Called if no video is loaded yet. */
  empty?: () => unknown;
}

/** In stage pixels. */
export type BannerStyle = Partial<
  Record<"centerX" | "centerY" | "top" | "bottom" | "left" | "right" | "width" | "height", number>
>;

export interface BannerOptions {
  style?: BannerStyle;
  /** Seconds. */
  interval?: number;
}

export interface ConfirmOptions {
  cancelText?: string;
  /** Alternative names for the text of the confirm button. */
  yesText?: string;
  confirmText?: string;
  contentColor?: string;
  cancelColor?: string;
  confirmColor?: string;
}

export type Callback = () => unknown;

export const NO_VIDEOS = "暂未开启激励视频广告";

/** Hosts may report the same result in several ways. Only the first call is passed on. */
export function firstOnly<Args extends unknown[]>(callback?: (...args: Args) => unknown): (...args: Args) => void {
  let hasRun = false;
  return (...args) => {
    if (hasRun) return;
    hasRun = true;
    callback?.(...args);
  };
}
