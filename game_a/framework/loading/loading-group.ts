import type { Kind } from "./res-loader";

/** A set of assets to load together, without duplicates. */
export class LoadingGroup {
  readonly datas: { path: string; bundle: string; type: Kind | null }[] = [];

  add(path: string, bundle: string, type: Kind | null = null): void {
    const isListed = this.datas.some((other) => other.path === path && other.bundle === bundle && other.type === type);
    if (path && bundle && !isListed) this.datas.push({ path, bundle, type });
  }
}
