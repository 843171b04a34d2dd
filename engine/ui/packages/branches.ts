import type { Element } from "../../layout";

/** Names the branch that packages are loaded and built in, such as a language's code. Set it before they load. */
export const uiBranch = { name: "" };

const variants = new WeakMap<Element, Readonly<Record<string, Element>>>();

/** Gives a package item other layouts by branch. They keep its order of children, which its class binds. */
export function branched(layout: Element, byBranch: Readonly<Record<string, Element>>): Element {
  variants.set(layout, byBranch);
  return layout;
}

export function inBranch(layout: Element): Element {
  return variants.get(layout)?.[uiBranch.name] ?? layout;
}
