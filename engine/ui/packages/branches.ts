import type { Element } from "../../layout";

/** The current variant of layouts, for example a language code. It must be set before packages are loaded. */
export const uiBranch = { name: "" };

const variants = new WeakMap<Element, Readonly<Record<string, Element>>>();

/**
 * Adds variants of a layout by branch name. The order of their children must be the same, because the binding class
 * depends on it.
 */
export function branched(layout: Element, byBranch: Readonly<Record<string, Element>>): Element {
  variants.set(layout, byBranch);
  return layout;
}

export function inBranch(layout: Element): Element {
  return variants.get(layout)?.[uiBranch.name] ?? layout;
}
