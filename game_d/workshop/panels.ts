import { Script, type StageNode } from "#engine/stage";

/** Out of the scene until a screen opens them. */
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

const SLOTS = [
  ...CLOSED_AT_START,
  "_touchevent",
  "_menu",
  "_gamebox",
  "_toast",
  "_ad",
  "_closead",
  "_finishad",
  "_insert",
] as const;

export type Slot = (typeof SLOTS)[number];

/** Holds the level scene's elements that are named like a slot, wherever they lie in it, also while they are closed. */
export class Panels extends Script {
  readonly #slots = new Map<string, StageNode>();

  override onBuilt(): void {
    this.#gather(this.owner);
  }

  panel(slot: Slot): StageNode {
    const panel = this.#slots.get(slot);
    if (!panel) throw new Error(`The level scene has no "${slot}"`);
    return panel;
  }

  /** On top of all others. */
  open(slot: Slot): void {
    this.panel(slot).visible = true;
    this.owner.addChild(this.panel(slot));
  }

  close(slot: Slot): void {
    this.panel(slot).visible = false;
    this.panel(slot).removeFromParent();
  }

  isOpen(slot: Slot): boolean {
    return this.panel(slot).isOnStage && this.panel(slot).visible;
  }

  #gather(node: StageNode): void {
    if (SLOTS.some((slot) => slot === node.name)) this.#slots.set(node.name, node);
    for (const child of node.children) this.#gather(child);
  }
}
