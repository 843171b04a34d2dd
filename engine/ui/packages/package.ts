import { AssetKind, assets, type Need, type Progress } from "../../assets";
import { PICTURE } from "../../draw";
import { type Element, needsOf } from "../../layout";
import { usedBy } from "../authoring/elements";
import type { LabelOptions, ListOptions, LoaderOptions } from "../authoring/options";
import type { PackageItem, PackagePlan } from "../authoring/package-plan";
import type { UiObject } from "../objects/object";
import { inBranch } from "./branches";
import { buildFromUrl } from "./build";
import type { UiClass } from "./classes";
import { findItem, frameOf, loaded } from "./loaded";

/** A package whose pictures are loaded. */
export class UiPackage {
  static readonly findItem = findItem;
  static readonly frameOf = frameOf;

  readonly name: string;
  readonly id: string;
  readonly items: readonly PackageItem[];

  constructor(
    { name, id, items }: PackagePlan,
    readonly bundle: string,
    readonly path: string,
  ) {
    this.name = name;
    this.id = id;
    this.items = items;
  }

  /** Logs a message and returns null if this fails. */
  static load(bundle: string, path: string, progress?: Progress): Promise<UiPackage | null> {
    return assets.load(UI_PACKAGE, `${bundle}://${path}`, progress);
  }

  /** Releases its pictures. Its classes stay registered. Does nothing if it isn't loaded. */
  static remove(path: string): void {
    for (const pack of loaded) if (pack.path === path) assets.getBundle(pack.bundle)?.release(UI_PACKAGE, path);
  }

  static get(name: string): UiPackage | null {
    return [...loaded].find((pack) => pack.name === name) ?? null;
  }

  /** Logs a message and returns null if no loaded package contains the item. */
  static create<Made extends UiObject = UiObject>(pack: string, item: string, Class?: UiClass<Made>): Made | null {
    return UiPackage.createFromUrl(`ui://${pack}/${item}`, Class);
  }

  /** `Class` replaces the registered one. */
  static createFromUrl<Made extends UiObject = UiObject>(url: string, Class?: UiClass<Made>): Made | null {
    return buildFromUrl(url, Class) as Made | null;
  }
}

/** Used in bundles: `UI_PACKAGE.at({ "ui/Shop": shop })`. */
export const UI_PACKAGE = new AssetKind<UiPackage, PackagePlan>("uiPackage", {
  needs({ items }) {
    const layouts = items.map(({ layout }) => inBranch(layout));
    const needs = layouts.flatMap((layout) => [...needsOf(layout), ...picturesNamedIn(layout)]);
    return [...new Map(needs.map((need) => [`${need.kind.name} ${need.address}`, need])).values()];
  },
  make(plan, { bundle, path }) {
    const pack = new UiPackage(plan, bundle.name, path);
    loaded.add(pack);
    return pack;
  },
  release: (pack) => loaded.delete(pack),
});

/** Returns the pictures whose addresses are in `looks` or in the options of loaders. */
function picturesNamedIn(element: Element): Need[] {
  const { looks = {}, item, url, icon } = element.options as ListOptions & LoaderOptions & LabelOptions;
  const ofLooks = Object.values(looks).flatMap((byPage) => Object.values(byPage).map(({ picture }) => picture));
  const own = [...ofLooks, url, icon].flatMap((address) => (address && /^(?!ui:).+:\/\//.test(address) ? address : []));
  const inside = [...element.children, usedBy(element), item].flatMap((other) => (other ? picturesNamedIn(other) : []));
  return [...own.map((address) => ({ kind: PICTURE, address })), ...inside];
}
