import { assets } from "../../assets";
import { type Frame, PICTURE } from "../../draw";
import { needsOf } from "../../layout";
import type { PackageItem } from "../authoring/package-plan";
import { inBranch } from "./branches";
import type { UiPackage } from "./package";

export const loaded = new Set<UiPackage>();

/** The URL contains ids, or names like "ui://Shop/tag". */
export function findItem(url: string): (PackageItem & { package: UiPackage }) | null {
  for (const pack of loaded) {
    const item = pack.items.find((item) => url === item.url || url === `ui://${pack.name}/${item.name}`);
    if (item) return { ...item, package: pack };
  }
  return null;
}

/** Returns the picture of an image item, and null for other items. */
export function frameOf(url: string): Frame | null {
  const item = findItem(url);
  const [need] = item?.kind === "image" ? needsOf(inBranch(item.layout)) : [];
  return need ? assets.get(PICTURE, need.address) : null;
}
