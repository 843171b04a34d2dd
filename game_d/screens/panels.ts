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

/** Holds the panels of the level scene, including those that are closed. */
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
    this.panel(slot).visible = true;
    this.owner.addChild(this.panel(slot));
  }

  close(slot: Slot): void {
    this.panel(slot).visible = false;
    this.panel(slot).removeFromParent();
  }

  /** Whether a panel other than the home menu is on top of the workshop. */
  get isCovered(): boolean {
    return CLOSED_AT_START.some((slot) => this.isOpen(slot));
  }

  isOpen(slot: Slot): boolean {
    return this.panel(slot).isOnStage && this.panel(slot).visible;
  }
}
