import type { Node } from "#engine/node";
import type { PlotPage } from "./plot-page";

/** Base class for the scenes of the opening. */
export abstract class Scene {
  constructor(protected readonly page: PlotPage) {}

  protected node(key: string): Node {
    return this.page.rc.get(key);
  }

  /** Never resolves if the page was restarted or closed in the meantime, so that the rest of the scene is dropped. */
  protected pause(seconds = 0): Promise<void> {
    return new Promise((done) => this.page.scheduleOnce(() => done(), seconds));
  }
}
