import { assets } from "../../assets";
import type { Node } from "../../node";
import type { Puppet, SkeletonSource } from "../puppet";
import { FIGURE_ART, type FigureArt } from "./figure-art";
import { FigurePuppet } from "./figure-puppet";
import type { FigureMotion } from "./poses";

export interface FigureOptions {
  /** Whether a person has its thing in its hand; it has by default. */
  holds?: boolean;
  /** Of everything, to a figure's own size. */
  scale?: number;
  /** How far below its node's place it stands. */
  below?: number;
}

/** A person or an animal: drawn pieces that a rig bends, and the motions that it knows. */
export class SoftFigure implements SkeletonSource {
  readonly fade = 0.16;

  constructor(
    /** Of a drawn figure. */
    readonly art: string,
    readonly animations: Record<string, FigureMotion>,
    readonly options: FigureOptions = {},
  ) {}

  get needs() {
    return [{ kind: FIGURE_ART, address: this.art }];
  }

  get skins(): readonly string[] {
    return ["default", ...(this.#drawn?.skins ?? [])];
  }

  build(ground: Node): Puppet | null {
    const drawn = this.#drawn;
    return drawn && new FigurePuppet(ground, drawn, this.animations, this.options);
  }

  get #drawn(): FigureArt | null {
    return assets.get(FIGURE_ART, this.art);
  }
}

/** `art` is the address of a drawn figure. */
export const figure = (art: string, animations: Record<string, FigureMotion>, options?: FigureOptions) =>
  new SoftFigure(art, animations, options);
