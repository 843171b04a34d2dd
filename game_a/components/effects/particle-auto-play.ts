import { Component, registerComponent } from "#engine/node";
import { Particles } from "#engine/space";
import { UserNodeEvents } from "../user-node-events";

/**
 * Starts the node's particles when a pool hands the node out, and stops them when it is returned. They rotate with it.
 */
export class ParticleAutoPlay extends Component {
  #emitters: Particles[] = [];

  override start(): void {
    this.#emitters = this.node.getComponentsInChildren(Particles);
    this.node.on(UserNodeEvents.PoolFetch, this.#play, this);
    this.node.on(UserNodeEvents.PoolReturn, this.#stop, this);
  }

  override update(): void {
    const { euler } = this.node;
    for (const { node } of this.node.getComponentsInChildren(Particles)) if (node !== this.node) node.euler = euler;
  }

  override onDestroy(): void {
    this.node.off(UserNodeEvents.PoolFetch, this.#play, this);
    this.node.off(UserNodeEvents.PoolReturn, this.#stop, this);
  }

  #play(): void {
    for (const emitter of this.#emitters) emitter.play();
  }

  #stop(): void {
    for (const emitter of this.#emitters) emitter.stop();
  }
}

registerComponent("ParticleAutoPlay", ParticleAutoPlay);
