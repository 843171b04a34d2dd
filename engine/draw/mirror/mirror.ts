import type { Container } from "pixi.js";
import { Change, type Node, type Watcher } from "../../node";
import { Cached } from "../cached";
import type { Wash } from "../device/pen";
import { Grey } from "../grey";
import { Look } from "../look";
import { Mask } from "../mask";
import { White } from "../white";
import { Redo } from "./drawn";
import { Holder, type Stencil, setChildren } from "./holder";

const ALL = ~0;

/**
 * Keeps the renderer's picture of a node in step with it. A node gets one when it is first drawn.
 * A change marks the way up to the root, and `refresh` goes down marked ways only: what stands still costs nothing.
 */
export class Mirror implements Watcher {
  readonly holder: Holder;

  #changes = ALL;
  #stale = true;
  #looks: readonly Look[] = [];
  #views: readonly Container[] = [];
  #children: readonly Mirror[] = [];
  #mask?: Mask;
  #cache?: Cached;
  /** The layers of all looks that are shown in the subtree, and those of them that the last camera saw. */
  #layers = 0;
  #seenLayers = 0;
  /** How many looks of the subtree the last camera saw, and which of them lies lowest. */
  #seenLooks = 0;
  #lowest: Look | null = null;

  private constructor(private readonly node: Node) {
    this.holder = new Holder(node);
    this.holder.alpha = node.opacity / 255;
    node.watcher = this;
  }

  static of(node: Node): Mirror {
    return (node.watcher as Mirror | null) ?? new Mirror(node);
  }

  get seenLooks(): number {
    return this.#seenLooks;
  }

  get lowest(): Look | null {
    return this.#lowest;
  }

  changed(what: number): void {
    if (what === Change.Pose) this.holder.move();
    else if (what === Change.Opacity) this.holder.alpha = this.node.opacity / 255;
    else this.#mark(what);
  }

  /** Makes the subtree ready for a camera that sees these layers. False if it has nothing to show to it. */
  refresh(seen: number): boolean {
    if (this.#stale || (this.#layers & seen) !== this.#seenLayers) this.#refresh(seen);
    return this.#seenLayers !== 0;
  }

  dispose(): void {
    this.holder.destroy();
  }

  #mark(what: number): void {
    this.#changes |= what;
    // A hidden node stays stale while those above it are refreshed.
    if (this.#stale && what !== Change.Shown) return;
    this.#stale = true;
    const above = this.node.parent?.watcher as Mirror | null | undefined;
    if (above) above.#mark(0);
  }

  #refresh(seen: number): void {
    const { node, holder } = this;
    holder.visible = node.active && node.visible;
    this.#layers = this.#seenLayers = this.#seenLooks = 0;
    this.#lowest = null;
    if (!holder.visible) return;

    const changes = this.#changes;
    this.#changes = 0;
    this.#stale = false;
    if (changes & Redo.Makeup) this.#findLooks();
    if (changes & (Redo.Makeup | Redo.Look | Change.Size))
      this.#views = this.#looks.map((look) => look.freshView((changes & (Redo.Makeup | Change.Size)) !== 0));
    if (changes & (Redo.Makeup | Change.Children)) this.#arrange();
    this.#showLayers(seen);
  }

  #showLayers(seen: number): void {
    const { node } = this;
    let layers = this.#views.length > 0 ? node.layer : 0;
    // A mask cuts for every camera, whatever its layer.
    const isSeen = (node.layer & seen) !== 0 || this.#mask !== undefined;
    for (const view of this.#views) view.renderable = isSeen;
    this.#seenLooks = isSeen ? this.#looks.length : 0;
    this.#lowest = this.#seenLooks > 0 ? this.#looks[0] : null;
    for (const child of this.#children) {
      child.refresh(this.#cache ? ALL : seen);
      layers |= child.#layers;
      if (this.#cache) continue;
      this.#seenLooks += child.#seenLooks;
      this.#lowest ??= child.#lowest;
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

  #arrange(): void {
    const { node, holder } = this;
    this.#children = node.children.map(Mirror.of);
    const children = this.#children.map((child) => child.holder);
    if (this.#cache) setChildren(this.#cache.contents, children);
    setChildren(holder, this.#cache ? this.#views : [...this.#views, ...children]);
    holder.setEffects(this.#wash(), this.#stencil());
  }

  #wash(): Wash | null {
    if (this.node.getComponent(White)?.enabled) return "white";
    return this.node.getComponent(Grey)?.enabled ? "grey" : null;
  }

  #stencil(): Stencil | null {
    const mask = this.#mask;
    if (!mask) return null;
    const { shape, threshold } = mask;
    if (shape === "look") return { shapes: this.#views.filter((_, at) => this.#looks[at] !== this.#cache), threshold };
    if (shape === "rect" || shape === "hole") return { shapes: [mask.freshView(false)], threshold };
    const child = this.#children.find(({ node, holder }) => node === shape && holder.parent === this.holder);
    return child ? { shapes: [child.holder], threshold } : null;
  }
}

function isEnabledLook(component: unknown): component is Look {
  return component instanceof Look && component.enabled;
}
