// Not on the first screen: @late
import { Graphics } from "#engine/draw";
import { type Point, type Point3, Vec3 } from "#engine/math";
import { Component, Node, registerComponent } from "#engine/node";
import { clock } from "#engine/time";
import { isEditor } from "../../util/environment";
import { BezierHandle } from "./bezier-handle";
import { bezierPoint, EMPTY_PATH, lengthOf, pointOn, type StoredPath, type StoredPathNode } from "./stored-path";

const GREY = "#808080";
const YELLOW = "#ffff00";
const BLUE = "#0000ff";
const RED = "#ff0000";
const LAST_SIBLING = 999;

interface Controlled {
  node: Node;
  prev: Node | null;
  next: Node | null;
}

/**
 * A path of cubic Bezier segments between its child nodes. The children only exist for editing: they are destroyed
 * whenever the component is enabled, and all methods read the stored path instead.
 */
export class BezierCurve extends Component {
  static override stored = [
    "enableEdit",
    "segments",
    "pointRadius",
    "autoSetupHandles",
    "showDistanceAnalysis",
    "debug",
    "_serializedData",
  ];

  enableEdit = false;
  /** Number of samples per segment, for drawing and for calculating the length. */
  segments = 50;
  pointRadius = 8;
  autoSetupHandles = false;
  showDistanceAnalysis = false;
  debug = false;
  _serializedData: StoredPath = EMPTY_PATH;

  #graphics: Graphics | null = null;
  #pathNodes: Node[] = [];

  override onEnable(): void {
    this.#log("BezierCurve onEnable() - EDITOR:", isEditor());
    this.#dropChildren();
  }

  override start(): void {
    this.#log("BezierCurve start() - EDITOR:", isEditor());
    this.#dropChildren();
  }

  getPointAt(fraction: number): Vec3 {
    return this._serializedData.nodes.length < 2 ? new Vec3() : this.getPointAtFromSerializedData(fraction);
  }

  getLength(): number {
    return this.getLengthFromSerializedData();
  }

  getPointAtFromSerializedData(fraction: number): Vec3 {
    return pointOn(this._serializedData.nodes, fraction);
  }

  getLengthFromSerializedData(): number {
    return lengthOf(this._serializedData.nodes, this.segments);
  }

  calculateBezierPoint(t: number, p0: Point, p1: Point, p2: Point, p3: Point): Vec3 {
    return bezierPoint(t, p0, p1, p2, p3);
  }

  getPathNodesCount(): number {
    return this.#pathNodes.length;
  }

  /** The node is added to the path by the next call of `updatePathNodes`. */
  addPathNode(position: Point3, name?: string): Node {
    const node = new Node(name || `PathNode_${this.node.children.length}`);
    node.position = position;
    this.node.addChild(node).addComponent(BezierHandle);
    return node;
  }

  clearPathNodes(): void {
    this.#dropChildren();
    this._serializedData = EMPTY_PATH;
  }

  updatePathNodes(): void {
    this.#pathNodes = [...this.node.children];
    this.removeDuplicatePositions();
  }

