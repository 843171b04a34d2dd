import { type Point, type Rect, toDegrees, toRadians, Vec2, Vec3 } from "#engine/math";
import type { Component, ComponentKind, Node } from "#engine/node";

/** Finds a descendant by a path like "a/b". */
export function findNode(root: Node, path: string): Node | null {
  const node = root.getChildByPath(path);
  if (!node) console.error(`findNode fail: [${root.name}/${path}]`);
  return node;
}

export function findComp<Kind extends Component>(node: Node, type: ComponentKind<Kind>): Kind | null;
export function findComp<Kind extends Component>(node: Node, path: string, type: ComponentKind<Kind>): Kind | null;
export function findComp(node: Node, ...rest: [ComponentKind<Component>] | [string, ComponentKind<Component>]) {
  const [path, type] = rest.length === 2 ? rest : ["", rest[0]];
  const owner = findNode(node, path);
  const component = owner?.getComponent(type) ?? null;
  const typeName = typeof type === "string" ? type : type.name;
  if (owner && !component) console.error(`findComp fail: [${owner.name}${path && `/${path}`} -> ${typeName}]`);
  return component;
}

/** Finds a child by the number in its name: "role_3" has the id 3. If several match, the last one is returned. */
export function getChildById(parent: Node, id: number): Node | null {
  return parent.children.findLast((child) => getNodeId(child) === id) ?? null;
}

export function getNodeId(node: Node): number {
  return Number(idPart(node.name) || Number.NaN);
}

/** The part of a name between the first and the second "_". */
export function idPart(name: string): string | undefined {
  return name.split("_")[1];
}

/** The position of a node's anchor in the space of `target`. If either was destroyed, `target`'s own anchor. */
export function convertToNodeSpace(node: Node, target: Node): Vec3 {
  return node.isValid && target.isValid ? target.toLocal({ x: 0, y: 0 }, node) : new Vec3();
}

/** The node's unscaled and unrotated size, around its anchor in world space. */
export function getWorldBoundingBox(node: Node): Rect {
  return node.unscaledWorldRect;
}

export function getNodeDist(a: Node, b: Node): number {
  return getDist(a.worldPosition, b.worldPosition);
}

export function getDist(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

export function vec2FromAngle(degrees: number): Vec2 {
  return new Vec2(Math.cos(toRadians(degrees)), Math.sin(toRadians(degrees)));
}

/** Degrees, counter-clockwise from the right; null if both points are equal. */
export function getAngle(from: Point, to: Point): number | null {
  return getDist(from, to) === 0 ? null : toDegrees(Math.atan2(to.y - from.y, to.x - from.x));
}

export function logPos(label: string, point?: Point | null): void {
  console.log(point ? `${label} pos: (${point.x.toFixed(2)}, ${point.y.toFixed(2)})` : `${label} 坐标不存在`);
}
