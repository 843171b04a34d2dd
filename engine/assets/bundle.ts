import { clock } from "../time";
import type { Catalog } from "./catalog";
import { type AssetKind, LateEntry, type Need } from "./kind";

export type Progress = (finished: number, total: number, item: string) => void;

type Kind<Asset = unknown> = AssetKind<Asset, never>;

interface Holding {
  bundle: Bundle;
  kind: Kind;
  path: string;
  loaded: Promise<unknown>;
  asset: unknown;
  /** The number of other assets that need it, plus the calls of `retain`. */
  users: number;
  /** Whether the game has loaded it by its address. In this case it stays when nothing needs it any more. */
  askedFor: boolean;
  /** The assets that it needs. Null if one isn't loaded: the next request for this asset tries it again. */
  needs: Map<Need, Holding | null>;
}

/** Returns the bundle of an address, after loading it. */
type Locate = (address: string) => Promise<{ bundle: Bundle | null; path: string }>;

const keyOf = (kind: Kind, path: string) => `${kind.name} ${path}`;

/**
 * The assets of one folder. If an asset can't be loaded, a message is logged, the result is null, and the next request
 * tries it again.
 */
export class Bundle {
  readonly #holdings = new Map<string, Holding>();
  readonly #failed = new Set<string>();

  constructor(
    readonly name: string,
    private readonly folder: string,
    private readonly catalog: Catalog,
    private readonly locate: Locate,
  ) {}

  /** Returns the URL of a generated file of this bundle. */
  urlOf(file: string): string {
    return this.folder + file;
  }

