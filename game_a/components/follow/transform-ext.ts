import { type Point3, Vec3 } from "#engine/math";
import { Node } from "#engine/node";

declare module "../../../engine/node/node" {
  interface Node {
    /** Converts a point of this node (by default its anchor) to the space of another node. */
    getRelativePos(target: Node, localPos?: Point3, out?: Vec3): Vec3;
  }
}

Node.prototype.getRelativePos = function (target, localPos = { x: 0, y: 0 }, out = new Vec3()) {
  return Object.assign(out, target.toLocal(localPos, this));
};
