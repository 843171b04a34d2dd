import { type Child, type Element, type ElementOptions, part, picture } from "#engine/layout";
import { Script } from "#engine/stage";

/** On a bar's trough. Its node emits "filled" with each new share. */
export class Bar extends Script {
  #share = 0;

  /** 0 to 1. */
  get share(): number {
    return this.#share;
  }

  set share(share: number) {
    const { owner } = this;
    const filling = owner.at("bar");
    this.#share = share;
    filling.visible = share > 0;
    // Narrower than it is high, it shrinks as a ball.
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
