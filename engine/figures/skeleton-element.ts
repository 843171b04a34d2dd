import { asset, type Child, type Element, type ElementOptions, element, part } from "../layout";
import { Skeleton } from "./skeleton";
import { SKELETON } from "./skeleton-data";

export interface SkeletonOptions extends ElementOptions {
  /** An animation that runs in a loop from the start. */
  plays?: string;
  skin?: string;
  speed?: number;
  /** Children that are kept at a bone, by their names. */
  follows?: Record<string, string>;
}

/** A figure stands with its feet at the element's place, a thing as its layout says. Without an address it is empty. */
export function skeleton(
  name: string,
  address: string | null,
  { plays, skin, speed, follows, ...options }: SkeletonOptions = {},
  children?: readonly Child[],
): Element {
  const data = address === null ? undefined : asset(SKELETON, address);
  const figure = part(Skeleton, { data, skin, timeScale: speed, looping: plays, follows });
  return element("box", name, options, children, [figure]);
}
