/*
 * Listens on the UI root while enabled and passes input on the bare root to a shared emitter, so
 * listeners need no reference to the component. `#relay` drops events that hit an object, converts
 * the rest from UI coordinates to screen pixels, and emits them under the "pt-" names.
 */
import { screen } from "#engine/draw";
import { Emitter } from "#engine/events";
import { Component } from "#engine/node";
import { type UiEvent, UiRoot } from "#engine/ui";

export const PTEventType = { START: "pt-start", MOVE: "pt-move", END: "pt-end", WHEEL: "pt-wheel" } as const;

type Pixel = [x: number, y: number];

/** Points are in screen pixels, from the lower left. */
export const passthroughRelay = new Emitter<{
  "pt-start": Pixel;
  "pt-move": Pixel;
  "pt-end": Pixel;
  "pt-wheel": [delta: number];
}>();

const RELAYED = {
  "touch-begin": "pt-start",
  "touch-move": "pt-move",
  "touch-end": "pt-end",
  wheel: "pt-wheel",
} as const;
const TYPES = Object.keys(RELAYED) as (keyof typeof RELAYED)[];

/** Emits touches and wheel events that hit no UI object on `passthroughRelay`. Needs an existing UI root. */
export class UIPassthrough extends Component {
  debugLog = false;

  /**
   * The root that the handlers were added to, so that they are removed from the same one; null
   * while inactive.
   */
  #root: UiRoot | null = null;

  override onEnable(): void {
    this.activate();
  }

  override onDisable(): void {
    this.deactivate();
  }

  activate(): void {
    // A second call changes nothing. Without a UI root the component stays inactive until
    // `activate` runs again.
    if (this.#root || !UiRoot.current) return;
    this.#root = UiRoot.current;
    for (const type of TYPES) this.#root.on(type, this.#relay, this);
    this.#log("activated");
  }

  deactivate(): void {
    if (!this.#root) return;
    for (const type of TYPES) this.#root.off(type, this.#relay, this);
    this.#root = null;
    this.#log("deactivated");
  }

  #relay({ type, initiator, position, wheelDelta }: UiEvent): void {
    const isEmptyHit = initiator === this.#root;
    this.#log("target:", initiator.name, "| emptyHit:", isEmptyHit);
    if (!isEmptyHit || !position) return;
    const name = RELAYED[type as keyof typeof RELAYED];
    const factor = screen.viewport.width / initiator.width;
    // UI coordinates count y from the top, so it is turned round before scaling. With a viewport
    // width of 375 and a root of 750 x 1500 the factor is 0.5, and (100, 300) becomes (50, 600).
    const pixel: Pixel = [position.x * factor, (initiator.height - position.y) * factor];
    if (name === PTEventType.START || name === PTEventType.END) this.#log(name, ...pixel.map(Math.round));
    // A wheel event carries its delta instead of a point, though without a position it has been
    // dropped above.
    if (name === PTEventType.WHEEL) passthroughRelay.emit(name, wheelDelta);
    else passthroughRelay.emit(name, ...pixel);
  }

  #log(words: string, ...details: unknown[]): void {
    if (this.debugLog) console.log(`[UIPassthrough] ${words}`, ...details);
  }
}
