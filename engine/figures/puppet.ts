import type { Need } from "../assets";
import type { Frame } from "../draw";
import type { Point, Rect, Size } from "../math";
import type { Node } from "../node";
import type { Motion, Timing } from "./motion";
import type { Player } from "./player";

/** A place that code can hold: what is set stays until it is set again or freed, whatever the motion does. */
export interface Bone {
  x: number;
  y: number;
  /** The node in whose space they are told: `bone.space.toLocal(worldPoint)`. */
  readonly space: Node;
  /** Gives it back to the motion. */
  free(): unknown;
}

/** What stands behind a skeleton: it brings the player's pose to what is drawn. */
export interface Puppet {
  readonly player: Player;
  /** Of the skeleton's node. */
  readonly size: Size;
  /** Of all that is drawn now, in the space of the ground. */
  readonly bounds: Rect;
  /** For the player, which is about to play it. */
  motion(name: string): Motion | null;
  /** For skeletons that are parts of it. */
  setPace?(timeScale: number): void;
  setSkin(name: string): void;
  /** After the player has advanced. */
  draw(seconds: number): void;
  bone(name: string): Bone | null;
  /** A bone in the space of the skeleton's node, with degrees counter-clockwise; null if there is none. */
  locate(bone: string): (Point & { angle: number }) | null;
  /** Shows a picture, whole and in its own size, in the place of a part's own; null: nothing. */
  dress(part: string, frame: Frame | null): void;
  look?(at: Point | null): void;
  say?(text: string, seconds: number): void;
}

/** What a bundle holds for a skeleton: plain data, whose lengths can be read in Node.js. */
export interface SkeletonSource {
  readonly animations: Record<string, Timing>;
  /** Seconds in which one animation fades into the next, where the game doesn't tell. */
  readonly fade: number;
  readonly needs: readonly Need[];
  /** Once its assets are loaded. */
  readonly skins: readonly string[];
  /** Puts what is drawn below a node that stands at the skeleton's anchor; null where an asset is missing. */
  build(ground: Node): Puppet | null;
}
