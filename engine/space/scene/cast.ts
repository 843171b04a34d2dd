import type { Object3D } from "three";
import type { Node } from "../../node";
import { Pose } from "../pose";
import { Thing } from "../things/thing";

/** A visible node that has things, or whose descendants have some. */
interface Place {
  pose: Pose;
  above: Pose | null;
  things: Thing[];
}

/**
 * The visible things of a scene. The tree is only searched again when nodes or things were added, removed, shown or
 * hidden.
 */
export class Cast {
  #places: Place[] = [];
  #makeup = -1;

  constructor(private readonly root: Node) {}

  /** Replaces the content of the list with the objects that the renderer draws in this frame. */
  presentTo(natives: Object3D[]): void {
    if (this.#makeup !== Pose.makeup) this.#renew();
    let count = 0;
    for (const { pose, above, things } of this.#places) {
      pose.follow(above);
      for (const thing of things) {
        const native = thing.enabled && thing.present(pose.world);
        if (native) natives[count++] = native;
      }
    }
    if (natives.length > count) natives.length = count;
  }

  #renew(): void {
    this.#makeup = Pose.makeup;
    this.#places = [];
    this.#gather(this.root, null);
  }

  /** Hidden and empty nodes also get a pose, because it detects when this changes. */
  #gather(node: Node, above: Pose | null): void {
    const pose = Pose.watching(node);
    if (!node.active || !node.visible) return;
    const things = node.components.filter((component) => component instanceof Thing);
    const length = this.#places.push({ pose, above, things });
    for (const child of node.children) this.#gather(child, pose);
    if (things.length === 0 && this.#places.length === length) this.#places.pop();
  }
}
