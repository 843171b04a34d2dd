export type { LoadingSign } from "./loading-sign";
export type { VideoRequest, VideoResult } from "./video-request";
export { videos } from "./videos";
