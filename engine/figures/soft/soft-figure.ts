import { assets } from "../../assets";
import type { Node } from "../../node";
import type { Puppet, SkeletonSource } from "../puppet";
import { FIGURE_ART, type FigureArt } from "./figure-art";
import { FigurePuppet } from "./figure-puppet";
import type { FigureMotion } from "./poses";

export interface FigureOptions {
  /** Whether a person holds its object. The default is true. */
  holds?: boolean;
  /** A factor for the figure's own size. */
  scale?: number;
  /** The distance of the feet below the node, in pixels. */
  below?: number;
}

/** The data of a person or an animal: its drawing and its motions. */
export class SoftFigure implements SkeletonSource {
  readonly fade = 0.16;

  constructor(
    /** The address of a file of the kind `FIGURE_ART`. */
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

/** `art` is the address of a file of the kind `FIGURE_ART`. */
export const figure = (art: string, animations: Record<string, FigureMotion>, options?: FigureOptions) =>
  new SoftFigure(art, animations, options);
