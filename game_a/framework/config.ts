/*
 * Gives typed access to the game's JSON configuration and the page's query parameters. `App` wraps
 * both at start-up and puts them into `Vq.config`, beside the build-time constants. The getters
 * read the wrapped data at each access and fill in defaults where needed.
 */
import { host, page } from "#engine/page";
import { generateRandomId } from "../util/random";

/**
 * The framework's version, logged at start-up; the game's own is in `GlobalConfig`.
 */
export const version = "1.0.0";
/** Whether the workshop has sliders for tool size and zoom. */
export const GM_SP_EDITION = true;

interface Addresses {
  dev: string;
  pub: string;
}

export interface GlobalJson {
  config: {
    version: string;
    package: string;
    game_name: string;
    frameRate: number;
    use_websocket?: number | string;
    host: Addresses;
    http: Addresses;
  };
}

export interface VqConfig {
  /** Build-time constants. */
  btc: { development: boolean };
  game: Pick<GlobalConfig, "version" | "package" | "useWebSocket">;
  query: WebQueryConfig;
}

export class GlobalConfig {
  constructor(readonly data: Readonly<GlobalJson>) {}

  get version(): string {
    return this.data.config.version;
  }

  /** Part of every storage key. */
  get package(): string {
    return this.data.config.package;
  }

  get frameRate(): number {
    return this.data.config.frameRate;
  }

  get useWebSocket(): boolean {
    // Accepts 1 and "1". A missing value turns into "undefined" and so counts as off, as does
    // `true`.
    return String(this.data.config.use_websocket) === "1";
  }

  getHost(): string {
    return this.data.config.host.pub;
  }

  getHttp(): string {
    return `${this.data.config.http.pub}/api/v1/gm/`;
  }
}

/** The query parameters of the page's URL; empty outside a browser. */
export class WebQueryConfig {
  readonly data: Record<string, string | undefined> = {};

  constructor() {
    if (!host.isBrowser) return;
    this.data = this.parseUrl();
    // Also replaces an empty `username=`. Outside a browser the name stays undefined.
    this.data.username ||= generateRandomId();
  }

  parseUrl(): Record<string, string> {
    return page.query;
  }

  get debug(): string | undefined {
    return this.data.debug;
  }

  get username(): string | undefined {
    return this.data.username;
  }

  get lang(): string {
    // An empty `lang=` falls back as well, not just a missing one.
    return this.data.lang || "zh";
  }
}
