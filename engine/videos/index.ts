export type { LoadingSign } from "./loading-sign";
export type { VideoReports, VideoResult } from "./video-run";
export { type VideoRequest, videos } from "./videos";
