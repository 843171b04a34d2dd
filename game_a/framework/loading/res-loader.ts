import { type AssetKind, assets, type Bundle, DATA, type Progress } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { guard } from "#engine/events";
import { loadScene, PREFAB, SCENE } from "#engine/layout";
import type { Scene } from "#engine/node";
import { SOUND } from "#engine/sound";
import { UI_PACKAGE } from "#engine/ui";
import type { RemoteOptions } from "./remote-asset";

export type Kind<Asset = unknown> = AssetKind<Asset, never>;
type OnComplete<Asset> = (asset: Asset | null) => unknown;

type RemoteRequest<Asset> =
  [onComplete?: OnComplete<Asset> | null] | [options: RemoteOptions | null, onComplete: OnComplete<Asset> | null];

interface Waiter {
  onProgress: Progress | null;
  onComplete: OnComplete<never> | null;
}

/** If the caller specifies no kind, the first of these that the bundle has at the path is used. */
export const KINDS: Kind[] = [PREFAB, PICTURE, SOUND, DATA, SCENE, UI_PACKAGE];

export const kindAt = (bundle: Bundle, path: string): Kind => KINDS.find((kind) => bundle.has(kind, path)) ?? PREFAB;
const keyOf = (path: string, bundle: string, kind: Kind | null) => `${kind?.name} ${bundle}://${path}`;

/** Loads assets by path and bundle. Failures are logged and return null; nothing throws. */
export class ResLoader {
  readonly #waiters = new Map<string, Waiter[]>();
  #loadingScene: string | null = null;

  /** Calls back synchronously if the asset is in memory. Several callers for one asset are called in order. */
  load<Asset>(
    path: string,
    bundle: string,
    kind: Kind<Asset> | null,
    onProgress: Progress | null,
    onComplete: OnComplete<Asset> | null,
  ): void {
    const atHand = this.get(path, bundle, kind);
    if (atHand !== null) {
      onComplete?.(atHand);
      return;
    }
    const waiters = this.#waiters.get(keyOf(path, bundle, kind));
    if (waiters) waiters.push({ onProgress, onComplete });
    else void this.#fetch(path, bundle, kind, [{ onProgress, onComplete }]);
  }

  /** Returns the asset only if it is in memory. */
  get<Asset>(path: string, bundleName: string, kind: Kind<Asset> | null = null): Asset | null {
    const bundle = assets.getBundle(bundleName);
    return bundle?.get(kind ?? (kindAt(bundle, path) as Kind<Asset>), path) ?? null;
  }

  /** Removes these callbacks; loading continues. */
  stopLoad<Asset>(
    path: string,
    bundle: string,
    kind: Kind<Asset> | null,
    onProgress: Progress | null,
    onComplete: OnComplete<Asset> | null,
  ): void {
    for (const waiter of this.#waiters.get(keyOf(path, bundle, kind)) ?? []) {
      if (waiter.onProgress === onProgress) waiter.onProgress = null;
      if (waiter.onComplete === onComplete) waiter.onComplete = null;
    }
  }

  loadBundleAsync(bundle: string): Promise<Bundle | null> {
    return assets.loadBundle(bundle);
  }

  loadAndRunScene(path: string, bundle: string, onProgress: Progress | null, onComplete: OnComplete<Scene>): void {
    const address = `${bundle}://${path}`;
    if (address === this.#loadingScene) {
      console.warn(`Scene "${path}" is being loaded already`);
      onComplete(null);
      return;
    }
    this.#loadingScene = address;
    guard(async () => {
      console.time(`LoadScene ${path}`);
      await assets.load(SCENE, address, onProgress ?? undefined);
      // Stones whose pictures were lost on the way can't be scraped, so this waits until the connection is back.
      await assets.loadShown(SCENE, address, () => true);
      const scene = await loadScene(address);
      console.timeEnd(`LoadScene ${path}`);
      this.#loadingScene = null;
      return onComplete(scene);
    });
  }

  loadAndRunSceneAsync(path: string, bundle: string): Promise<Scene | null> {
    return new Promise((done) => this.loadAndRunScene(path, bundle, null, done));
  }

  /**
   * Loads a picture, sound, JSON value, text or else bytes from a URL outside all bundles. The options may be omitted.
   */
  loadRemote<Asset>(url: string, ...rest: RemoteRequest<Asset>): void {
    const [options, onComplete] = rest.length === 2 ? rest : [null, rest[0]];
    const loading = import("./remote-asset").then(({ loadRemoteAsset }) => loadRemoteAsset(url, options ?? {}));
    const answered = loading.catch((error) => {
      console.error(error);
      return null;
    });
    if (onComplete) void answered.then((asset) => guard(onComplete, undefined, asset as Asset | null));
  }

  /** Also releases the assets that were loaded only because this one needs them. */
  release(path: string, bundleName = "resources"): void {
    const bundle = assets.getBundle(bundleName);
    bundle?.release(kindAt(bundle, path), path);
  }

  /** The asset's URL, which serves as its id. Null if the bundle isn't loaded or doesn't contain it. */
  getUUID(path: string, bundle: string, kind: Kind): string | null {
    return assets.getBundle(bundle)?.has(kind, path) ? `${bundle}://${path}` : null;
  }

  releasePrefabtDepsRecursively(id: string): void {
    const { path, bundle } = assets.split(id);
    this.release(path, bundle);
  }

  releaseBundle(bundle: string): void {
    assets.removeBundle(bundle);
  }

  /** Assets that were loaded from it stay in memory. */
  unloadBundle(bundle: string): void {
    assets.forgetBundle(bundle);
  }

  dump(): void {
    const lines = assets.bundleNames.flatMap(
      (name) => assets.getBundle(name)?.held.map((key) => `${name} ${key}`) ?? [],
    );
    for (const line of lines) console.log(line);
    console.log(`当前资源总数:${lines.length}`);
  }

  async #fetch(path: string, bundleName: string, kind: Kind | null, waiters: Waiter[]): Promise<void> {
    const key = keyOf(path, bundleName, kind);
    this.#waiters.set(key, waiters);
    const tellProgress: Progress = (...step) => {
      for (const { onProgress } of waiters) if (onProgress) guard(onProgress, undefined, ...step);
    };
    const bundle = await assets.loadBundle(bundleName);
    const asset = bundle && (await bundle.load(kind ?? kindAt(bundle, path), path, tellProgress));
    this.#waiters.delete(key);
    for (const { onComplete } of waiters) if (onComplete) guard(onComplete, undefined, asset as never);
  }
}
