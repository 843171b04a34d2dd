import { download } from "#engine/assets";
import { loadRemotePicture } from "#engine/draw";
import { loadRemoteClip } from "#engine/sound";

export interface RemoteOptions {
  /** File extension to assume in place of the URL's own, for example ".png". */
  ext?: string;
}

/** How to read a file, by its extension. All others are read as bytes. */
const readers: [extension: RegExp, read: (url: string) => unknown][] = [
  [/^\.(png|jpe?g|webp|gif|bmp|ico)$/i, loadRemotePicture],
  [/^\.(mp3|ogg|wav|m4a|aac)$/i, loadRemoteClip],
  [/^\.json$/i, async (url) => (await download(url)).json()],
  [/^\.(txt|xml|csv)$/i, async (url) => (await download(url)).text()],
  [/^/, async (url) => (await download(url)).arrayBuffer()],
];

export async function loadRemoteAsset(url: string, { ext }: RemoteOptions): Promise<unknown> {
  const extension = ext ?? /\.\w+$/.exec(url.split(/[?#]/)[0])?.[0] ?? "";
  return readers.find(([known]) => known.test(extension))![1](url);
}
