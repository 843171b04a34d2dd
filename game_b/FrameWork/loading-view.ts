import { Component, type Node } from "#engine/node";
import { leaveEarlyScreen } from "#engine/start";
import type { Button, ProgressBar } from "#engine/widgets";

const HOP = 16;
const HOPS_PER_SECOND = 2.6;

/** The loading screen: progress bar, walking characters, and messages if something can't be loaded. */
export class LoadingView extends Component {
  bar!: ProgressBar;
  walkers!: Node;
  failure!: Node;
  retry!: Button;

  #share = 0;
  #time = 0;

  /** From 0 to 1; higher values are shown as 1. */
  setProcess_vabri(share: number): void {
    this.#share = share;
    this.bar.progress = share;
  }

  getProcess_vabri(): number {
    return this.#share;
  }

  /** Shows an error message. Resolves when the player wants to try again. */
  async askToRetry(): Promise<void> {
    leaveEarlyScreen();
    this.failure.active = true;
    await new Promise<void>((done) => this.retry.node.once("click", () => done()));
    this.failure.active = false;
  }

  override update(dt: number): void {
    if (this.failure.active) return;
    this.#time += dt;
    const { node, progress, fullWidth } = this.bar;
    this.walkers.x = node.x + (progress - 0.5) * fullWidth;
    for (const [at, walker] of this.walkers.children.entries())
      walker.y = HOP * Math.abs(Math.sin((this.#time * HOPS_PER_SECOND + at * 0.3) * Math.PI)) * (at === 0 ? 1 : 0.6);
  }
}
