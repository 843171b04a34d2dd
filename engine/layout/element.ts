import type { Need } from "../assets";
import { deepCopy } from "../node";
import type { Part } from "./part";
import type { Place } from "./place";
import { Reference } from "./reference";

export interface ElementOptions extends Place {
  parts?: readonly Part[];
}

/** An element of a layout. It is plain data that can be built any number of times. */
export interface Element<Options extends ElementOptions = ElementOptions> {
  /** Determines the class of the object: "box", "picture", "text", or a kind that only `ui` or `stage` knows. */
  readonly kind: string;
  readonly name: string;
  readonly options: Options;
  readonly children: readonly Element[];
  /** References in this element and its descendants are resolved from here, and not from the root of the layout. */
  readonly isRoot?: boolean;
}

/** Lists are flattened, and false, null and undefined are ignored. So children can contain lists and conditions. */
export type Child = Element | false | null | undefined | readonly Child[];

/** Used by functions that create a new kind of element. `parts` are added before those in the options. */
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

/** An element that displays nothing itself. */
export function box(name: string, options: ElementOptions = {}, children?: readonly Child[]): Element {
  return element("box", name, options, children);
}

/** Returns all assets to which the elements of a layout refer, without duplicates. */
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
