import type { Element } from "../../layout";

export interface PackageItem {
  readonly name: string;
  /** "ui://", followed by the id of the package and that of the item. */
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

/** Creates a package from layouts by item id. The name of an item is that of its element. Pictures are image items. */
export function uiPackage(name: string, id: string, layouts: Readonly<Record<string, Element>>): PackagePlan {
  const items = Object.entries(layouts).map(([itemId, layout]): PackageItem => {
    const url = `ui://${id}${itemId}`;
    if (urls.has(layout)) throw new Error(`"${layout.name}" is ${urls.get(layout)} already, and can't be ${url} too`);
    urls.set(layout, url);
    return { name: layout.name, url, kind: layout.kind === "picture" ? "image" : "component", layout };
  });
  return { name, id, items };
}

/** Undefined if the layout isn't part of a package. */
export function urlOf(layout: Element): string | undefined {
  return urls.get(layout);
}
