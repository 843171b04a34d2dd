import { clock } from "../time";
import { Bundle, type Progress } from "./bundle";
import type { Catalog } from "./catalog";
import { download } from "./download";
import type { AssetKind, Contents } from "./kind";

/** Imports the "bundle.ts" of a bundle's folder. */
export type BundleCode = () => Promise<{ default: Contents[] }>;

const RETRY_MS = 3000;

interface Shelf {
  bundles: Record<string, BundleCode>;
  /** The URL of the generated files, with a slash at the end. Null if there are none, for example in unit tests. */
  made?: string | null;
  /** The bundle for addresses without one. */
  home?: string;
}

/** All bundles of the game. An address is "bundle://path", or only a path in the home bundle. */
class Assets {
  #shelf: Required<Shelf> = { bundles: {}, made: null, home: "main" };
  readonly #loading = new Map<string, Promise<Bundle | null>>();
  readonly #loaded = new Map<string, Bundle>();
  readonly #failed = new Set<string>();

  declare({ bundles, made = "made/", home = "main" }: Shelf): void {
    for (const name of [...this.#loading.keys()]) this.removeBundle(name);
    this.#shelf = { bundles, made, home };
  }

  /** The URL of the generated files, or null if there are none. */
  get made(): string | null {
    return this.#shelf.made;
  }

  get bundleNames(): string[] {
    return Object.keys(this.#shelf.bundles);
  }

  getBundle(name: string): Bundle | null {
    return this.#loaded.get(name) ?? null;
  }

  /** Loads the bundle's code and catalog, but no assets. */
  loadBundle(name: string): Promise<Bundle | null> {
    const loading =
      this.#loading.get(name) ??
      this.#open(name).catch((error) => {
        console.error(`Can't load bundle "${name}": ${error?.message ?? error}`);
        this.#loading.delete(name);
        this.#failed.add(name);
        return null;
      });
    this.#loading.set(name, loading);
    return clock.waitFor(loading);
  }

  /** Also releases all its assets. */
  removeBundle(name: string): void {
    this.#loaded.get(name)?.releaseAll();
    this.forgetBundle(name);
  }

  /** Assets that were already loaded stay usable, and are never released. */
  forgetBundle(name: string): void {
    this.#loaded.delete(name);
    this.#loading.delete(name);
  }

  split(address: string): { bundle: string; path: string } {
    const [first, path] = address.split("://");
    return path === undefined ? { bundle: this.#shelf.home, path: first } : { bundle: first, path };
  }

  get<Asset>(kind: AssetKind<Asset, never>, address: string): Asset | null {
    const { bundle, path } = this.split(address);
    return this.getBundle(bundle)?.get(kind, path) ?? null;
  }

  /** Whether the asset and all that it needs are loaded. `load` tries to load missing ones again. */
  isComplete(kind: AssetKind<unknown, never>, address: string): boolean {
    const { bundle, path } = this.split(address);
    return this.getBundle(bundle)?.isComplete(kind, path) ?? false;
  }

  /** Whether loading the asset or its bundle has failed. The error was logged. */
  hasFailed(kind: AssetKind<unknown, never>, address: string): boolean {
    const { bundle, path } = this.split(address);
    return this.getBundle(bundle)?.hasFailed(kind, path) ?? this.#failed.has(bundle);
  }

  /** Also loads the bundle if necessary. Logs a message and resolves to null if this fails. */
  async load<Asset>(kind: AssetKind<Asset, never>, address: string, progress?: Progress): Promise<Asset | null> {
    const { bundle, path } = await this.#locate(address);
    return bundle ? bundle.load(kind, path, progress) : null;
  }

  /**
   * Loads something completely, with all that it needs. If this fails, it tries again every few seconds as long as
   * `isShown` returns true, so it waits until the connection is back.
   */
  async loadShown<Asset>(
    kind: AssetKind<Asset, never>,
    address: string,
    isShown: () => boolean,
  ): Promise<Asset | null> {
    if (this.hasFailed(kind, address) && !this.#mayExist(kind, address)) return null;
    let asset = await this.load(kind, address);
    while (!this.isComplete(kind, address) && isShown() && this.#mayExist(kind, address)) {
      await clock.sleep(RETRY_MS);
      asset = await this.load(kind, address);
    }
    return asset;
  }

  #mayExist(kind: AssetKind<unknown, never>, address: string): boolean {
    const { bundle, path } = this.split(address);
    return Object.hasOwn(this.#shelf.bundles, bundle) && this.getBundle(bundle)?.has(kind, path) !== false;
  }

  async #locate(address: string): Promise<{ bundle: Bundle | null; path: string }> {
    const { bundle, path } = this.split(address);
    return { bundle: await this.loadBundle(bundle), path };
  }

  async #open(name: string): Promise<Bundle> {
    const { bundles, made } = this.#shelf;
    if (!Object.hasOwn(bundles, name)) throw new Error("there is none");
    const folder = `${made}${name}/`;
    const [code, catalog] = await Promise.all([bundles[name](), made === null ? ({} as Catalog) : readCatalog(folder)]);
    for (const { kind, entries } of code.default) catalog[kind] = { ...catalog[kind], ...entries };
    const bundle = new Bundle(name, folder, catalog, (address) => this.#locate(address));
    this.#loaded.set(name, bundle);
    return bundle;
  }
}

async function readCatalog(folder: string): Promise<Catalog> {
  return (await download(`${folder}catalog.json`)).json();
}

export const assets = new Assets();
