import { TextureSource } from "pixi.js";
import { sourceOptions, Texture, type TextureOptions } from "./texture";

const whole = (pixels: number) => Math.max(1, Math.round(pixels) || 1);

/** A texture that only exists on the GPU. It is transparent at first. */
export class BlankTexture extends Texture {
  constructor(width: number, height: number, options: Pick<TextureOptions, "repeats" | "sharp"> = {}) {
    const size = { width: whole(width), height: whole(height) };
    super(new TextureSource({ ...size, ...sourceOptions({ ...options, exact: true }) }));
  }

  /** If the size changes, the content is lost. */
  resize(width: number, height: number): void {
    if (this.isValid && this.flat.source.resize(whole(width), whole(height))) this.sourceChanged();
  }
}
