import { Color, type Point, Vec2 } from "#engine/math";
import {
  Controller,
  registerUiClass,
  type UiClass,
  type UiComponent,
  type UiObject,
  UiPackage,
  UiRoot,
  UiWindow,
} from "#engine/ui";
import { parseStrConf } from "./config-texts";

/** The object's origin (its pivot, if that is its anchor) in the target's space. */
export function getRelativePos(target: UiObject | null, object: UiObject | null): Vec2 {
  if (!target?.isValid || !object?.isValid) return new Vec2();
  const pivot = { x: object.pivotX * object.width, y: object.pivotY * object.height };
  return object.toBox(object.pivotIsAnchor ? pivot : new Vec2(), target);
}

/** Changes the parent without moving the object on the screen. */
export function reparentUI(parent: UiObject, object: UiObject): void {
  const { x, y } = getRelativePos(parent, object);
  parent.addChild(object).setPosition(x, y);
}

/** Adds up the positions of the object and its ancestors below the root, in `sum`. */
export function getBasePos(root: UiObject, object: UiObject, sum: Point = new Vec2()): Point {
  for (const link of object.lineage) {
    if (link === root) break;
    sum.x += link.x;
    sum.y += link.y;
  }
  return sum;
}

export function isUIObjectInTree(object: UiObject | null | undefined): boolean {
  return object?.findParent()?.lineage.at(-1) instanceof UiRoot;
}

export { isUIObjectInTree as isUIInsideTree };

export function isUIPartOfWindow(object: UiObject): boolean {
  return object.lineage.some(
    (link) => link instanceof UiWindow || /window/i.test(link.constructor.name) || link.name === "frame",
  );
}

/** Empty if the object wasn't created from a package item. */
export function getUIItem({ madeFrom = "" }: UiObject): { name?: string; package?: string } {
  const item = UiPackage.findItem(madeFrom);
  return item ? { name: item.name, package: item.package.name } : {};
}

export function parseUIData({ data }: UiObject): ReturnType<typeof parseStrConf> {
  return parseStrConf(typeof data === "string" ? data : "");
}

export function UISetExtension(Class: UiClass & { URL: string }): void {
  registerUiClass(Class.URL, Class);
}

export function UISetExtensions(Class: UiClass, urls: readonly string[]): void {
  for (const url of urls) registerUiClass(url, Class);
}

/**
 * Copies the source's own strings, numbers and colours, and the selected pages of controllers that are among its
 * properties.
 */
export function ObjectApplyTo(source: UiComponent, target: UiComponent): void {
  for (const [key, value] of Object.entries(source)) {
    const isPlain = (typeof value === "string" || typeof value === "number") && !key.startsWith("_");
    if (value instanceof Controller) target.getController(value.name)?.select(value.selectedIndex);
    else if ((isPlain && key !== "madeFrom") || value instanceof Color) Reflect.set(target, key, value);
  }
}

/** Sorts children by y, so that lower ones are drawn on top. */
export function ComponentYSort({ node }: UiComponent): void {
  for (const child of node.children.toSorted((a, b) => b.y - a.y)) node.addChild(child);
}
