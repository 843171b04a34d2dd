import type { UiObject } from "#engine/ui";
import { fetchArrEle } from "../../util/lists";

/** Keeps up to `size` idle objects for another use. */
export class UIObjectPoolEX<Kind extends UiObject = UiObject> {
  /** Idle; the one returned last comes out first. */
  readonly pool: Kind[] = [];
  /** In use, the oldest first. */
  readonly insts: Kind[] = [];

  constructor(
    private readonly ctor: () => Kind,
    readonly size = 100,
    /** Idle ones leave their parent; else they stay there, with alpha 0. */
    readonly remove = true,
    /** With `size` in use, the oldest of them is taken back. */
    readonly limit = false,
  ) {}

  fetch(parent?: UiObject): Kind {
    const used = this.limit && this.insts.length >= this.size ? this.insts.shift() : this.pool.pop();
    if (used?.isDisposed) return this.fetch(parent);
    const object = used ?? this.ctor();
    if (!this.remove) object.alpha = 1;
    if (this.remove || object.parent !== parent) parent?.addChild(object);
    this.insts.push(object);
    return object;
  }

  return(object: Kind): void {
    fetchArrEle(this.insts, object);
    if (this.pool.length >= this.size) {
      object.destroy();
      return;
    }
    this.pool.push(object);
    if (this.remove) object.removeFromParent();
    else object.alpha = 0;
  }

  /** Those in use stay. */
  clear(): void {
    for (const object of this.pool.splice(0)) object.destroy();
  }
}
