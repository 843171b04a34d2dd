import { type Child, type Element, type ElementOptions, part, picture } from "#engine/layout";
import { Script } from "#engine/stage";

/** Controls a progress bar. Its node emits "filled" with each new value. */
export class Bar extends Script {
  #share = 0;

  /** From 0 to 1. */
  get share(): number {
    return this.#share;
  }

  set share(share: number) {
    const { owner } = this;
    const filling = owner.at("bar");
    this.#share = share;
    filling.visible = share > 0;
    // If it would be narrower than high, it is scaled down, so that its ends stay round.
    filling.width = Math.max(owner.height, owner.width * share);
    filling.setScale(Math.min(1, (owner.width * share) / owner.height));
    owner.event("filled", share);
  }
}

export function bar(name: string, options: ElementOptions & { w: number }, children: Child[] = []): Element {
  return picture(name, "ui/bar.png", { ...options, h: 38, parts: [part(Bar), ...(options.parts ?? [])] }, [
    picture("bar", "ui/bar-filling.png", { y: 19, w: 38, h: 38, pivot: [0, 0.5], hidden: true }),
    children,
  ]);
}
