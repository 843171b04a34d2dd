import { Particles as FlatParticles } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";
import { Particles } from "#engine/space";
import { Animation } from "#engine/widgets";

/** Plays all particles and clips of its node and the nodes below, and destroys the node after the longest has ended. */
export class AutoKill extends Component {
  static override stored = ["autoPlay"];

  autoPlay = true;

  #life = 0;
  #timer = 0;

  override start(): void {
    const { node } = this;
    for (const emitter of node.getComponentsInChildren(FlatParticles)) this.#readyFlat(emitter);
    for (const emitter of node.getComponentsInChildren(Particles)) {
      this.#outlast(emitter.seconds);
      if (this.autoPlay) emitter.play();
    }
    for (const animation of node.getComponentsInChildren(Animation)) {
      animation.playsOnEnable = true;
      if (this.autoPlay) animation.play();
      this.#outlast(animation.clips[0]?.seconds ?? 0);
    }
  }

  override update(dt: number): void {
    this.#timer += dt;
    if (this.#timer > this.#life) this.node.destroy();
  }

  #readyFlat(emitter: FlatParticles): void {
    this.#outlast(emitter.seconds);
    emitter.node.once("particles-gone", () => emitter.node.destroy());
    if (!this.autoPlay) return;
    emitter.playsOnEnable = true;
    emitter.restart();
  }

  #outlast(seconds: number): void {
    this.#life = Math.max(this.#life, seconds);
  }
}

registerComponent("AutoKill", AutoKill);
