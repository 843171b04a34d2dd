import { Component } from "#engine/node";

const SECONDS = 0.9;
const HOP = 9;

/** Animated dots that show that somebody is typing. */
export class TypingDots extends Component {
  #time = 0;

  override onEnable(): void {
    this.#time = 0;
  }

  override update(dt: number): void {
    this.#time += dt;
    for (const [index, dot] of this.node.children.entries()) {
      const phase = (this.#time / SECONDS - index * 0.16) % 1;
      const height = phase > 0 && phase < 0.4 ? Math.sin((phase / 0.4) * Math.PI) : 0;
      dot.y = height * HOP;
      dot.opacity = 120 + 135 * height;
    }
  }
}
