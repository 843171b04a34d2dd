import { download } from "#engine/assets";
import { loadRemotePicture } from "#engine/draw";
import { loadRemoteClip } from "#engine/sound";

export interface RemoteOptions {
  /** In place of the one that the address has: ".png". */
  ext?: string;
}

/** What a file holds, by its extension; the bytes of any other. */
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