  /** Removes nodes that have the same name, x and y as an earlier one. */
  removeDuplicatePositions(): void {
    const seen = new Set<string>();
    const kept = this.#pathNodes.filter(({ name, x, y }) => {
      const key = `${name}_${x.toFixed(2)},${y.toFixed(2)}`;
      return !seen.has(key) && seen.add(key);
    });
    const dropped = this.#pathNodes.filter((node) => !kept.includes(node));
    for (const node of dropped) node.removeFromParent();
    this.#pathNodes = kept;
    if (dropped.length > 0) this.#log(`移除了 ${dropped.length} 个名字和位置都重复的节点`);
  }

  serializeCurrentNodes(): void {
    const nodes = this.#pathNodes.map(storedNode);
    const timestamp = clock.wallTime;
    const { _serializedData: old } = this;
    if (timestamp <= old.timestamp || JSON.stringify(nodes) === JSON.stringify(old.nodes)) return;
    this._serializedData = { timestamp, nodes };
    this.#log(`序列化了 ${nodes.length} 个节点 (时间戳: ${timestamp})`);
  }

  rebuildFromSerializedData(): void {
    const { nodes, timestamp } = this._serializedData;
    if (nodes.length === 0) {
      this.#log("无序列化数据");
      return;
    }
    this.#dropChildren();
    for (const { name, position, handleMode, prevControl, nextControl } of nodes) {
      const node = Object.assign(new Node(name), { position });
      const handle = this.node.addChild(node).addComponent(BezierHandle, { mode: handleMode });
      handle.createControlPoints(prevControl, nextControl);
    }
    this.#log(`从序列化数据重建了 ${nodes.length} 个节点 (时间戳: ${timestamp})`);
    this.updatePathNodes();
  }

  /** Must be called before the other drawing methods. */
  setupGraphics(): void {
    this.#graphics = this.node.addComponent(Graphics);
    this.node.siblingIndex = LAST_SIBLING;
    this.#log("setupGraphics() - graphics component:", true);
  }

  /** Call `moveTo` with the start before, and `stroke` afterwards. */
  drawBezierSegment(start: Node, end: Node, startHandle: BezierHandle, endHandle: BezierHandle): void {
    const [p0, p3] = [start.position, end.position];
    const p1 = p0.plus(startHandle.getControlPoints().next?.position ?? new Vec3());
    const p2 = p3.plus(endHandle.getControlPoints().prev?.position ?? new Vec3());
    if (this.showDistanceAnalysis) this.analyzeControlPointInfluence(p0, p1, p2, p3);
    for (let sample = 1; sample <= this.segments; sample++) {
      const { x, y } = bezierPoint(sample / this.segments, p0, p1, p2, p3);
      this.#graphics?.lineTo(x, y);
    }
  }

  drawControlElements(): void {
    const graphics = this.#graphics;
    if (!graphics) return;
    const controls = this.#controlled().flatMap(({ node, prev, next }) =>
      [prev, next].flatMap((control) => (control ? { from: node, to: node.position.plus(control.position) } : [])),
    );
    for (const { from, to } of controls) graphics.moveTo(from.x, from.y).lineTo(to.x, to.y);
    if (controls.length > 0) graphics.stroke(GREY, 1);
    for (const { to } of controls) graphics.circle(to.x, to.y, 0.7 * this.pointRadius).fill(YELLOW);
    if (this.showDistanceAnalysis) this.drawDistanceAnalysis();
  }

  drawPathNodes(): void {
    for (const { node } of this.#controlled()) this.#graphics?.circle(node.x, node.y, this.pointRadius).fill(BLUE);
  }

  drawDistanceAnalysis(): void {
    for (const { node, next } of this.#controlled()) {
      const index = this.#pathNodes.indexOf(node);
      if (!next || index === this.#pathNodes.length - 1) continue;
      const { x, y } = node.position.plus(next.position);
      this.#graphics?.moveTo(node.x, node.y).lineTo(x, y).stroke(RED, 2);
      this.#log(`节点${index} 控制点距离: ${next.position.length.toFixed(1)}`);
    }
  }

  analyzeControlPointInfluence(p0: Vec3, p1: Vec3, p2: Vec3, p3: Vec3): void {
    const chord = p0.distanceTo(p3);
    const offset = bezierPoint(0.5, p0, p1, p2, p3).distanceTo(p0.lerp(p3, 0.5));
    const share = (distance: number) => `${((100 * distance) / chord).toFixed(1)}%`;
    const reach = (distance: number) => `${distance.toFixed(2)} (比例: ${share(distance)})`;
    this.#log("=== 控制点距离分析 ===");
    this.#log(`段长度: ${chord.toFixed(2)}`);
    this.#log(`起始控制点距离: ${reach(p0.distanceTo(p1))}`);
    this.#log(`结束控制点距离: ${reach(p3.distanceTo(p2))}`);
    this.#log(`最大偏移量: ${offset.toFixed(2)}`);
    this.#log(`偏移/段长比: ${share(offset)}`);
  }

  #controlled(): Controlled[] {
    return this.#pathNodes.flatMap((node) => {
      const handle = node.getComponent(BezierHandle);
      return handle ? { node, ...handle.getControlPoints() } : [];
    });
  }

  #dropChildren(): void {
    this.node.destroyAllChildren();
    this.#pathNodes = [];
  }

  #log(...words: unknown[]): void {
    if (this.debug) console.log(...words);
  }
}

function storedNode(node: Node): StoredPathNode {
  const handle = node.getComponent(BezierHandle);
  const { prev, next } = handle?.getControlPoints() ?? {};
  return {
    name: node.name,
    position: node.position,
    handleMode: handle?.mode ?? "Balanced",
    ...(prev && { prevControl: prev.position }),
    ...(next && { nextControl: next.position }),
  };
}

registerComponent("BezierCurve", BezierCurve);
