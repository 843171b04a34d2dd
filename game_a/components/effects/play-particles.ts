import { Component, registerComponent, scenes } from "#engine/node";
import { Particles, SpaceView } from "#engine/space";

/** Plays all 3D particles in the running scene, repeatedly or once. */
export class PlayParticles extends Component {
  static override stored = ["once", "interval"];

  /** Plays them only once, after one second. `interval` is then ignored. */
  once = false;
  interval = 1;

  override start(): void {
    if (this.once) this.scheduleOnce(this.#play, 1);
    else this.schedule(this.#play, this.interval);
  }

  #play(): void {
    for (const { scene } of scenes.current.getComponentsInChildren(SpaceView)) if (scene) Particles.play(scene);
  }
}

registerComponent("PlayParticles", PlayParticles);
