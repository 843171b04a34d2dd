import { Canvas } from "#engine/draw";
import { type Point, type Quat, Vec3 } from "#engine/math";
import { Component, type ComponentKind, layerIndices, type Node } from "#engine/node";

const turnOf = ({ z, w }: Quat) => 2 * Math.atan2(z, w);

export function findNodeByName(root: Node, name: string): Node | undefined {
  return [...root.walk()].find((node) => node.name === name);
}

export function getNodePath(node: Node): string {
  return node.path;
}

/** Starts at the node's parent. */
export function getComponentInParents<Kind extends Component>(
  { parent }: Node,
  kind: ComponentKind<Kind>,
): Kind | null {
  return parent && (parent.getComponent(kind) ?? getComponentInParents(parent, kind));
}

/** The vector from `origin` to `node`, in world space. */
export function getRelativePosNode(node?: Node | null, origin?: Node | null): Vec3 {
  return node?.isValid && origin?.isValid ? node.worldPosition.minus(origin.worldPosition) : new Vec3();
}

/** Position relative to the node's canvas. */
export function getWorld2DPos(node: Node): Vec3 {
  return getRelativePosNode(node, getComponentInParents(node, Canvas)?.node);
}

/** Converts a point in world space to the space of the node's parent. */
export function convertToLocal(node: Node, { x, y }: Point): Vec3 {
  return node.parent?.toLocal({ x, y }) ?? new Vec3(x, y);
}

export function reparentNode(node: Node, parent: Node): void {
  node.reparent(parent);
}

/** Rotation about the z axis, in radians. */
export function nodeAngle(node: Node): number {
  return turnOf(node.rotation);
}

export function nodeAngleWorld(node: Node): number {
  return turnOf(node.worldRotation);
}

/** Also sets the layer of all descendants. */
export function setLayer(target: Node | Component, layer: number): void {
  (target instanceof Component ? target.node : target).setLayerDeep(layer);
}

export function setLayerByName(target: Node | Component, name: string): void {
  const index = layerIndices.get(name);
  if (index === undefined) console.error(`There is no layer "${name}"`);
  else setLayer(target, 1 << index);
}