  /** The kind and path of each asset that is loaded or being loaded. */
  get held(): string[] {
    return [...this.#holdings.keys()];
  }

  has(kind: Kind, path: string): boolean {
    return Object.hasOwn(this.catalog[kind.name] ?? {}, path);
  }

  paths(kind: Kind, folder = ""): string[] {
    const start = folder.replace(/[^/]$/, "$&/");
    return Object.keys(this.catalog[kind.name] ?? {}).filter((path) => path.startsWith(start));
  }

  /** Whether loading has failed. The error was logged. */
  hasFailed(kind: Kind, path: string): boolean {
    return this.#failed.has(keyOf(kind, path));
  }

  /** Whether the asset and all that it needs are loaded. */
  isComplete(kind: Kind, path: string): boolean {
    return isWhole(this.#holdings.get(keyOf(kind, path)));
  }

  /** Returns null if the asset isn't loaded. */
  get<Asset>(kind: Kind<Asset>, path: string): Asset | null {
    return (this.#holdings.get(keyOf(kind, path))?.asset as Asset) ?? null;
  }

  /** Like `get`, but also null if its image was released to save memory. `load` restores it. */
  getReady<Asset>(kind: Kind<Asset>, path: string): Asset | null {
    const holding = this.#holdings.get(keyOf(kind, path));
    return holding && this.#wake(holding).length === 0 ? (holding.asset as Asset) : null;
  }

  /** Always asynchronous. Results arrive in the order of the requests. */
  load<Asset>(kind: Kind<Asset>, path: string, progress?: Progress): Promise<Asset | null> {
    const holding = this.#hold(kind, path, progress);
    holding.askedFor = true;
    const waking = this.#wake(holding);
    const loaded = waking.length === 0 ? holding.loaded : clock.waitFor(Promise.all(waking).then(() => holding.loaded));
    return loaded as Promise<Asset | null>;
  }

  /** Returns all assets that could be loaded, in the order of the catalog. */
  async loadFolder<Asset>(kind: Kind<Asset>, folder: string, progress?: Progress): Promise<Asset[]> {
    const paths = this.paths(kind, folder);
    const counted = counter(paths.length, progress);
    const loaded = await Promise.all(paths.map((path) => this.load(kind, path).finally(() => counted(path))));
    return loaded.filter((asset) => asset !== null);
  }

  usersOf(kind: Kind, path: string): number {
    return this.#holdings.get(keyOf(kind, path))?.users ?? 0;
  }

  retain(kind: Kind, path: string): void {
    const holding = this.#holdings.get(keyOf(kind, path));
    if (holding) holding.users++;
  }

  /**
   * Reverts a call of `retain`. Assets that were only loaded because others need them are released when nothing needs
   * them any more.
   */
  drop(kind: Kind, path: string): void {
    const holding = this.#holdings.get(keyOf(kind, path));
    if (holding) this.#leave(holding);
  }

  /** Releases it immediately, even if it is still needed. */
  release(kind: Kind, path: string): void {
    const holding = this.#holdings.get(keyOf(kind, path));
    if (holding) this.#release(holding);
  }

  releaseAll(): void {
    for (const holding of [...this.#holdings.values()]) this.#release(holding);
  }

  #leave(holding: Holding): void {
    if (--holding.users <= 0 && !holding.askedFor) this.#release(holding);
  }

  #release(holding: Holding): void {
    const { bundle, kind, path, asset } = holding;
    const key = keyOf(kind, path);
    if (bundle.#holdings.get(key) !== holding) return;
    bundle.#holdings.delete(key);
    holding.asset = null;
    if (asset !== null) kind.maker.release?.(asset as never);
    const needs = [...holding.needs.values()];
    holding.needs.clear();
    for (const needed of needs) if (needed) this.#leave(needed);
  }

  #hold(kind: Kind, path: string, progress?: Progress): Holding {
    const key = keyOf(kind, path);
    const held = this.#holdings.get(key);
    if (held) return held;
    const holding: Holding = {
      bundle: this,
      kind,
      path,
      loaded: Promise.resolve(),
      asset: null,
      users: 0,
      askedFor: false,
      needs: new Map(),
    };
    this.#holdings.set(key, holding);
    const making = this.#make(holding, path, progress).catch((error) => {
      console.error(`Can't load ${kind.name} "${this.name}://${path}": ${error?.message ?? error}`);
      return null;
    });
    holding.loaded = clock.waitFor(making.then((asset) => this.#keep(key, holding, asset)));
    return holding;
  }

  /** Restores everything that the asset and those that it needs have freed to save memory, and loads missing ones. */
  #wake(holding: Holding): Promise<void>[] {
    const { kind, asset, needs } = holding;
    if (asset === null) return [];
    const own = kind.maker.wake?.(asset as never) ?? [];
    return [...needs]
      .flatMap(([need, needed]) => (isLoaded(needed) ? this.#wake(needed) : this.#loadNeed(holding, need)))
      .concat(own);
  }

  #keep(key: string, holding: Holding, asset: unknown): unknown {
    const releasedMeanwhile = this.#holdings.get(key) !== holding;
    if (releasedMeanwhile) {
      if (asset !== null) holding.kind.maker.release?.(asset);
      return null;
    }
    holding.asset = asset;
    if (asset === null) {
      this.#failed.add(key);
      this.#release(holding);
    }
    return asset;
  }

  async #make(holding: Holding, path: string, progress?: Progress): Promise<unknown> {
    const { kind } = holding;
    if (!this.has(kind, path)) throw new Error("there is none");
    const found = this.catalog[kind.name]![path];
    const entry = (found instanceof LateEntry ? await found.load() : found) as never;
    const origin = { bundle: this, path };
    const needs = kind.maker.needs?.(entry, origin) ?? [];
    for (const need of needs) holding.needs.set(need, null);
    const counted = counter(needs.length + 1, progress);
    await Promise.all(needs.map((need) => this.#loadNeed(holding, need).then(() => counted(need.address))));
    const asset = await kind.maker.make(entry, origin);
    counted(path);
    return asset;
  }

  async #loadNeed({ needs }: Holding, need: Need): Promise<void> {
    const { bundle, path } = await this.locate(need.address);
    if (!bundle) return;
    const needed = bundle.#hold(need.kind, path);
    const wasLoaded = isLoaded(needed);
    needed.users++;
    if ((await needed.loaded) === null) {
      // Assets that don't exist aren't requested again.
      if (!bundle.has(need.kind, path)) needs.delete(need);
      return;
    }
    // In the meantime, the holding may have been released, or another request may have loaded the same asset.
    if (needs.has(need) && !isLoaded(needs.get(need))) needs.set(need, needed);
    else this.#leave(needed);
    if (wasLoaded) await Promise.all(this.#wake(needed));
  }
}

/** False after it was released. */
const isLoaded = (holding?: Holding | null): holding is Holding => holding?.asset != null;

const isWhole = (holding?: Holding | null): boolean =>
  isLoaded(holding) &&
  !holding.kind.maker.isLost?.(holding.asset as never) &&
  [...holding.needs.values()].every(isWhole);

function counter(total: number, progress?: Progress): (item: string) => void {
  let finished = 0;
  return (item) => progress?.(++finished, total, item);
}
