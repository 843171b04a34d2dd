import { Component, type Node } from "#engine/node";
import type { Button, ProgressBar } from "#engine/widgets";

/** The loading screen's bar, and what the player is told when something can't be loaded. */
export class LoadingView extends Component {
  bar!: ProgressBar;
  failure!: Node;
  retry!: Button;

  #share = 0;

  /** From 0 to 1; a share above that shows as 1. */
  setProcess_vabri(share: number): void {
    this.#share = share;
    this.bar.progress = share;
  }

  getProcess_vabri(): number {
    return this.#share;
  }

  /** Tells the player, and ends when they want to try again. */
  async askToRetry(): Promise<void> {
    this.failure.active = true;
    await new Promise<void>((done) => this.retry.node.once("click", () => done()));
    this.failure.active = false;
  }
}
