import { clamp, type Rect } from "../math";
import { type Component, type ComponentClass, type ComponentKind, isOfKind } from "./component";
import { disposeLater, wake } from "./lifecycle";
import type { Scene } from "./scene";
import { Spatial } from "./spatial";
import { Change } from "./watcher";

export const DEFAULT_LAYER = 1;

let made = 0;
let disposed = 0;

/** The roots of frozen trees. */
const frozen = new Set<Node>();

/**
 * A node of the scene tree. Its look and behaviour are defined by its components. Emits "destroyed" at the end of the
 * tick in which it was destroyed.
 */
export class Node extends Spatial {
  readonly serial = ++made;
  readonly id = `node-${this.serial}`;

  #parent: Node | null = null;
  // Only appending modifies this array. All other changes create a new one, so that children can be removed in a loop.
  #children: Node[] = [];
  #components: readonly Component[] = [];
  #active = true;
  #live = false;
  #valid = true;
  #visible = true;
  #opacity = 255;
  #zIndex = 0;
  #layer = DEFAULT_LAYER;

  constructor(public name = "") {
    super();
  }

  /** The number of existing nodes. */
  static get count(): number {
    return made - disposed;
  }

  /** False after `destroy`. */
  get isValid(): boolean {
    return this.#valid;
  }

  get active(): boolean {
    return this.#active;
  }

