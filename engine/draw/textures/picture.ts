import { AssetKind, download, type PictureEntry, type SheetEntry } from "../../assets";
import { Rect } from "../../math";
import { Frame } from "./frame";
import { Texture } from "./texture";

/** One image file of a bundle. */
export const SHEET = new AssetKind<Texture, SheetEntry>("sheet", {
  async make({ file, repeats, mipmaps, exact }, { bundle }) {
    const blob = await (await download(bundle.urlOf(file))).blob();
    const image = await createImageBitmap(blob, {
      premultiplyAlpha: exact ? "none" : "premultiply",
      colorSpaceConversion: "none",
    });
    return Texture.fromImage(image, { repeats, mipmaps, exact });
  },
  release(texture) {
    const { image } = texture;
    texture.destroy();
    if (image instanceof ImageBitmap) image.close();
  },
});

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
