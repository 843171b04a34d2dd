import { scenes } from "#engine/node";
import { advanceTweens, loop } from "#engine/time";
import { UiComponent, UiRoot } from "#engine/ui";
import { Animation } from "#engine/widgets";
import { throughUI } from "../../util/walks";

/** From the next scene on, tweens, transitions and the top window's clips play on while the game stands still. */
export class PausedHelper {
  static #instance?: PausedHelper;

  /** Of the window that was on top as the pause began; none outside a pause. */
  #movies: Animation[] | null = null;

  private constructor() {
    scenes.once("launched", () => loop.on("begin", this.#onFrame, this));
  }

  static get instance(): PausedHelper {
    PausedHelper.#instance ??= new PausedHelper();
    return PausedHelper.#instance;
  }

  #onFrame(): void {
    if (loop.logicPaused) this.#advance(loop.dt);
    else this.#movies = null;
  }

  #advance(dt: number): void {
    const root = UiRoot.current;
    this.#movies ??= root?.topWindow?.node.getComponentsInChildren(Animation) ?? [];
    advanceTweens(dt);
    for (const movie of this.#movies) if (movie.isRunning) movie.update(dt);
    if (!root) return;
    throughUI(root, (object) => {
      if (!(object instanceof UiComponent && object.isOnStage)) return;
      for (const transition of object.transitions) transition.advance(dt);
    });
  }
}
