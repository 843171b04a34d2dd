import type { Bundle } from "./bundle";

/** An asset that another can't do without. */
export interface Need {
  kind: AssetKind<unknown, never>;
  address: string;
}

export interface Origin {
  bundle: Bundle;
  path: string;
}

/** Entries of one kind that a bundle's code brings, by path. */
export interface Contents {
  kind: string;
  entries: Record<string, unknown>;
}

interface Maker<Asset, Entry> {
  /** Loaded before `make`, and kept while the asset is. */
  needs?(entry: Entry, origin: Origin): Need[];
  /** Throws for a broken asset; returns null where a need has failed, which was logged already. */
  make(entry: Entry, origin: Origin): Asset | null | Promise<Asset | null>;
  /** Called before the asset is used again, to restore what was freed to save memory. Null if it is ready. */
  wake?(asset: Asset): Promise<void> | null;
  release?(asset: Asset): void;
}

/** In place of an entry: its code is downloaded when the asset is first loaded. */
export class LateEntry<Entry> {
  constructor(readonly load: () => Promise<Entry>) {}
}

/** A type of asset, and how one is made from its entry in a bundle. */
export class AssetKind<Asset, Entry = Asset> {
  constructor(
    readonly name: string,
    readonly maker: Maker<Asset, Entry>,
  ) {}

  /** For a bundle's code: `PREFAB.at({ "prefab/stone": stone })`. */
  at(entries: Record<string, Entry | LateEntry<Entry>>): Contents {
    return { kind: this.name, entries };
  }
}

/** Tables and settings. */
export const DATA = new AssetKind<unknown>("data", { make: (entry) => entry });
