import type { Need } from "../../assets";
import { box, type Child, needsOf } from "../../layout";
import type { Node } from "../../node";
import type { Keys, Timing, Words } from "../motion";
import type { Puppet, SkeletonSource } from "../puppet";
import { ThingPuppet } from "./thing-puppet";

/** What can move a part: all of it is told from where the layout has put the part. */
export interface PartMoves {
  x?: Keys;
  /** Upwards. */
  y?: Keys;
  /** Degrees, clockwise. */
  turn?: Keys;
  scale?: Keys;
  scaleX?: Keys;
  scaleY?: Keys;
  /** 0 to 1. */
  alpha?: Keys;
  /** Which one of its children is seen. */
  shows?: Words;
  /** What a skeleton among the parts plays. */
  plays?: Words;
}

export interface ThingMotion extends Timing {
  /** By the name of the part. */
  moves?: Record<string, PartMoves>;
}

export interface ThingOptions<Animations extends Record<string, ThingMotion> = Record<string, ThingMotion>> {
  /** Of the skeleton's node. */
  size: readonly [width: number, height: number];
  /** Elements of a layout, told from the skeleton's anchor with `at`. */
  parts: readonly Child[];
  animations: Animations;
  /** Parts that belong to some skins only. By default the first skin is on. */
  skins?: Record<string, readonly string[]>;
  /** Runs last in every tick, for what keys can't say: a rope between two parts. */
  arrange?(part: (name: string) => Node): unknown;
}

/** A cut-out thing: a layout of pictures, and tracks that move them by name. */
export class Thing<Animations extends Record<string, ThingMotion> = Record<string, ThingMotion>>
  implements SkeletonSource
{
  readonly fade = 0;

  constructor(readonly options: ThingOptions<Animations>) {}

  get animations(): Animations {
    return this.options.animations;
  }

  get layout() {
    return box("parts", {}, this.options.parts);
  }

  get needs(): readonly Need[] {
    return needsOf(this.layout);
  }

  get skins(): readonly string[] {
    return Object.keys(this.options.skins ?? { default: [] });
  }

  build(ground: Node): Puppet {
    return new ThingPuppet(ground, this);
  }
}

export const thing = <Animations extends Record<string, ThingMotion>>(options: ThingOptions<Animations>) =>
  new Thing(options);