  set active(active: boolean) {
    if (active === this.#active) return;
    this.#active = active;
    this.watcher?.changed(Change.Shown);
    this.refreshLife();
  }

  /** Whether the node is in the running scene, and it and all its ancestors are active. */
  get isLive(): boolean {
    return this.#live;
  }

  /** Invisible nodes aren't drawn and can't be touched, but their components are still updated. */
  get visible(): boolean {
    return this.#visible;
  }

  set visible(visible: boolean) {
    if (visible === this.#visible) return;
    this.#visible = visible;
    this.watcher?.changed(Change.Shown);
  }

  /**
   * Whether no time passes for the node, because it or an ancestor is frozen. Updates, schedules and tweens go on, but
   * with a `dt` of 0.
   */
  get isFrozen(): boolean {
    return frozen.size > 0 && (frozen.has(this) || (this.#parent?.isFrozen ?? false));
  }

  freeze(): void {
    if (this.#valid) frozen.add(this);
  }

  thaw(): void {
    frozen.delete(this);
  }

  /** Between 0 and 255. It also affects descendants. */
  get opacity(): number {
    return this.#opacity;
  }

  set opacity(opacity: number) {
    this.#opacity = clamp(opacity, 0, 255);
    this.watcher?.changed(Change.Opacity);
  }

  /** A bit mask that determines which cameras draw the node. */
  get layer(): number {
    return this.#layer;
  }

  set layer(layer: number) {
    if (layer === this.#layer) return;
    this.#layer = layer;
    this.watcher?.changed(Change.Layer);
  }

  setLayerDeep(layer: number): void {
    for (const node of this.walk()) node.layer = layer;
  }

  get scene(): Scene | null {
    return this.#parent?.scene ?? null;
  }

  /** The names from the root to this node, without that of the root, for example "a/b". */
  get path(): string {
    const parent = this.#parent;
    if (!parent) return "";
    return parent.#parent ? `${parent.path}/${this.name}` : this.name;
  }

  get parent(): Node | null {
    return this.#parent;
  }

  set parent(parent: Node | null) {
    if (parent === this.#parent) return;
    if (parent) parent.addChild(this);
    else this.removeFromParent();
  }

  /** In drawing order. */
  get children(): readonly Node[] {
    return this.#children;
  }

  /**
   * Adds the child in front of its siblings with the same `zIndex`, or at `index`. If it is already a child, it only
   * changes its index.
   */
  addChild<Child extends Node>(child: Child, index = Infinity): Child {
    if (!this.#valid || !child.#valid) return child;
    if (child.contains(this)) throw new Error(`"${child.name}" can't be put under itself`);
    child.#leaveSiblings();
    child.#parent = this;
    this.#place(child, index);
    child.refreshLife();
    return child;
  }

  /** Changes the parent without changing the position, rotation and scale on the screen. */
  reparent(parent: Node): void {
    const { worldMatrix } = this;
    this.parent = parent;
    this.worldMatrix = worldMatrix;
  }

  removeFromParent(): void {
    if (!this.#valid) return;
    this.#leaveSiblings();
    this.#parent = null;
    this.refreshLife();
  }

  get siblingIndex(): number {
    return this.#parent?.children.indexOf(this) ?? 0;
  }

  set siblingIndex(index: number) {
    this.#parent?.addChild(this, index < 0 ? Infinity : index);
  }

  /** Siblings are drawn in this order. If it is equal, their order stays the same. */
  get zIndex(): number {
    return this.#zIndex;
  }

  set zIndex(zIndex: number) {
    if (zIndex === this.#zIndex) return;
    this.#zIndex = zIndex;
    this.#parent?.addChild(this, this.siblingIndex);
  }

  /** Children with a lower `zIndex` still come first. Equal ones keep their order. */
  sortChildren(compare: (a: Node, b: Node) => number): void {
    const sorted = this.#children.toSorted((a, b) => a.#zIndex - b.#zIndex || compare(a, b));
    if (sorted.every((child, index) => child === this.#children[index])) return;
    this.#children = sorted;
    this.watcher?.changed(Change.Children);
  }

  /** Whether `other` is this node or a descendant. */
  contains(other: Node | null): boolean {
    return other !== null && (other === this || this.contains(other.#parent));
  }

  getChildByName(name: string): Node | null {
    return this.children.find((child) => child.name === name) ?? null;
  }

  /** Finds a descendant by a path like "a/b". An empty path returns the node itself. */
  getChildByPath(path: string): Node | null {
    const names = path.split("/").filter(Boolean);
    return names.reduce<Node | null>((node, name) => node?.getChildByName(name) ?? null, this);
  }

  /** Returns the node and all descendants, parents first, including inactive ones. */
  *walk(): Generator<Node> {
    yield this;
    for (const child of this.#children) yield* child.walk();
  }

  get worldRectWithChildren(): Rect {
    const shown = this.#children.filter((child) => child.#active);
    return shown.reduce((rect, child) => rect.union(child.worldRectWithChildren), this.worldRect);
  }

  get components(): readonly Component[] {
    return this.#valid ? this.#components : [];
  }

  /**
   * `stored` is set before `onLoad` is called. A node has only one component of each class: the second call returns the
   * existing one.
   */
  addComponent<Kind extends Component>(
    Class: ComponentClass<Kind>,
    stored?: Partial<Kind>,
    beforeLoad?: (component: Kind) => unknown,
  ): Kind {
    const present = this.#components.find((component) => component.constructor === Class);
    if (present) return Object.assign(present as Kind, stored);
    for (const Companion of Class.requires) if (!this.getComponent(Companion)) this.addComponent(Companion);
    const component = Object.assign(new Class(this), stored);
    this.#components = [...this.#components, component];
    beforeLoad?.(component);
    if (this.#live) wake([component]);
    return component;
  }

  /** The component is disabled immediately. `onDestroy` is called at the end of the tick. */
  removeComponent(component: Component): void {
    if (!this.components.includes(component)) return;
    this.#components = this.#components.filter((other) => other !== component);
    component.lifecycle.end();
    disposeLater(() => component.lifecycle.dispose());
  }

  getComponent<Kind extends Component>(kind: ComponentKind<Kind>): Kind | null {
    for (const component of this.components) if (isOfKind(component, kind)) return component;
    return null;
  }

  getComponentInChildren<Kind extends Component>(kind: ComponentKind<Kind>): Kind | null {
    for (const node of this.walk()) {
      const found = node.getComponent(kind);
      if (found) return found;
    }
    return null;
  }

  getComponentsInChildren<Kind extends Component>(kind: ComponentKind<Kind>): Kind[] {
    return [...this.walk()].flatMap((node) => node.components.filter((component) => isOfKind(component, kind)));
  }

  /**
   * The node is disabled and removed from its parent immediately. `onDestroy` of its components is called at the end of
   * the tick.
   */
  destroy(): void {
    if (!this.#valid) return;
    const nodes = [...this.walk()];
    this.#leaveSiblings();
    for (const node of nodes) {
      node.#valid = node.#live = false;
      node.thaw();
    }
    for (const node of nodes) for (const component of node.#components) component.lifecycle.end();
    disposeLater(() => {
      for (const node of nodes.toReversed()) node.#dispose();
    });
  }

  destroyAllChildren(): void {
    for (const child of [...this.#children]) child.destroy();
  }

  protected get hasLiveGround(): boolean {
    return this.#parent?.isLive ?? false;
  }

  protected refreshLife(beforeHooks?: () => void): void {
    const live = this.#valid && this.#active && this.hasLiveGround;
    if (live === this.#live) return;
    const components: Component[] = [];
    this.#setLive(live, components);
    beforeHooks?.();
    if (live) wake(components);
    else for (const component of components) component.lifecycle.refresh();
  }

  #setLive(live: boolean, affected: Component[]): void {
    this.#live = live;
    affected.push(...this.#components);
    for (const child of this.#children) if (child.#active) child.#setLive(live, affected);
  }

  #place(child: Node, index: number): void {
    const last = this.#children.at(-1);
    const goesLast = index >= this.#children.length && (!last || last.#zIndex <= child.#zIndex);
    if (goesLast) this.#children.push(child);
    else this.#children = this.#children.toSpliced(index, 0, child).sort((a, b) => a.#zIndex - b.#zIndex);
    this.watcher?.changed(Change.Children);
  }

  #leaveSiblings(): void {
    const parent = this.#parent;
    if (!parent) return;
    parent.#children = parent.#children.filter((sibling) => sibling !== this);
    parent.watcher?.changed(Change.Children);
  }

  #dispose(): void {
    for (const component of this.#components) component.lifecycle.dispose();
    this.emit("destroyed", this);
    this.offAll();
    this.watcher?.dispose();
    this.watcher = this.#parent = null;
    this.#children = [];
    disposed++;
  }
}
