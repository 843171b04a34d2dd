import { Label, Mask, screen } from "#engine/draw";
import type { Skeleton } from "#engine/figures";
import { hitTest, TouchArea } from "#engine/input";
import { type Point, Rect } from "#engine/math";
import { Box, type Component, Node, scenes } from "#engine/node";

/** In page pixels, from the top left corner. */
interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Found extends Area {
  /** Whether it is shown, not fully transparent, and inside the page and all clipping parents. It may be covered. */
  visible: boolean;
  /** Whether a touch on its middle hits it or its parent, and nothing that covers it. */
  reachable: boolean;
  /** Its own text, or the first visible text inside it. */
  text: string | null;
  enabled: boolean;
  /** The current animation of a skeleton. */
  animation?: string;
  skin?: string;
}

type Control = Component & { interactable: boolean };

export interface ShownText extends Area {
  text: string;
}

/**
 * Finds an element by names of its ancestors, some of which may be omitted: "Home/m_buy_btn". "list/item[2]" is the
 * third one that is shown.
 */
export function find(path: string): Found | null {
  const node = nodeAt(path);
  if (!node) return null;
  const label = node.getComponent(Label) ?? shownLabels(node)[0];
  const { animation, skin } = node.getComponent<Skeleton>("Skeleton") ?? {};
  return {
    ...areaOf(node),
    visible: isVisible(node),
    reachable: isVisible(node) && isReachable(node),
    text: label?.plainText ?? null,
    enabled: isEnabled(node),
    ...(animation !== undefined && { animation, skin }),
  };
}

export function texts(): ShownText[] {
  return shownLabels(scenes.current).map(({ plainText: text, node }) => ({ text, ...areaOf(node) }));
}

/** A line for each named node that is shown. */
export function tree(path?: string): string {
  const lines = (node: Node, indent: string): string[] => {
    if (!isShown(node)) return [];
    const words = node.getComponent(Label)?.plainText;
    const place = Object.values(areaOf(node)).map(Math.round).join(" ");
    const name = node.name || className(node);
    const own = name || words ? [`${indent}${name} [${place}]${words ? ` "${words}"` : ""}`] : [];
    return [...own, ...node.children.flatMap((child) => lines(child, own.length ? `${indent}  ` : indent))];
  };
  const root = path ? nodeAt(path) : scenes.current;
  return root ? lines(root, "").join("\n") : "";
}

/** If several nodes match, prefers one that can be touched, then one that is visible. */
export function nodeAt(path: string): Node | null {
  let nodes: Node[] = [scenes.current];
  for (const [depth, step] of path.split("/").entries()) {
    const [, name, index] = /^(.*?)(?:\[(\d+)\])?$/.exec(step)!;
    const below = new Set(nodes.flatMap((node) => [...node.walk()].slice(depth === 0 ? 0 : 1)));
    nodes = [...below].filter((node) => isCalled(node, name));
    if (index) nodes = nodes.filter(isShown).slice(Number(index), Number(index) + 1);
  }
  const visible = nodes.filter(isVisible);
  return visible.find((node) => node.contains(hitTest(centreOf(node.worldRect)))) ?? visible[0] ?? nodes[0] ?? null;
}

function isCalled(node: Node, name: string): boolean {
  if ([node.name, `m_${node.name}`, className(node)].includes(name) || node.name === `$${name}`) return true;
  return node.components.some((component) => component.constructor.name === name);
}

function className(node: Node): string {
  return Box.of(node)?.constructor.name ?? "";
}

function isEnabled(node: Node): boolean {
  const control = node.components.find((component): component is Control => "interactable" in component);
  return control?.interactable ?? (Box.of(node) as { enabled?: boolean } | null)?.enabled ?? true;
}

function isReachable(node: Node): boolean {
  const hit = hitTest(centreOf(node.worldRect));
  return !!hit && (node.contains(hit) || hit.contains(node));
}

export function isShown(node: Node): boolean {
  return node.isLive && node.visible && node.opacity > 0 && (!node.parent || isShown(node.parent));
}

export function isVisible(node: Node): boolean {
  if (!isShown(node)) return false;
  const area = areaOf(node);
  for (let above = node.parent; above; above = above.parent) {
    const window = clipOf(above);
    if (window && !meet(area, areaOf(window))) return false;
  }
  return meet(area, screen.canvas.getBoundingClientRect());
}

/** The nearest ancestor that clips the node's children. */
function clipOf(node: Node): Node | null {
  const mask = node.getComponent(Mask);
  if (mask?.enabled) return mask.shape instanceof Node ? mask.shape : node;
  return node.getComponent(TouchArea)?.clips ? node : null;
}

function shownLabels(root: Node): Label[] {
  return root.getComponentsInChildren(Label).filter(({ text, enabled, node }) => text && enabled && isVisible(node));
}

function areaOf(node: Node): Area {
  const { x, y, width, height } = Rect.around(node.worldRect.corners.map((corner) => screen.toPage(corner)));
  return { x, y, width, height };
}

function centreOf({ x, y, width, height }: Area): Point {
  return { x: x + width / 2, y: y + height / 2 };
}

function meet(a: Area, b: Area): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}
