export { assets, type BundleCode } from "./assets";
export { Bundle, type Progress } from "./bundle";
export type { Catalog, PictureEntry, SheetEntry, SoundEntry } from "./catalog";
export { download } from "./download";
export { firstScreen, RANK } from "./first-screen";
export { AssetKind, type Contents, DATA, LateEntry, type Need, type Origin } from "./kind";
