import { type Point, Vec2 } from "../math";
import { Node } from "./node";

/**
 * How much a box moves or grows when its parent grows, as a share of that: `{ y: 1 }` keeps the distance from the
 * bottom, `{ w: 1, h: 1 }` stretches the box.
 */
export interface Follow {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
}

const boxes = new WeakMap<Node, unknown>();

/**
 * An alternative interface to a node. Positions are relative to the parent's top left corner with y down, angles are
 * clockwise degrees, and alpha is between 0 and 1.
 */
export class Box<Kin extends Box<Kin>> {
  readonly node = new Node();
  follow: Follow | null = null;

  #x = 0;
  #y = 0;
  #shiftX = 0;
  #shiftY = 0;
  #pivotIsAnchor = false;

  constructor() {
    boxes.set(this.node, this);
    this.node.setAnchor(0, 1);
    this.node.on("size-changed", this.#onResized, this);
  }

  /** Returns the box of a node, or null if it has none. */
  static of<Kin extends Box<Kin>>(node: Node | null): Kin | null {
    return (node && (boxes.get(node) as Kin)) ?? null;
  }

  get name(): string {
    return this.node.name;
  }

  set name(name: string) {
    this.node.name = name;
  }

  get isValid(): boolean {
    return this.node.isValid;
  }

  get x(): number {
    return this.#x;
  }

  set x(x: number) {
    this.setPosition(x, this.#y);
  }

  get y(): number {
    return this.#y;
  }

  set y(y: number) {
    this.setPosition(this.#x, y);
  }

  setPosition(x: number, y: number): void {
    this.#x = x;
    this.#y = y;
    this.#placeNode();
  }

  /** An offset that is added to `x`. Use it for animations of boxes whose position is set elsewhere. */
  get shiftX(): number {
    return this.#shiftX;
  }

  set shiftX(shift: number) {
    this.#shiftX = shift;
    this.#placeNode();
  }

  get shiftY(): number {
    return this.#shiftY;
  }

  set shiftY(shift: number) {
    this.#shiftY = shift;
    this.#placeNode();
  }

  get width(): number {
    return this.node.width;
  }

  set width(width: number) {
    this.setSize(width, this.height);
  }

  get height(): number {
    return this.node.height;
  }

  set height(height: number) {
    this.setSize(this.width, height);
  }

  setSize(width: number, height: number): void {
    this.node.setSize(width, height);
  }

  get pivotX(): number {
    return this.node.anchorX;
  }

  get pivotY(): number {
    return 1 - this.node.anchorY;
  }

  /** Whether `x` and `y` are the position of the pivot. By default, they are that of the top left corner. */
  get pivotIsAnchor(): boolean {
    return this.#pivotIsAnchor;
  }

  /** Sets the centre of rotation and scaling, relative to the size. */
  setPivot(x: number, y: number, isAnchor = false): void {
    this.#pivotIsAnchor = isAnchor;
    this.node.setAnchor(x, 1 - y);
    this.#placeNode();
  }

  get scaleX(): number {
    return this.node.scaleX;
  }

  set scaleX(scale: number) {
    this.node.scaleX = scale;
  }

  get scaleY(): number {
    return this.node.scaleY;
  }

  set scaleY(scale: number) {
    this.node.scaleY = scale;
  }

  setScale(x: number, y = x): void {
    this.node.setScale(x, y);
  }

  get rotation(): number {
    return 0 - this.node.angle;
  }

  set rotation(degrees: number) {
    this.node.angle = 0 - degrees;
  }

  get alpha(): number {
    return this.node.opacity / 255;
  }

  set alpha(alpha: number) {
    this.node.opacity = alpha * 255;
  }

  get zOrder(): number {
    return this.node.zIndex;
  }

  set zOrder(zOrder: number) {
    this.node.zIndex = zOrder;
  }

  get parent(): Kin | null {
    return Box.of<Kin>(this.node.parent);
  }

  /** In drawing order. Children of the node that aren't boxes are left out. */
  get children(): Kin[] {
    return this.node.children.flatMap((node) => Box.of<Kin>(node) ?? []);
  }

  /** Adds the child in front of all others, or at `index`. If it is already a child, it only changes its index. */
  addChild<Child extends Kin>(child: Child, index = Infinity): Child {
    const siblings = this.node.children.filter((node) => node !== child.node);
    const next = siblings.filter((node) => boxes.has(node))[index];
    child.#placeNode(this.node);
    this.node.addChild(child.node, next ? siblings.indexOf(next) : Infinity);
    return child;
  }

  removeFromParent(): void {
    this.node.removeFromParent();
  }

  getChildByName(name: string): Kin | null {
    return Box.of<Kin>(this.node.getChildByName(name));
  }

  getChildByPath(path: string): Kin | null {
    return Box.of<Kin>(this.node.getChildByPath(path));
  }

  /** Converts a point that is relative to the top left corner. */
  toWorld({ x, y }: Point): Vec2 {
    const corner = cornerOf(this.node);
    return Vec2.from(this.node.toWorld({ x: corner.x + x, y: corner.y - y }));
  }

  fromWorld(point: Point): Vec2 {
    const [corner, local] = [cornerOf(this.node), this.node.toLocal(point)];
    return new Vec2(local.x - corner.x, corner.y - local.y);
  }

  /** Converts a point to the coordinates of another box. */
  toBox(point: Point, other: Kin): Vec2 {
    return other.fromWorld(this.toWorld(point));
  }

  destroy(): void {
    this.node.destroy();
  }

  #placeNode(parent = this.node.parent): void {
    const corner = parent && boxes.has(parent) ? cornerOf(parent) : ORIGIN;
    const own = this.#pivotIsAnchor ? ORIGIN : cornerOf(this.node);
    this.node.setPosition(corner.x + this.#x + this.#shiftX - own.x, corner.y - this.#y - this.#shiftY - own.y);
  }

  #onResized(widthBefore: number, heightBefore: number): void {
    this.#placeNode();
    for (const child of this.children) child.#keepUp(this.width - widthBefore, this.height - heightBefore);
  }

  #keepUp(wider: number, higher: number): void {
    const { x = 0, y = 0, w = 0, h = 0 } = this.follow ?? {};
    this.setPosition(this.#x + wider * x, this.#y + higher * y);
    if (w || h) this.setSize(this.width + wider * w, this.height + higher * h);
  }
}

const ORIGIN: Point = { x: 0, y: 0 };

/** The top left corner in the node's local coordinates. */
function cornerOf(node: Node): Point {
  return { x: -node.anchorX * node.width, y: (1 - node.anchorY) * node.height };
}
