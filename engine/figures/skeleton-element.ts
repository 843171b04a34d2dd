import { asset, type Child, type Element, type ElementOptions, element, part } from "../layout";
import { Skeleton } from "./skeleton";
import { SKELETON } from "./skeleton-data";

export interface SkeletonOptions extends ElementOptions {
  /** An animation that is repeated from the start. */
  plays?: string;
  skin?: string;
  speed?: number;
  /** Names of children, with the bone that each follows. */
  follows?: Record<string, string>;
}

/** The feet of a figure are at the element's position. Without an address, the skeleton is empty. */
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
