export type { LoadingSign } from "./loading-sign";
export type { VideoReports, VideoRequest, VideoResult } from "./video-request";
export { videos } from "./videos";
