import { part } from "#engine/layout";
import { Script } from "#engine/stage";

/** Hides its node where the host is missing that does what the node promises, as in a browser. */
class HostOnly extends Script {
  host!: () => unknown;

  override onBuilt(): void {
    if (!this.host()) this.owner.visible = false;
  }
}

export const onlyOn = (host: () => unknown) => part(HostOnly, { host });
