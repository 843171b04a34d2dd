import { AssetKind, download, firstScreen, type PictureEntry, type SheetEntry } from "../../assets";
import { Rect } from "../../math";
import { Frame } from "./frame";
import { LateTexture } from "./late-texture";
import { sheetRoom } from "./sheet-room";
import { Texture } from "./texture";

/** One image file of a bundle. */
export const SHEET = new AssetKind<Texture, SheetEntry>("sheet", {
  async make(entry, { bundle, path }) {
    const fetchImage = () => imageAt(bundle.urlOf(entry.file), entry.exact);
    const texture =
      entry.late && firstScreen.isAwaited
        ? new LateTexture(`${bundle.name}://${path}`, entry, fetchImage)
        : Texture.fromImage(await fetchImage(), entry);
    // Exact bytes are read back from the graphics card, so they stay there.
    if (!entry.exact) sheetRoom.add(texture.flat.source);
    return texture;
  },
  release(texture) {
    const { image } = texture;
    texture.destroy();
    if (image instanceof ImageBitmap) image.close();
  },
});

async function imageAt(url: string, exact = false): Promise<ImageBitmap> {
  const blob = await (await download(url)).blob();
  return createImageBitmap(blob, { premultiplyAlpha: exact ? "none" : "premultiply", colorSpaceConversion: "none" });
}

/** A frame on a sheet, named like the end of its path. */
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
