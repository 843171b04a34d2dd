import type { Container } from "pixi.js";
import { Change, type Node, type Watcher } from "../../node";
import { Cached } from "../cached";
import { Grey } from "../grey";
import { GuestLook } from "../guest-look";
import { Look } from "../look";
import { Mask } from "../mask";
import { Redo } from "./drawn";
import {
  contains,
  EVERYWHERE,
  type Extent,
  extentOf,
  intersection,
  inward,
  isSame,
  NOWHERE,
  outward,
  overlap,
  union,
} from "./extent";
import { Holder, type Stencil, setChildren } from "./holder";

const ALL = ~0;

/**
 * Keeps the PixiJS containers of a node up to date. It is created when the node is first drawn. A change marks the
 * mirror and its ancestors as stale, and `refresh` only visits stale mirrors. Nodes that are completely outside a
 * rectangular mask are removed from the PixiJS tree.
 */
export class Mirror implements Watcher {
  #holder?: Holder;
  #changes = ALL;
  #stale = true;
  #looks: readonly Look[] = [];
  #views: readonly Container[] = [];
  #children: readonly Mirror[] = [];
  /** The children that are not completely hidden by a mask. */
  #shown: readonly Mirror[] = [];
  #isCulled = false;
  #mask?: Mask;
  #cache?: Cached;
  /** The layers of all visible looks in the subtree, and those of them that the last camera draws. */
  #layers = 0;
  #seenLayers = 0;
  /** The number of looks in the subtree that the last camera draws, and the one behind all others. */
  #seenLooks = 0;
  #lowest: Look | null = null;
  #guestsAndCovers: Look[] = [];
  /** The area inside all rectangular masks in the node's coordinates, or null if they hide no part of the subtree. */
  #window: Extent | null = null;
  /**
   * The bounds of the subtree in the node's coordinates, and in those of its parent. They are only calculated inside
   * masks.
   */
  #reach?: Extent;
  #place?: Extent;

  private constructor(private readonly node: Node) {
    node.watcher = this;
  }

  static of(node: Node): Mirror {
    return (node.watcher as Mirror | null) ?? new Mirror(node);
  }

  /** Created on first use, so never for nodes that a mask has hidden from the start. */
  get holder(): Holder {
    if (!this.#holder) {
      this.#holder = new Holder(this.node);
      this.#fade(this.#holder);
    }
    return this.#holder;
  }

  get seenLooks(): number {
    return this.#seenLooks;
  }

  get lowest(): Look | null {
    return this.#lowest;
  }

  /** The guest looks that the last camera draws, and opaque looks that may cover them, in drawing order. */
  get guestsAndCovers(): readonly Look[] {
    return this.#guestsAndCovers;
  }

  changed(what: number): void {
    if (what === Change.Pose) {
      this.#holder?.move();
      if (this.#place) this.#markAbove();
      this.#place = undefined;
    } else if (what === Change.Opacity) {
      if (this.#holder) this.#fade(this.#holder);
    } else this.#mark(what);
  }

  /** Updates the whole tree for a camera that draws these layers. Returns false if it draws nothing. */
  refresh(seen: number): boolean {
    this.#lookThrough(null);
    return this.#update(seen);
  }

  dispose(): void {
    this.#holder?.destroy();
  }

  /** Completely transparent nodes aren't drawn, but kept up to date, with their pictures loaded. */
  #fade(holder: Holder): void {
    const { active, visible, opacity } = this.node;
    holder.alpha = opacity / 255;
    holder.visible = active && visible && opacity > 0;
  }

  #markAbove(): void {
    const above = this.node.parent?.watcher as Mirror | null | undefined;
    if (above) above.#mark(0);
  }

  #mark(what: number): void {
    this.#changes |= what;
    const wasMeasured = this.#reach !== undefined;
    this.#reach = this.#place = undefined;
    // A hidden subtree stays marked as stale while its ancestors are refreshed.
    if (this.#stale && !wasMeasured && what !== Change.Shown) return;
    this.#stale = true;
    this.#markAbove();
  }

  #update(seen: number): boolean {
    if (this.#stale || (this.#layers & seen) !== this.#seenLayers) this.#refresh(seen);
    return this.#seenLayers !== 0;
  }

  #refresh(seen: number): void {
    const { node, holder } = this;
    this.#fade(holder);
    this.#layers = this.#seenLayers = this.#seenLooks = 0;
    this.#lowest = null;
    this.#guestsAndCovers = [];
    if (!node.active || !node.visible) return;

