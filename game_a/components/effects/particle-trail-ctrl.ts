import { Component, type Node, registerComponent } from "#engine/node";
import { Particles } from "#engine/space";
import { componentUpdater } from "../../util/component-updater";
import { UserNodeEvents } from "../user-node-events";

/** Nodes in a pool are placed to the right of this x coordinate, outside the picture. */
const POOL_X = 1000;

/**
 * Restarts its node's particle trail when a pool hands out the parent, but only after that was moved into the picture,
 * since the trail would otherwise begin at the pool.
 */
export class ParticleTrailCtrl extends Component {
  static override requires = [Particles];

  #parent: Node | null = null;

  override start(): void {
    this.#parent = this.node.parent;
    this.#parent?.on(UserNodeEvents.PoolFetch, this.#onFetch, this);
    this.#parent?.on(UserNodeEvents.PoolReturn, this.#onReturn, this);
    this.#particles?.play();
  }

  override onDestroy(): void {
    this.#parent?.off(UserNodeEvents.PoolFetch, this.#onFetch, this);
    this.#parent?.off(UserNodeEvents.PoolReturn, this.#onReturn, this);
  }

  get #particles(): Particles | null {
    return this.getComponent(Particles);
  }

  async #onFetch(): Promise<void> {
    await componentUpdater(this, () => this.node.worldPosition.x < POOL_X);
    this.#particles?.play();
  }

  #onReturn(): void {
    this.#particles?.clear();
    this.#particles?.stop();
  }
}

registerComponent("ParticleTrailCtrl", ParticleTrailCtrl);
