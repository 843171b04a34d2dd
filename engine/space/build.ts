import { type Component, type ComponentClass, Node } from "../node";
import { lookAt } from "./pose";
import type { Placing, Shape } from "./shape/shape";
import type { Material } from "./surface/material";
import { Mesh } from "./things/mesh";
import { type Triple, vec } from "./triple";

export interface Setting extends Placing {
  /** Replaces `turn`: its -z axis points to this point, which is in the parent's coordinates. */
  lookAt?: Triple;
  active?: boolean;
}

export interface MeshSetting extends Setting {
  castsShadow?: boolean;
  takesShadow?: boolean;
  order?: number;
}

/** Sets the given properties. All others stay as they are. */
export function put<Kind extends Node>(node: Kind, { at, turn, scale, lookAt: target, active }: Setting): Kind {
  if (at) node.position = vec(at);
  if (turn) node.euler = vec(turn);
  if (scale !== undefined) node.scale = vec(scale);
  if (target) lookAt(node, vec(target));
  if (active !== undefined) node.active = active;
  return node;
}

export function group(name: string, children: readonly Node[] = [], setting: Setting = {}): Node {
  const node = put(new Node(name), setting);
  for (const child of children) node.addChild(child);
  return node;
}

/** Creates a node with one component: `holder("lamp", Light, { kind: "spot" }, { at: [0, 2, 0] })`. */
export function holder<Kind extends Component>(
  name: string,
  Class: ComponentClass<Kind>,
  stored: Partial<Kind> = {},
  setting: Setting = {},
): Node {
  return group(name, [], setting).addComponent(Class, stored).node;
}

export function mesh(name: string, shape: Shape, material: Material, setting: MeshSetting = {}): Node {
  const { castsShadow = true, takesShadow = true, order = 0 } = setting;
  return holder(name, Mesh, { shape, material, castsShadow, takesShadow, order }, setting);
}
