import type { Node } from "#engine/node";

/** A character and its position. */
export interface ObjChar {
  /** Null if the character's prefab isn't loaded. */
  viewObj: Node | null;
  charCode: number;
  width: number;
  height: number;
}

/** Creates and recycles the characters of texts. Set by the manager. */
export const ObjCharFactory: {
  gen?: (charCode: number) => ObjChar | null;
  return?: (char: ObjChar) => void;
} = {};
