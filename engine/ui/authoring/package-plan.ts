import type { Element } from "../../layout";

export interface PackageItem {
  readonly name: string;
  /** "ui://", the package's id, the item's id. */
  readonly url: string;
  readonly kind: "component" | "image";
  readonly layout: Element;
}

export interface PackagePlan {
  readonly name: string;
  readonly id: string;
  readonly items: readonly PackageItem[];
}

const urls = new WeakMap<Element, string>();

/** The layouts that a package offers, by item id; each is known by its element's name. A `picture` is an image item. */
export function uiPackage(name: string, id: string, layouts: Readonly<Record<string, Element>>): PackagePlan {
  const items = Object.entries(layouts).map(([itemId, layout]): PackageItem => {
    const url = `ui://${id}${itemId}`;
    if (urls.has(layout)) throw new Error(`"${layout.name}" is ${urls.get(layout)} already, and can't be ${url} too`);
    urls.set(layout, url);
    return { name: layout.name, url, kind: layout.kind === "picture" ? "image" : "component", layout };
  });
  return { name, id, items };
}

/** None for a layout that no package offers. */
export function urlOf(layout: Element): string | undefined {
  return urls.get(layout);
}
