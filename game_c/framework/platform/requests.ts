export interface VideoRequest {
  /** Just before a real video plays. */
  before?: () => unknown;
  success?: () => unknown;
  /** It was closed early. */
  fail?: () => unknown;
  complete?: (isEnded?: boolean) => unknown;
  error?: (text?: string) => unknown;
  /** It was asked for too soon. */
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
  /** Two names for the word on the button that agrees. */
  yesText?: string;
  confirmText?: string;
  contentColor?: string;
  cancelColor?: string;
  confirmColor?: string;
}

export type Callback = () => unknown;

export const NO_VIDEOS = "暂未开启激励视频广告";

/** A host may report one outcome in several ways; only the first is passed on. */
export function firstOnly<Args extends unknown[]>(callback?: (...args: Args) => unknown): (...args: Args) => void {
  let hasRun = false;
  return (...args) => {
    if (hasRun) return;
    hasRun = true;
    callback?.(...args);
  };
}
