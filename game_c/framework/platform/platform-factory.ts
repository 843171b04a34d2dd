import { page } from "#engine/page";
import { PlatformName } from "../names";
import { BasePlatform } from "./base-platform";
import type { PlatformConf } from "./conf";
import type { Host } from "./host";
import { OppoPlatform } from "./oppo/oppo-platform";
import { QQPlatform } from "./qq-platform";
import { WxPlatform } from "./wx/wx-platform";

const HOSTS: Record<string, { global: string; Platform: new (host: Host) => BasePlatform }> = {
  [PlatformName.WX]: { global: "wx", Platform: WxPlatform },
  [PlatformName.QQ]: { global: "qq", Platform: QQPlatform },
  [PlatformName.OPPO]: { global: "qg", Platform: OppoPlatform },
};

export class PlatformFactory {
  static readonly I = new PlatformFactory();

  platform!: BasePlatform;

  /** Creates the named host's platform if its global object exists; otherwise the one for browsers. */
  init(name: string, conf: PlatformConf["conf"]): void {
    const known = HOSTS[name];
    const host = known && page.global<Host>(known.global);
    this.platform = host ? new known.Platform(host) : new BasePlatform();
    this.platform.initConf(host ? conf[name] : conf.debug);
    page.setGlobal("pl", this.platform);
  }
}
