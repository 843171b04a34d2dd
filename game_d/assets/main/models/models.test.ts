import { expect, test } from "vitest";
import { Mesh, MeshCollider, put, raycast } from "#engine/space";
import { mountedHead } from "../../../levels/grind-heads";
import { swingTarget, toolHead } from ".";

test.each([1, 2, 3, -3, 5, -5, 7, 8])("head %i reaches as deep as it cuts", (number) => {
  const head = toolHead(Math.abs(number)).addComponent(MeshCollider).node;
  const { reach, depth } = mountedHead(number);
  for (const x of [-0.7 * reach, 0.1 * reach, 0.6 * reach]) {
    const depths = Array.from({ length: 15 }, (_, turn) => {
      put(head, { turn: [turn * 3, number < 0 ? 180 : 0, 0] });
      return -raycast(head, { origin: { x, y: -1 }, direction: { x: 0, y: 1 } })!.point.y;
    });
    expect(Math.max(...depths)).toBeCloseTo(depth(-x), 2);
  }
});

test("each cut of a target has the direction of its swipe, and the first half is the upper or left one", () => {
  const target = put(swingTarget(11), { turn: [0, -180, 0] });
  const ways = target.children.map(({ children }) => {
    const [first, second] = children.map((half) => half.toWorld(half.getComponent(Mesh)!.shape!.bounds.center));
    // Seen from the player's side, +x is on the left.
    return [second.x - first.x, first.y - second.y].map((way) => (Math.abs(way) < 0.05 ? 0 : Math.sign(way)));
  });
  expect(ways).toEqual([
    [0, 1],
    [-1, 0],
    [1, 1],
    [-1, 1],
  ]);
});
