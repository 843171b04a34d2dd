import { type VideoReports, videos } from "#engine/videos";
import { douyin, TtAdapter } from "../hosts/douyin";
import { type OppoVideo, oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { Sound, VideoType } from "./codes";
import { news } from "./events";
import { soundManage } from "./sounds";
import { state } from "./state";
import { NO_VIDEO, showToast } from "./toast";

const CLOSED_EARLY = "需要观看完整视频才能获得奖励";

/** Where OPPO's host reports what becomes of the requested video. */
let oppoReports: VideoReports | undefined;

videos.tellMissed = (why) => showToast(why === "failed" ? NO_VIDEO : CLOSED_EARLY);

export function checkvideotime(): boolean {
  return state.videotimes > 0;
}

export function hidevideoUI(): void {
  news.emit("videos-gone");
}

export function watchVideo(videotype: number): void {
  if (!videos.isBusy) state.videotype = videotype;
  showVideoAds();
}

/** Requests a video for the reward `videotype`. */
export function showVideoAds(): void {
  const { videotype } = state;
  const pay = () => {
    state.videotype = videotype;
    vediocallback();
  };
  videos.request({
    play: checkvideotime() ? playOnHost() : (reports) => reports.end("failed"),
    onEnd(result) {
      if (result === "watched") pay();
      else if (!videos.isBusy) state.videotype = VideoType.none;
    },
    payLate: pay,
  });
}

/** Called when the video was watched: grants the reward. */
export function vediocallback(): void {
  const { videotype } = state;
  state.videotype = VideoType.none;
  state.videotimes--;
  news.emit("video-watched", videotype);
  if (!checkvideotime()) hidevideoUI();
}

export function createVideoAds(): void {
  const ad = oppo()?.createRewardedVideoAd?.({ posId: SETTINGS.videoAdId });
  if (!ad) return;
  state.vedio = ad;
  ad.onError(({ errMsg, errCode }) => {
    console.log("b加载视频广告失败");
    console.log("c加载失败", errMsg, errCode);
    refuseOnOppo(ad);
  });
  ad.onClose(({ isEnded }) => {
    if (!isEnded) oppo()?.showToast?.({ title: CLOSED_EARLY });
    oppoReports?.end(isEnded ? "watched" : "closed", true);
    soundManage(Sound.music);
    loadVideo(ad);
  });
  loadVideo(ad);
}

/** Undefined without a host. */
function playOnHost(): ((reports: VideoReports) => void) | undefined {
  if (oppo()) return playOnOppo;
  return douyin() && playOnDouyin;
}

function playOnOppo(reports: VideoReports): void {
  const { vedio } = state;
  if (!vedio) {
    reports.end("failed");
    return;
  }
  oppoReports = reports;
  Promise.resolve(vedio.show()).then(
    () => reports.begin(),
    () => refuseOnOppo(vedio),
  );
}

/** A failure is reported by an event, and on newer versions of the host also by a rejected promise. */
function refuseOnOppo(ad: OppoVideo): void {
  if (!oppoReports) return;
  oppoReports.end("failed");
  oppoReports = undefined;
  loadVideo(ad);
}

function playOnDouyin(reports: VideoReports): void {
  const end = (result: "watched" | "closed" | "failed") => () => {
    reports.end(result);
    TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId);
  };
  const shown = TtAdapter.showVideoAd(end("watched"), end("closed"), end("failed"));
  if (shown) shown.then(() => reports.begin());
  else end("failed")();
}

function loadVideo(ad: OppoVideo): void {
  ad.load()?.then(
    () => console.log("激励视频加载成功"),
    (error) => console.log(error?.errMsg),
  );
}
