import { RenderTexture, ShaderProgram, type Texture } from "#engine/draw";
import { blur } from "./blur-shader";

const SIDE = 256;
/** Seconds until scraped skin has opened; the dust on the uncovered jade takes longer to vanish. */
const CRUMBLE_SECONDS = 0.1;
const DUST_SECONDS = 0.75;

const FOLLOW = new ShaderProgram(`
uniform sampler2D uPaint, uBefore;
uniform float uLeast; // the alpha from which a place is open
uniform vec2 uSteps; // how far the skin and the dust give way in this pass
float toward(float now, float goal, float step) { return now + clamp(goal - now, -step, step); }
void main() {
  vec4 before = texture(uBefore, vUV);
  float open, wide;
  ${blur("open", ".013", 12, "step(uLeast, texture(uPaint, at).a)")}
  ${blur("wide", ".055", 24, "texture(uBefore, at).r")}
  float size = wide;
  for (int i = 0; i < 8; i++) size = max(size, texture(uBefore, vUV + .03 * vec2(cos(float(i) * .785), sin(float(i) * .785))).g);
  finalColor = vec4(toward(before.r, open, uSteps.x), wide, toward(before.b, open, uSteps.y), size);
}`);

/**
 * The scraped windows as they are displayed, which follow the mask with a delay. Red: open; green: the same, with a
 * wide blur; blue: free of dust; alpha: the maximum of green nearby, which distinguishes a slit from the edge of a
 * large window.
 */
export class Windows {
  texture = Windows.#closed();
  /** The second buffer, kept only while the picture changes. */
  #spare: RenderTexture | null = null;
  #secondsLeft = 0;

  static #closed(): RenderTexture {
    const texture = new RenderTexture(SIDE, SIDE);
    texture.clear();
    return texture;
  }

  /** Call it when the mask has changed: `advance` then animates the picture. */
  startAnimation(): void {
    this.#secondsLeft = DUST_SECONDS;
  }

  advance(paint: Texture, seconds: number): void {
    if (this.#secondsLeft <= 0) return;
    this.#secondsLeft -= seconds;
    if (this.#secondsLeft > 0) this.#pass(paint, [seconds / CRUMBLE_SECONDS, seconds / DUST_SECONDS]);
    else this.finishAnimation(paint);
  }

  /**
   * Shows the mask's present state at once. Takes three passes, since green depends on the last red, and alpha on
   * green.
   */
  finishAnimation(paint: Texture): void {
    for (let pass = 0; pass < 3; pass++) this.#pass(paint, [1, 1]);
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
    // Same thresholds as for the price: any paint counts on the canvas, half opacity in a saved picture.
    const uLeast = paint instanceof RenderTexture ? 0.5 / 255 : 0.5;
    next.shade(FOLLOW, { uLeast, uPaint: paint, uBefore: this.texture, uSteps: steps });
    [this.texture, this.#spare] = [next, this.texture];
  }
}
