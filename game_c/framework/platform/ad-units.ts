import type { AdConf } from "./conf";

/** The unit ids of one kind of ad. */
export class AdUnits {
  readonly isEnabled: boolean;
  readonly isDebug: boolean;
  readonly ids: readonly string[];
  #index = 0;

  constructor({ enable, ids, debug }: AdConf = {}) {
    this.isEnabled = Boolean(enable && ids);
    this.isDebug = this.isEnabled && Boolean(debug);
    this.ids = (enable && ids) || [];
  }

  /** Cycles through the ids, starting with the second; an empty text if there are none. */
  nextId(): string {
    return this.ids[++this.#index % this.ids.length] ?? "";
  }
}
