import { download } from "../assets";
import { Clip } from "./clip";

/** Loads a sound that is in no bundle. Throws an error if this fails. */
export async function loadRemoteClip(url: string): Promise<Clip> {
  const bytes = await (await download(url)).arrayBuffer();
  const { duration } = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(bytes);
  return new Clip(url, { file: "", seconds: duration, loop: { start: 0, end: duration } }, url);
}
