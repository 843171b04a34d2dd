import { Vector3 } from "three";
import type { Node } from "../../node";
import { Pose } from "../pose";
import { BoxCollider } from "./colliders";
import { collidersIn } from "./raycast";

/**
 * A box in world coordinates, which can be rotated and sheared. The arms lead from its middle to three of its faces.
 */
interface Placed {
  node: Node;
  center: Vector3;
  arms: Vector3[];
  radius: number;
}

const [gap, axis] = [new Vector3(), new Vector3()];

/**
 * Returns those nodes in the tree `others` whose box colliders overlap with one in the tree `one`. Boxes that only
 * touch don't overlap.
 */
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

/**
 * The separating axis test: two boxes don't overlap if there is a gap between them in a direction that is perpendicular
 * to two of their six arms.
 */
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
