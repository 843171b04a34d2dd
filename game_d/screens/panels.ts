import { Script, type StageNode } from "#engine/stage";
import { Entrance } from "./pieces";

/** Panels that aren't part of the scene until they are opened. */
export const CLOSED_AT_START = [
  "_finish",
  "_sign",
  "_zhuanpan",
  "_onemore",
  "_luckbox",
  "_mission",
  "_store",
  "_getview",
  "_shiyong",
  "_spskin",
  "_online",
] as const;

const SLOTS = [...CLOSED_AT_START, "_touchevent", "_menu", "_gamebox"] as const;

export type Slot = (typeof SLOTS)[number];

/**
 * Holds the panels of the level scene, including those that are closed. A panel's node emits "covered" when another one
 * opens above it, and "uncovered" when it is on top again.
 */
export class Panels extends Script {
  readonly #slots = new Map<Slot, StageNode>();

  override onBuilt(): void {
    for (const slot of SLOTS) this.#slots.set(slot, this.owner.at(slot));
  }

  panel(slot: Slot): StageNode {
    return this.#slots.get(slot)!;
  }

  /** Opens a panel on top of all others. It blocks touches from now on, and appears after `delay` milliseconds. */
  open(slot: Slot, delay = 0): void {
    const entrance = this.panel(slot).getScript(Entrance);
    if (entrance) entrance.delay = delay;
    this.#top?.event("covered");
    this.panel(slot).visible = true;
    this.owner.addChild(this.panel(slot));
  }

  close(slot: Slot): void {
    this.panel(slot).visible = false;
    this.panel(slot).removeFromParent();
    this.#top?.event("uncovered");
  }

  /** Whether a panel other than the home menu is on top of the workshop. */
  get isCovered(): boolean {
    return CLOSED_AT_START.some((slot) => this.isOpen(slot));
  }

  get #top(): StageNode | undefined {
    const panels = [...this.#slots.values()];
    return this.owner.children.findLast((child) => child.visible && panels.includes(child));
  }

  isOpen(slot: Slot): boolean {
    return this.panel(slot).isOnStage && this.panel(slot).visible;
  }
}
