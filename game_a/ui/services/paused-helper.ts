import { scenes } from "#engine/node";
import { advanceTweens, loop } from "#engine/time";
import { UiComponent, UiRoot } from "#engine/ui";
import { Animation } from "#engine/widgets";
import { throughUI } from "../../util/walks";

/**
 * Once enabled, UI tweens, transitions and the top window's animations continue while the game is paused. Takes effect
 * with the next scene.
 */
export class PausedHelper {
  static #instance?: PausedHelper;

  /** Animations of the window that was on top when the pause began; null while the game isn't paused. */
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
