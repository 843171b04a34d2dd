import { pageOf, type Site, serveSnapshot, TILE_PAGE } from "#tools/site";

/**
 * What is played: a game, like "game_a", or a tile, like "engine/draw/sprite.tile.ts#filled"; without "#", its first
 * tile.
 */
export class Target {
  /** The game or tile file that must be built. */
  readonly page: string;
  readonly tileFile?: string;
  readonly #tileName: string;

  constructor(readonly name: string) {
    const [file, tileName = ""] = name.split("#");
    this.page = file;
    this.tileFile = file.endsWith(".tile.ts") ? file : undefined;
    this.#tileName = tileName;
  }

  /** `npm test` has already built everything, and passes the URLs. */
  async serve(): Promise<Site> {
    const { tileFile } = this;
    const address = tileFile ? process.env.PLAY_TILES : process.env.PLAY_SITE;
    if (address) return { address, close() {} };
    const pages = [tileFile ? TILE_PAGE : pageOf(this.name)];
    return serveSnapshot({ pages, withDriver: true, tileFile }, { build: { minify: false } });
  }

  address(site: Site, query: URLSearchParams): string {
    if (!this.tileFile) return `${site.address}${this.name}/?${query}`;
    if (!query.has("tile")) query.set("tile", this.#tileName);
    return `${site.address}${TILE_PAGE}?file=${this.tileFile}&plain&${query}`;
  }
}
