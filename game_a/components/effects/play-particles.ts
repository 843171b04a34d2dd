import { Component, registerComponent, scenes } from "#engine/node";
import { Particles, SpaceView } from "#engine/space";

/** Plays all 3D particles that the running scene shows, again and again, or once. */
export class PlayParticles extends Component {
  static override stored = ["once", "interval"];

  /** After a second, whatever the interval. */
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
