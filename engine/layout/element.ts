import type { Need } from "../assets";
import { deepCopy } from "../node";
import type { Part } from "./part";
import type { Place } from "./place";
import { Reference } from "./reference";

export interface ElementOptions extends Place {
  parts?: readonly Part[];
}

/** One named thing in a layout: plain data, from which any number of trees can be built. */
export interface Element<Options extends ElementOptions = ElementOptions> {
  /** Tells the UI runtime and the stage which class to make: "box", "picture", "text", or one of their own. */
  readonly kind: string;
  readonly name: string;
  readonly options: Options;
  readonly children: readonly Element[];
  /** References from here on down are looked up from this element, not from the layout's root. */
  readonly isRoot?: boolean;
}

/** Lists are flattened and what is false is left out, so that pieces and conditions can stand among children. */
export type Child = Element | false | null | undefined | readonly Child[];

/** For those who add a kind of element. `parts` go before those of the options. */
export function element<Options extends ElementOptions>(
  kind: string,
  name: string,
  options: Options,
  children: readonly Child[] = [],
  parts: readonly Part[] = [],
): Element<Options> {
  const allParts = [...parts, ...(options.parts ?? [])];
  return { kind, name, options: { ...options, parts: allParts }, children: flatten(children) };
}

/** An element without a look of its own. */
export function box(name: string, options: ElementOptions = {}, children?: readonly Child[]): Element {
  return element("box", name, options, children);
}

/** Every asset that the options of a tree refer to, once each. */
export function needsOf(root: Element): Need[] {
  const needs = new Map<string, Need>();
  deepCopy(root, (value) => {
    if (value instanceof Reference && value.need)
      needs.set(`${value.need.kind.name} ${value.need.address}`, value.need);
  });
  return [...needs.values()];
}

function flatten(child: Child): Element[] {
  if (!child) return [];
  return "kind" in child ? [child] : child.flatMap(flatten);
}
