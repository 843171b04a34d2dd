import { Component, type Node } from "#engine/node";

/** Base class of components that copy a target's transform, at most once per frame. */
export abstract class TargetSync extends Component {
  #target: Node | null = null;
  #synced = false;

  override onEnable(): void {
    this.#sync();
  }

  override update(): void {
    this.#sync();
    this.#synced = false;
  }

  override onDisable(): void {
    this.#synced = false;
  }

  override onDestroy(): void {
    this.unbind();
  }

  /** Stops following. The node keeps its position. */
  unbind(): void {
    this.#target?.off("destroyed", this.unbind, this);
    this.#target = null;
  }

  protected follow(target: Node): void {
    this.unbind();
    this.#target = target;
    this.#sync();
    target.once("destroyed", this.unbind, this);
  }

  protected abstract takeFrom(target: Node): void;

  #sync(): void {
    if (this.#synced) return;
    this.#synced = true;
    if (this.#target?.isValid) this.takeFrom(this.#target);
  }
}
