import { Emitter } from "../events";
import { Node } from "./node";

/** The root of a scene tree. Only nodes of the running scene are live. */
export class Scene extends Node {
  #running = false;

  override get scene(): Scene {
    return this;
  }

  /**
   * Called by `scenes.run`. `guests` are the nodes that are kept from the previous scene. They are added before
   * `onLoad` of the new components is called.
   */
  launch(guests: readonly Node[] = []): void {
    this.#running = true;
    this.refreshLife(() => {
      for (const guest of guests) this.addChild(guest);
    });
  }

  protected override get hasLiveGround(): boolean {
    return this.#running;
  }
}

interface SceneEvents {
  /** Emitted before the file of a scene is loaded. */
  loading: [path: string];
  launched: [scene: Scene];
}

/** Manages the running scene. Root nodes that are kept when it changes emit "scene-changed". */
class Scenes extends Emitter<SceneEvents> {
  #current = new Scene();
  readonly #persistent = new WeakSet<Node>();

  constructor() {
    super();
    this.#current.launch();
  }

  /** At first, this is an empty scene. */
  get current(): Scene {
    return this.#current;
  }

  /** Replaces and destroys the running scene immediately. */
  run(next: Scene): void {
    const kept = this.#current.children.filter((root) => this.#persistent.has(root));
    for (const root of this.#current.children) if (!kept.includes(root)) root.destroy();
    const old = this.#current;
    this.#current = next;
    next.launch(kept);
    old.destroy();
    for (const root of kept) root.emit("scene-changed", next);
    this.emit("launched", next);
  }

  /** The node is kept when the scene changes. If it has no parent, it is added to the running scene. */
  keep(root: Node): void {
    this.#persistent.add(root);
    root.parent ??= this.#current;
  }

  letGo(root: Node): void {
    this.#persistent.delete(root);
  }
}

export const scenes = new Scenes();
