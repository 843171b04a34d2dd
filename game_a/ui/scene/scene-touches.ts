/*
 * Passes touches on the bare UI root to a Dispatcher made for the root's node. Listening begins in
 * the constructor and lasts until `stop`, so the owner has to keep the object and call `stop` on
 * it.
 */
import { Dispatcher } from "#engine/input";
import type { UiEvent, UiRoot } from "#engine/ui";
import { UIPosToScreen } from "../../util/screen-points";

/**
 * Pairs each event type of the UI root with the Dispatcher method that handles it. The keys also
 * serve as the list of types to listen to.
 */
const MOVES = { "touch-begin": "press", "touch-move": "move", "touch-end": "lift" } as const;
const TYPES = Object.keys(MOVES) as (keyof typeof MOVES)[];

/** Forwards touches that hit no UI object to the scene's nodes, until it is stopped. */
export class SceneTouches {
  readonly #finger: Dispatcher;

  constructor(
    private readonly root: UiRoot,
    private readonly logs: boolean,
  ) {
    this.#finger = new Dispatcher(root.node);
    for (const type of TYPES) root.on(type, this.#forward, this);
    if (logs) console.log("[UIPanel] passthrough started");
  }

  stop(): void {
    // `off` gets the same function and target as `on` did, so that it matches the registration.
    for (const type of TYPES) this.root.off(type, this.#forward, this);
    this.#finger.cancel();
  }

  #forward({ type, initiator, position }: UiEvent): void {
    const isEmptyHit = initiator === this.root;
    if (this.logs) console.log("[UIPanel] target:", initiator.name || initiator, "| emptyHit:", isEmptyHit);
    if (!isEmptyHit || !position) return;
    // The screen point is only for the log; the dispatcher gets the position in world space.
    const { x, y } = UIPosToScreen(position);
    if (this.logs) console.log("[UIPanel] dispatch", type, Math.round(x), Math.round(y));
    this.#finger[MOVES[type as keyof typeof MOVES]](this.root.toWorld(position));
  }
}
