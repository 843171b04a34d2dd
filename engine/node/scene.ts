import { Emitter } from "../events";
import { Node } from "./node";

/** The root of a tree. Only what hangs under the running one is live. */
export class Scene extends Node {
  #running = false;

  override get scene(): Scene {
    return this;
  }

  /** Called by `scenes.run`. Nodes that outlive the last scene are added first, so the scene's `onLoad` finds them. */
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
  /** A scene's file is about to be loaded. */
  loading: [path: string];
  launched: [scene: Scene];
}

/** Which scene runs, and which of its roots outlive it. Those hear "scene-changed". */
class Scenes extends Emitter<SceneEvents> {
  #current = new Scene();
  readonly #persistent = new WeakSet<Node>();

  constructor() {
    super();
    this.#current.launch();
  }

  /** An empty one until the first is run. */
  get current(): Scene {
    return this.#current;
  }

  /** Replaces the running scene synchronously, and destroys it. */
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

  /** Lets a root node outlive scene changes; one without a parent joins the running scene. */
  keep(root: Node): void {
    this.#persistent.add(root);
    root.parent ??= this.#current;
  }

  letGo(root: Node): void {
    this.#persistent.delete(root);
  }
}

export const scenes = new Scenes();
