export type { VideoReports, VideoResult } from "./video-run";
export { type VideoRequest, videos } from "./videos";
