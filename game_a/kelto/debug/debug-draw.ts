/*
 * Draws hulls on children of the nodes they belong to, one child per layer name, so the
 * coordinates are those of the node. One shared step checks the switch and paints; the caller then
 * records the node in a set, and clearing walks these sets. Switch and sets belong to the module,
 * so the component only forwards to them and wipes the overlay when it is destroyed.
 */
import { Graphics } from "#engine/draw";
import { Color } from "#engine/math";
import { Component, Node } from "#engine/node";
import { inflateConvexHull } from "../geometry/inflate-hull";
import type { Hull } from "../geometry/polygons";

interface Style {
  layer: string;
  color: Color;
  fillAlpha: number;
  width: number;
}

const STONE: Style = { layer: "kelto_debug_stone", color: new Color(64, 196, 255, 230), fillAlpha: 72, width: 2 };
const VALID: Style = { layer: "kelto_debug_hull", color: new Color(96, 255, 96, 220), fillAlpha: 64, width: 2 };
/**
 * Shares the layer of VALID, so wiping VALID also removes an outline in this color.
 */
const INVALID: Style = { ...VALID, color: new Color(255, 96, 96, 220) };
const GAP: Style = { layer: "kelto_debug_gap", color: new Color(255, 220, 64, 180), fillAlpha: 40, width: 1.5 };
const CRACK: Style = { layer: "kelto_debug_deep_crack", color: new Color(170, 64, 220, 230), fillAlpha: 72, width: 2 };

/**
 * The nodes that carry an outline, by kind. clearAll finds what to wipe through these records.
 */
const stones = new Set<Node>();
const previews = new Set<Node>();
const cracks = new Set<Node>();
let enabled = true;

/** Debug overlay: draws the outlines that placement is judged by over their nodes, each in its node's space. */
export class KeltoDebugDraw {
  static get enabled(): boolean {
    return enabled;
  }

  static set enabled(on: boolean) {
    enabled = on;
    // The flag stops drawing but not wiping, so clearAll still works once it is off. Switching on
    // paints nothing by itself; outlines return with the next draw call.
    if (!on) KeltoDebugDraw.clearAll();
  }

  static drawStoneHull(node: Node, hull: Hull): void {
    if (draw(node, [hull], STONE)) stones.add(node);
  }

  /** Replaces what the previous call drew. */
  static drawJadePreviews(items: { node: Node; hulls: Hull[]; valid: boolean; gapMargin: number }[]): void {
    // clearJade deletes from the set that is being walked. A Set allows this and still reaches the
    // entries that remain.
    for (const node of previews) KeltoDebugDraw.clearJade(node);
    for (const { node, hulls, valid, gapMargin } of items) {
      if (draw(node, hulls, valid ? VALID : INVALID)) previews.add(node);
      // A margin of 0.0001 or less leaves this list empty, and draw then returns without making a
      // gap layer.
      const gaps = gapMargin > 0.0001 ? hulls.map((hull) => inflateConvexHull(hull, gapMargin)) : [];
      draw(node, gaps, GAP);
    }
  }

  /** Replaces what the previous call drew. */
  static drawDeepCrackHulls(items: { node: Node; hulls: Hull[] }[]): void {
    for (const node of cracks) wipe(node, CRACK);
    cracks.clear();
    for (const { node, hulls } of items) if (draw(node, hulls, CRACK)) cracks.add(node);
  }

  static clearStone(node: Node): void {
    wipe(node, STONE);
    stones.delete(node);
  }

  static clearJade(node: Node): void {
    wipe(node, VALID);
    wipe(node, GAP);
    previews.delete(node);
  }

  static clearAll(): void {
    for (const node of stones) KeltoDebugDraw.clearStone(node);
    KeltoDebugDraw.drawJadePreviews([]);
    KeltoDebugDraw.drawDeepCrackHulls([]);
  }
}

/** Switches the debug overlay on or off for a scene. */
export class KeltoDebugDrawCtrl extends Component {
  get showDebug(): boolean {
    return KeltoDebugDraw.enabled;
  }

  set showDebug(on: boolean) {
    KeltoDebugDraw.enabled = on;
  }

  override onDestroy(): void {
    KeltoDebugDraw.clearAll();
  }
}

/** Returns whether there was anything to draw. */
function draw(node: Node, hulls: Hull[], { layer, color, fillAlpha, width }: Style): boolean {
  const polygons = hulls.filter((hull) => hull.length >= 3);
  // Leaves before the child is looked up or made, so a hull of two points, or a disabled overlay,
  // adds no empty child to the node.
  if (!enabled || !node.isValid || polygons.length === 0) return false;
  const overlay = node.addChild(node.getChildByName(layer) ?? Object.assign(new Node(layer), { layer: node.layer }));
  const pen = overlay.addComponent(Graphics).clear();
  for (const [first, ...rest] of polygons) {
    pen.moveTo(first.x, first.y);
    for (const { x, y } of rest) pen.lineTo(x, y);
    pen.close().fill(color.withAlpha(fillAlpha)).stroke(color, width);
  }
  return true;
}

/**
 * Empties the drawing but keeps the child, which the next draw finds by its layer name. A node
 * without that child is skipped.
 */
function wipe(node: Node, { layer }: Style): void {
  node.getChildByName(layer)?.getComponent(Graphics)?.clear();
}
