import { videos } from "#engine/videos";
import { douyin, TtAdapter } from "../hosts/douyin";
import { type OppoVideo, oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { Sound, VideoType } from "./codes";
import { news } from "./events";
import { soundManage } from "./sounds";
import { state } from "./state";
import { NO_VIDEO, showToast } from "./toast";

const CLOSED_EARLY = "需要观看完整视频才能获得奖励";

videos.tellMissed = (why) => {
  if (why === "failed") showToast(NO_VIDEO);
  else if (oppo()) oppo()?.showToast?.({ title: CLOSED_EARLY });
  else showToast(CLOSED_EARLY);
};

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
    play: checkvideotime() ? playOnHost() : refuse,
    onEnd(result) {
      if (result === "watched") return pay();
      if (videos.isBusy) return;
      state.videotype = VideoType.none;
      if (result === "failed") loadNext();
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
    videos.refuse();
  });
  ad.onClose(({ isEnded }) => {
    videos.end(isEnded ? "watched" : "closed");
    soundManage(Sound.music);
    loadVideo(ad);
  });
  loadVideo(ad);
}

/** Undefined without a host. */
function playOnHost(): (() => unknown) | undefined {
  if (oppo()) return playOnOppo;
  return douyin() && playOnDouyin;
}

function playOnOppo(): unknown {
  return state.vedio ? state.vedio.show() : refuse();
}

function playOnDouyin(): unknown {
  const end = (result: "watched" | "closed") => () => {
    videos.end(result);
    loadNext();
  };
  return TtAdapter.showVideoAd(end("watched"), end("closed")) ?? refuse();
}

function refuse(): never {
  throw new Error(NO_VIDEO);
}

function loadNext(): void {
  if (state.vedio) loadVideo(state.vedio);
  TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId);
}

function loadVideo(ad: OppoVideo): void {
  ad.load()?.then(
    () => console.log("激励视频加载成功"),
    (error) => console.log(error?.errMsg),
  );
}
