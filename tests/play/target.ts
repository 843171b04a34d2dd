import { pageOf, type Site, serveSnapshot } from "#tools/site";

const TILE_PAGE = "tools/gallery/tile.html";

/** What is played: a game, "game_a", or a tile, "engine/draw/sprite.tile.ts#filled"; without "#", the file's first. */
export class Target {
  readonly tileFile?: string;
  readonly #tileName: string;

  constructor(readonly name: string) {
    const [file, tileName = ""] = name.split("#");
    this.tileFile = file.endsWith(".tile.ts") ? file : undefined;
    this.#tileName = tileName;
  }

  /** `npm test` has built the games already, and tells where they are served. */
  async serve(): Promise<Site> {
    const { tileFile } = this;
    if (!tileFile && process.env.PLAY_SITE) return { address: process.env.PLAY_SITE, close() {} };
    const pages = [tileFile ? TILE_PAGE : pageOf(this.name)];
    return serveSnapshot(
      { pages, withDriver: true, tileFile },
      { build: { minify: false, rolldownOptions: { shimMissingExports: true } } },
    );
  }

  address(site: Site, query: URLSearchParams): string {
    if (!this.tileFile) return `${site.address}${this.name}/?${query}`;
    return `${site.address}${TILE_PAGE}?file=${this.tileFile}&tile=${this.#tileName}&plain&${query}`;
  }
}
