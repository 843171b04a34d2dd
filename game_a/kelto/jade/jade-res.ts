import { assets } from "#engine/assets";
import { type Frame, PICTURE } from "#engine/draw";
import type { Pixels } from "../mask/pixels";
import { readFramePixels } from "../mask/read-pixels";

const BUNDLE = "kelto://";
/** Types whose outline pictures have a different file name pattern. */
const MIANBIAN = ["ruyi", "hulu", "guanyin", "long"];

const assetPrefix = (type: string): string => (type === "shouzhuo" ? "shouzu" : type);
const pathOf = (type: string, suffix: string): string => `res/加工/${assetPrefix(type)}_${suffix}`;
const maskPath = (type: string): string => pathOf(type, type === "long" ? "ditu" : "di");

/**
 * Asset paths of the pictures of a type of carving. A path is relative to the shop's bundle; a URL includes the bundle.
 */
export const JadeRes = {
  JADE_PREFAB_URL: `${BUNDLE}prefab/jade`,

  assetPrefix,
  previewUrl: (type: string): string => BUNDLE + pathOf(type, "yulan"),
  uiUrl: (type: string): string => BUNDLE + pathOf(type, "ui"),
  rimUrl: (type: string): string => BUNDLE + pathOf(type, "rim"),
  shadowUrl: (type: string): string => BUNDLE + pathOf(type, "shadow"),
  maskPath,
  maskUrl: (type: string): string => BUNDLE + maskPath(type),
  lightPath: (type: string): string => pathOf(type, "gaoguang"),
  outlinePath: (type: string): string => pathOf(type, MIANBIAN.includes(type) ? "mianbian" : "miaobian"),

  /** The hole of a bracelet doesn't belong to its shape: another carving may be placed there. */
  previewNeedsSubHulls: (type: string): boolean => type === "shouzhuo",

  /** If the picture can't be loaded, it is requested again as long as `isShown` returns true. */
  loadSpriteFrame: (url: string, isShown = () => false): Promise<Frame | null> =>
    assets.loadShown(PICTURE, url, isShown),

  /** Returns the picture's pixels, cropped from its atlas. */
  async loadImageAsset(url: string): Promise<Pixels | null> {
    const frame = await JadeRes.loadSpriteFrame(url);
    return frame && readFramePixels(frame);
  },
};
