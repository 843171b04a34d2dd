import { limitAd } from "#engine/page";
import { douyin, TtAdapter } from "../hosts/douyin";
import { type OppoVideo, oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { Sound, VideoType } from "./codes";
import { news } from "./events";
import { soundManage } from "./sounds";
import { state } from "./state";
import { NO_VIDEO, showToast } from "./toast";

/** The reward of the video that is playing. Later requests don't change it. */
let playing: number | null = null;
let cancelLimit = () => {};

export function checkvideotime(): boolean {
  return state.videotimes > 0;
}

export function hidevideoUI(): void {
  news.emit("videos-gone");
}

export function watchVideo(videotype: number): void {
  state.videotype = videotype;
  showVideoAds();
}

/** Without a host, the video counts as watched immediately. */
export function showVideoAds(): void {
  if (playing !== null) {
    state.videotype = playing;
    return;
  }
  playing = state.videotype;
  cancelLimit = limitAd(failVideo);
  if (!checkvideotime()) failVideo();
  else if (oppo()) showOnOppo();
  else if (douyin()) showOnDouyin();
  else vediocallback();
}

/** Called when the video was watched: grants the reward. */
export function vediocallback(): void {
  const videotype = playing ?? state.videotype;
  endVideo();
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
    failOnOppo(ad);
  });
  ad.onClose(({ isEnded }) => {
    if (!isEnded) oppo()?.showToast?.({ title: "需要观看完整视频才能获得奖励" });
    else if (playing !== null) vediocallback();
    endVideo();
    soundManage(Sound.music);
    loadVideo(ad);
  });
  loadVideo(ad);
}

function showOnOppo(): void {
  const { vedio } = state;
  if (!vedio) {
    failVideo();
    return;
  }
  vedio.show()?.catch(() => failOnOppo(vedio));
}

/** A failure is reported by an event, and on newer versions of the host also by a rejected promise. */
function failOnOppo(ad: OppoVideo): void {
  if (playing === null) return;
  failVideo();
  loadVideo(ad);
}

function showOnDouyin(): void {
  const pay = () => playing !== null && vediocallback();
  if (TtAdapter.showVideoAd(pay, endVideo)) return;
  failVideo();
  TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId);
}

function failVideo(): void {
  if (playing !== null) showToast(NO_VIDEO);
  endVideo();
}

function endVideo(): void {
  cancelLimit();
  playing = null;
  state.videotype = VideoType.none;
}

function loadVideo(ad: OppoVideo): void {
  ad.load()?.then(
    () => console.log("激励视频加载成功"),
    (error) => console.log(error?.errMsg),
  );
}
