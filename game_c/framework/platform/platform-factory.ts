import { type HostId, host, page } from "#engine/page";
import { PlatformName } from "../names";
import { BasePlatform } from "./base-platform";
import type { PlatformConf } from "./conf";
import type { Host as HostObject } from "./host";
import { OppoPlatform } from "./oppo/oppo-platform";
import { QQPlatform } from "./qq-platform";
import { WxPlatform } from "./wx/wx-platform";

interface Host {
  name: string;
  id: HostId;
  global: string;
  Platform: new (object: HostObject) => BasePlatform;
}

const HOSTS: Host[] = [
  { name: PlatformName.WX, id: "WECHAT_GAME", global: "wx", Platform: WxPlatform },
  { name: PlatformName.QQ, id: "QQ_MINI_GAME", global: "qq", Platform: QQPlatform },
  { name: PlatformName.OPPO, id: "OPPO_MINI_GAME", global: "qg", Platform: OppoPlatform },
];

export class PlatformFactory {
  static readonly I = new PlatformFactory();

  platform!: BasePlatform;

  /**
   * Creates the platform of the host that runs the page, even if the configuration names another host. In a browser, or
   * if it names none of these hosts, creates the platform for browsers.
   */
  init(name: string, conf: PlatformConf["conf"]): void {
    const isHosted = HOSTS.some((known) => known.name === name);
    const found = HOSTS.find(({ id, global }) => isHosted && id === host.id && page.global(global));
    this.platform = found ? new found.Platform(page.global(found.global)!) : new BasePlatform();
    this.platform.initConf(conf[found?.name ?? PlatformName.DEBUG]);
    page.setGlobal("pl", this.platform);
  }
}
