import { Vector3 } from "three";
import type { Node } from "../../node";
import { Pose } from "../pose";
import { BoxCollider } from "./colliders";
import { collidersIn } from "./raycast";

/** A box in the world, turned and perhaps sheared: its middle, and the ways from there to three of its faces. */
interface Placed {
  node: Node;
  center: Vector3;
  arms: Vector3[];
  radius: number;
}

const [gap, axis] = [new Vector3(), new Vector3()];

/** The owners of those boxes at or below `others` that overlap any box at or below `one`. Touching is not enough. */
export function overlapping(one: Node, others: Node): Node[] {
  const [own, theirs] = [one, others].map((root) => collidersIn(root, BoxCollider).map(place));
  const met = theirs.filter((box) => own.some((mine) => mine.node !== box.node && overlap(mine, box)));
  return met.map(({ node }) => node);
}

function place({ node, size, center }: BoxCollider): Placed {
  const { world } = Pose.of(node);
  const arms = [size.x, size.y, size.z].map((length, column) =>
    new Vector3().setFromMatrixColumn(world, column).multiplyScalar(length / 2),
  );
  const radius = arms[0].length() + arms[1].length() + arms[2].length();
  return { node, center: new Vector3().copy(center).applyMatrix4(world), arms, radius };
}

/** Two boxes are apart exactly when a direction across two of their six arms shows a gap between them. */
function overlap(a: Placed, b: Placed): boolean {
  if (gap.subVectors(a.center, b.center).length() > a.radius + b.radius) return false;
  const arms = [...a.arms, ...b.arms];
  for (let first = 0; first < arms.length; first++)
    for (let second = first + 1; second < arms.length; second++) {
      axis.crossVectors(arms[first], arms[second]);
      const areParallel = axis.lengthSq() <= 1e-16 * arms[first].lengthSq() * arms[second].lengthSq();
      if (areParallel) continue;
      axis.normalize();
      const reach = arms.reduce((sum, arm) => sum + Math.abs(arm.dot(axis)), 0);
      if (Math.abs(gap.dot(axis)) >= reach - 1e-9) return false;
    }
  return true;
}
