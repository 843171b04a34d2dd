import type { Need } from "../../assets";
import { box, type Child, needsOf } from "../../layout";
import type { Node } from "../../node";
import type { Keys, Timing, Words } from "../motion";
import type { Puppet, SkeletonSource } from "../puppet";
import { ThingPuppet } from "./thing-puppet";

/** Keyframes of a part, relative to its state in the layout. */
export interface PartMoves {
  x?: Keys;
  /** Positive upwards. */
  y?: Keys;
  /** Degrees clockwise. */
  turn?: Keys;
  scale?: Keys;
  scaleX?: Keys;
  scaleY?: Keys;
  /** Between 0 and 1. */
  alpha?: Keys;
  /** The name of the only child that is visible. */
  shows?: Words;
  /** The animation of a part that is a skeleton. */
  plays?: Words;
}

export interface ThingMotion extends Timing {
  /** By name of the part. */
  moves?: Record<string, PartMoves>;
}

export interface ThingOptions<Animations extends Record<string, ThingMotion> = Record<string, ThingMotion>> {
  /** The size of the skeleton's node. */
  size: readonly [width: number, height: number];
  /** Elements of a layout. Use `at` for positions relative to the skeleton's anchor. */
  parts: readonly Child[];
  animations: Animations;
  /** The parts that are only visible with this skin. By default, the first skin is used. */
  skins?: Record<string, readonly string[]>;
  /** Called last in each tick, for positions that depend on others, like that of a rope between two parts. */
  arrange?(part: (name: string) => Node): unknown;
}

/** An object that consists of pictures in a layout, which are moved by keyframes. */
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
