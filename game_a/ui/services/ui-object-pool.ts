import type { UiObject } from "#engine/ui";
import { fetchArrEle } from "../../util/lists";

/** An object pool that keeps up to `size` unused objects. */
export class UIObjectPoolEX<Kind extends UiObject = UiObject> {
  /** Unused objects; the one returned last is reused first. */
  readonly pool: Kind[] = [];
  /** Objects in use, the oldest first. */
  readonly insts: Kind[] = [];

  constructor(
    private readonly ctor: () => Kind,
    readonly size = 100,
    /** Whether unused objects are removed from their parent. Otherwise they stay there with alpha 0. */
    readonly remove = true,
    /** Whether the oldest object in use is reused when `size` objects are in use. */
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

  /** Destroys the unused objects only. */
  clear(): void {
    for (const object of this.pool.splice(0)) object.destroy();
  }
}