    const changes = this.#changes;
    this.#changes = 0;
    this.#stale = false;
    if (changes & Redo.Makeup) this.#findLooks();
    if (changes & (Redo.Makeup | Redo.Look | Change.Size))
      this.#views = this.#looks.map((look) => look.freshView((changes & (Redo.Makeup | Change.Size)) !== 0));
    this.#arrange((changes & (Redo.Makeup | Change.Children)) !== 0);
    this.#showLayers(seen);
  }

  #showLayers(seen: number): void {
    const { node } = this;
    let layers = this.#views.length > 0 ? node.layer : 0;
    // Masks also work for cameras that don't draw their layer.
    const isSeen = (node.layer & seen) !== 0 || this.#mask !== undefined;
    for (const view of this.#views) view.renderable = isSeen;
    this.#seenLooks = isSeen ? this.#looks.length : 0;
    this.#lowest = this.#seenLooks > 0 ? this.#looks[0] : null;
    // Masks may hide parts of opaque looks, so these are ignored.
    const counts = this.#mask ? isGuest : isGuestOrCover;
    this.#guestsAndCovers = isSeen ? this.#looks.filter(counts) : [];
    for (const child of this.#shown) {
      child.#update(this.#cache ? ALL : seen);
      layers |= child.#layers;
      if (this.#cache) continue;
      this.#seenLooks += child.#seenLooks;
      this.#lowest ??= child.#lowest;
      for (const look of child.#guestsAndCovers) if (counts(look)) this.#guestsAndCovers.push(look);
    }
    this.#cache?.paint();
    this.#layers = layers;
    this.#seenLayers = layers & seen;
  }

  #findLooks(): void {
    this.#looks = this.node.components.filter(isEnabledLook);
    this.#mask = this.#looks.find((look) => look instanceof Mask);
    this.#cache = this.#looks.find((look) => look instanceof Cached);
  }

  #arrange(isNew: boolean): void {
    const { node, holder } = this;
    if (isNew) this.#children = node.children.map(Mirror.of);
    const opening = this.#opening;
    const isCulled = opening !== null;
    const shown =
      isNew || isCulled || this.#isCulled
        ? this.#children.filter((child) => child.#isSeenThrough(opening))
        : this.#children;
    this.#isCulled = isCulled;
    if (!isNew && isSameList(shown, this.#shown)) return;
    this.#shown = shown;
    const children = shown.map((child) => child.holder);
    if (this.#cache) setChildren(this.#cache.contents, children);
    setChildren(holder, this.#cache ? this.#views : [...this.#views, ...children]);
    holder.setEffects(node.getComponent(Grey)?.enabled ? "grey" : null, this.#stencil());
  }

  /** The area in which children are visible, in the node's coordinates, or null if all are. */
  get #opening(): Extent | null {
    const shape = this.#mask?.shape;
    // Cached nodes and shapes of masks need all children.
    if (this.#cache || (shape && shape !== "rect" && shape !== "hole")) return null;
    if (shape !== "rect") return this.#window;
    return this.#window ? intersection(extentOf(this.node), this.#window) : extentOf(this.node);
  }

  #isSeenThrough(opening: Extent | null): boolean {
    const extent = opening && this.#extent;
    if (extent && !overlap(extent, opening)) return false;
    this.#lookThrough(extent && !contains(opening, extent) ? inward(opening, this.node) : null);
    return true;
  }

  #lookThrough(window: Extent | null): void {
    if (isSame(window, this.#window)) return;
    this.#window = window;
    this.#stale = true;
  }

  get #extent(): Extent {
    this.#reach ??= this.#measure();
    this.#place ??= outward(this.#reach, this.node);
    return this.#place;
  }

  #measure(): Extent {
    const { node } = this;
    if (!node.active || !node.visible) return NOWHERE;
    const looks = node.components.filter(isEnabledLook);
    if (looks.some((look) => look instanceof Mask && look.shape === "rect")) return extentOf(node);
    let reach = looks.reduce((sum, look) => union(sum, look.reach), NOWHERE);
    for (const child of node.children) {
      if (isSame(reach, EVERYWHERE)) break;
      reach = union(reach, Mirror.of(child).#extent);
    }
    return reach;
  }

  #stencil(): Stencil | null {
    const mask = this.#mask;
    if (!mask) return null;
    const { shape, threshold } = mask;
    if (shape === "look") return { shapes: this.#views.filter((_, at) => this.#looks[at] !== this.#cache), threshold };
    if (shape === "hole") return { shapes: [mask.freshView(false)], threshold };
    if (shape === "rect") return { shapes: [mask.freshView(false)], threshold, isRect: true };
    const child = this.#children.find(({ node, holder }) => node === shape && holder.parent === this.holder);
    return child ? { shapes: [child.holder], threshold } : null;
  }
}

function isSameList(one: readonly unknown[], other: readonly unknown[]): boolean {
  return one === other || (one.length === other.length && one.every((item, index) => item === other[index]));
}

const isGuest = (look: Look) => look instanceof GuestLook;
const isGuestOrCover = (look: Look) => isGuest(look) || look.isOpaque;

function isEnabledLook(component: unknown): component is Look {
  return component instanceof Look && component.enabled;
}
