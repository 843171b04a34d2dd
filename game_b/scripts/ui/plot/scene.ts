import type { Node } from "#engine/node";
import type { PlotPage } from "./plot-page";

/** What the scenes of the opening share. */
export abstract class Scene {
  constructor(protected readonly page: PlotPage) {}

  protected node(key: string): Node {
    return this.page.rc.get(key);
  }

  /** Never ends once the page has begun anew or has gone: what would follow is dropped with it. */
  protected pause(seconds = 0): Promise<void> {
    return new Promise((done) => this.page.scheduleOnce(() => done(), seconds));
  }
}
