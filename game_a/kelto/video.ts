import { Vq } from "../framework";

/** Plays a rewarded video, and returns whether it was watched to the end. The ad placement's name is only logged. */
export async function watchVideo(adPoint: string): Promise<boolean> {
  const watched = await Vq.platform.ads.showRewardvideoAdAsync();
  if (watched) console.log(`观看${adPoint}广告成功`);
  return watched;
}
