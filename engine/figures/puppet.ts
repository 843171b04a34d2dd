import type { Need } from "../assets";
import type { Frame } from "../draw";
import type { Point, Rect, Size } from "../math";
import type { Node } from "../node";
import type { Motion, Timing } from "./motion";
import type { Player } from "./player";

/** A bone that code can move. Coordinates that were set stay until `free` is called. */
export interface Bone {
  x: number;
  y: number;
  /** The node to whose coordinate system x and y belong. Use `bone.space.toLocal(worldPoint)`. */
  readonly space: Node;
  /** Lets the animation move the bone again. */
  free(): unknown;
}

/** Draws a skeleton in the pose of its player. */
export interface Puppet {
  readonly player: Player;
  /** The size of the skeleton's node. */
  readonly size: Size;
  /** The area of the current drawing, in coordinates of `ground`. */
  readonly bounds: Rect;
  /** Called when the player is about to play this motion. */
  motion(name: string): Motion | null;
  /** Sets the time scale of skeletons that are parts of this one. */
  setPace?(timeScale: number): void;
  setSkin(name: string): void;
  /** Called after the player has advanced. */
  draw(seconds: number): void;
  bone(name: string): Bone | null;
  /**
   * The position of a bone in coordinates of the skeleton's node, with counter-clockwise degrees, or null if it doesn't
   * exist.
   */
  locate(bone: string): (Point & { angle: number }) | null;
  /** Replaces the picture of a part, at its own size. Null removes it. */
  dress(part: string, frame: Frame | null): void;
  look?(at: Point | null): void;
  say?(text: string, seconds: number): void;
}

/** The data of a skeleton in a bundle. Durations can also be read in Node.js. */
export interface SkeletonSource {
  readonly animations: Record<string, Timing>;
  /** The default duration of the transition between two animations, in seconds. */
  readonly fade: number;
  readonly needs: readonly Need[];
  /** Complete when the assets are loaded. */
  readonly skins: readonly string[];
  /** Adds the drawing to `ground`, a node at the skeleton's anchor. Returns null if an asset is missing. */
  build(ground: Node): Puppet | null;
}
