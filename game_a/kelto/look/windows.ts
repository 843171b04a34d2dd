import { RenderTexture, ShaderProgram, type Texture } from "#engine/draw";
import { blur } from "./blur-shader";

const SIDE = 256;
/** The skin holds out under the tool for a moment, and the dust lies longer on what it has bared. */
const CRUMBLE_SECONDS = 0.14;
const DUST_SECONDS = 0.75;

// Any alpha at all is open, as it is for the price.
const FOLLOW = new ShaderProgram(`
uniform sampler2D uPaint, uBefore;
uniform vec2 uSteps; // how far the skin and the dust give way in this pass
float toward(float now, float goal, float step) { return now + clamp(goal - now, -step, step); }
void main() {
  vec4 before = texture(uBefore, vUV);
  float open, wide;
  ${blur("open", ".013", 12, "step(.5 / 255., texture(uPaint, at).a)")}
  ${blur("wide", ".055", 24, "texture(uBefore, at).r")}
  finalColor = vec4(toward(before.r, open, uSteps.x), wide, toward(before.b, open, uSteps.y), 1.);
}`);

/** The scraped places as the eye gets them. Red: open; green: the same, blurred wide; blue: clear of dust. */
export class Windows {
  texture = Windows.#closed();
  /** Kept only while the picture moves. */
  #spare: RenderTexture | null = null;
  #secondsLeft = 0;

  static #closed(): RenderTexture {
    const texture = new RenderTexture(SIDE, SIDE);
    texture.clear();
    return texture;
  }

  /** The paint has changed: `advance` takes the picture there. */
  stir(): void {
    this.#secondsLeft = DUST_SECONDS;
  }

  advance(paint: Texture, seconds: number): void {
    if (this.#secondsLeft <= 0) return;
    this.#secondsLeft -= seconds;
    if (this.#secondsLeft > 0) this.#pass(paint, [seconds / CRUMBLE_SECONDS, seconds / DUST_SECONDS]);
    else this.settle(paint);
  }

  /** At once. The wide blur is made from the pass before, so it takes two. */
  settle(paint: Texture): void {
    this.#pass(paint, [1, 1]);
    this.#pass(paint, [1, 1]);
    this.#secondsLeft = 0;
    this.#spare?.destroy();
    this.#spare = null;
  }

  destroy(): void {
    this.texture.destroy();
    this.#spare?.destroy();
  }

  #pass(paint: Texture, steps: [number, number]): void {
    const next = this.#spare ?? new RenderTexture(SIDE, SIDE);
    next.shade(FOLLOW, { uPaint: paint, uBefore: this.texture, uSteps: steps });
    [this.texture, this.#spare] = [next, this.texture];
  }
}
