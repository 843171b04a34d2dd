import type { Node } from "#engine/node";

/** One placed character. */
export interface ObjChar {
  /** None where its prefab isn't loaded. */
  viewObj: Node | null;
  charCode: number;
  width: number;
  height: number;
}

/** Where texts get their characters and give them back. The manager fills it in. */
export const ObjCharFactory: {
  gen?: (charCode: number) => ObjChar | null;
  return?: (char: ObjChar) => void;
} = {};
