import { AssetKind, assets, download, firstScreen, type PictureEntry, type SheetEntry } from "../../assets";
import { Rect } from "../../math";
import { Frame } from "./frame";
import { imageRoom } from "./image-room";
import { LateTexture } from "./late-texture";
import { sheetRoom } from "./sheet-room";
import { SheetTexture } from "./sheet-texture";

/** An image file of a bundle. */
export const SHEET = new AssetKind<SheetTexture, SheetEntry>("sheet", {
  async make(entry, { bundle, path }) {
    const isLate = entry.late && firstScreen.isAwaited;
    const decode = decoderOf(bundle.urlOf(entry.file), entry.exact);
    const texture = new (isLate ? LateTexture : SheetTexture)(`${bundle.name}://${path}`, entry, decode);
    if (!isLate) await texture.reopen();
    // Exact textures must stay on the GPU, because their bytes are read from there.
    if (!entry.exact) {
      sheetRoom.add(texture.source);
      imageRoom.add(texture);
    }
    return texture;
  },
  wake: (texture) => imageRoom.want(texture),
  isLost: (texture) => texture.isLost,
  release: (texture) => texture.destroy(),
});

/** The file is kept in memory, because it is much smaller than the decoded image. */
function decoderOf(url: string, exact = false): () => Promise<ImageBitmap> {
  let file: Blob | null = null;
  let isLost = false;
  const fetchFile = async () => {
    // The texture requests a lost file every few seconds. Whoever loads it meanwhile shouldn't wait for more repeats.
    const answer = download(url, { once: isLost });
    isLost = true;
    return (await answer).blob();
  };
  return async () => {
    const whole = file ?? (await fetchFile());
    const options = { premultiplyAlpha: exact ? "none" : "premultiply", colorSpaceConversion: "none" } as const;
    const image = await createImageBitmap(whole, options);
    // A damaged file isn't kept, so it is requested again.
    file = whole;
    return image;
  };
}

/** A frame on a sheet. Its name is the last part of its path. */
export const PICTURE = new AssetKind<Frame, PictureEntry>("picture", {
  needs: ({ sheet }, { bundle }) => [{ kind: SHEET, address: `${bundle.name}://${sheet}` }],
  make({ sheet, rect, trim, density, slices }, { bundle, path }) {
    const texture = bundle.get(SHEET, sheet);
    const name = path.slice(path.lastIndexOf("/") + 1);
    return (
      texture &&
      new Frame(texture, { name, rect: new Rect(...rect), untrimmed: trim && new Rect(...trim), density, slices })
    );
  },
});

/**
 * Loads a picture that is shown. If its file is lost on the way, the frame is empty, and appears by itself later. Only if
 * the whole bundle is lost, this waits for it as long as `isShown` returns true.
 */
export async function loadPicture(address: string, isShown: () => boolean): Promise<Frame | null> {
  return (await assets.load(PICTURE, address)) ?? assets.loadShown(PICTURE, address, isShown);
}
