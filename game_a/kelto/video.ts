import { Vq } from "../framework";

/** Plays a rewarded video, and returns whether it was watched. The name of its place is for the log. */
export async function watchVideo(adPoint: string): Promise<boolean> {
  const watched = await Vq.platform.ads.showRewardvideoAdAsync();
  if (watched) console.log(`观看${adPoint}广告成功`);
  return watched;
}
