import type { Bundle } from "./bundle";

/** An asset that another asset needs. */
export interface Need {
  kind: AssetKind<unknown, never>;
  address: string;
}

export interface Origin {
  bundle: Bundle;
  path: string;
}

/** Entries of one kind by path, as defined in the code of a bundle. */
export interface Contents {
  kind: string;
  entries: Record<string, unknown>;
}

interface Maker<Asset, Entry> {
  /** These assets are loaded before `make` is called, and stay loaded as long as this asset. */
  needs?(entry: Entry, origin: Origin): Need[];
  /**
   * Throws an error if the asset is invalid. Returns null if a needed asset couldn't be loaded, which was already
   * logged.
   */
  make(entry: Entry, origin: Origin): Asset | null | Promise<Asset | null>;
  /** Called before the asset is used again, to restore what was freed to save memory. Null if it is ready. */
  wake?(asset: Asset): Promise<void> | null;
  /** Whether its file couldn't be loaded yet, so that it draws nothing for now. */
  isLost?(asset: Asset): boolean;
  release?(asset: Asset): void;
}

/** An entry whose code is downloaded when the asset is first loaded. */
export class LateEntry<Entry> {
  constructor(readonly load: () => Promise<Entry>) {}
}

/** A type of asset. It defines how assets are created from the entries of a bundle. */
export class AssetKind<Asset, Entry = Asset> {
  constructor(
    readonly name: string,
    readonly maker: Maker<Asset, Entry>,
  ) {}

  /** Used in bundles: `PREFAB.at({ "prefab/stone": stone })`. */
  at(entries: Record<string, Entry | LateEntry<Entry>>): Contents {
    return { kind: this.name, entries };
  }
}

/** Tables and settings. */
export const DATA = new AssetKind<unknown>("data", { make: (entry) => entry });
