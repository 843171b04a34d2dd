import { guard } from "#engine/events";
import type { Scene } from "#engine/node";
import { bindPackage } from "../../ui/pages";
import { gEvents } from "../events";
import { ConfigManager } from "../tables/config-manager";
import { Vq } from "../vq";
import { LoadUIPack } from "./load-ui-pack";
import { LoadingGroup } from "./loading-group";

type OnDone = () => unknown;

/** Loads groups of assets, and reports the progress to the loading screen. Failed assets count as loaded. */
export class LoadingManager {
  static readonly instance = new LoadingManager();

  loadCfgFiles(onDone: OnDone): void {
    Vq.message.dispatchEvent(gEvents.on_invoke_loading);
    guard(() => ConfigManager.StartLoad(onDone));
  }

  loadUIPackages(onDone: OnDone, packages = [new LoadUIPack("Main"), new LoadUIPack("SubGame")]): void {
    loadAll(packages, (pack, done) => pack.startLoad(done), onDone, true);
  }

  /** Loads UI packages by name, and registers their classes when all have loaded. */
  async loadUIPackage(names: readonly string[] = []): Promise<void> {
    const packages = names.map((name) => new LoadUIPack(name));
    await new Promise<void>((done) => this.loadUIPackages(done, packages));
    for (const { packName } of packages) bindPackage(packName);
  }

  /** The assets to load at start-up, before the records. This game has none. */
  getStartLoadDatas(): LoadingGroup {
    return new LoadingGroup();
  }

  startLoad(group: LoadingGroup | null, onDone: OnDone, report = true): void {
    const items = group?.datas ?? [];
    if (report && items.length > 0) tellProgress(0);
    loadAll(items, ({ path, bundle, type }, done) => Vq.res.load(path, bundle, type, null, done), onDone, report);
  }

  loadScene(name: string, bundle: string, onDone: (scene: Scene | null) => unknown, report = true): void {
    if (report) tellProgress(0);
    Vq.res.loadAndRunScene(name, bundle, report ? (finished, total) => tellProgress(finished / total) : null, onDone);
  }
}

function loadAll<Item>(
  items: readonly Item[],
  load: (item: Item, done: OnDone) => void,
  onDone: OnDone,
  report: boolean,
) {
  if (items.length === 0) guard(onDone);
  let loaded = 0;
  const count = () => {
    loaded++;
    if (report) tellProgress(loaded / items.length);
    if (loaded === items.length) guard(onDone);
  };
  for (const item of items) load(item, count);
}

function tellProgress(share: number): void {
  Vq.message.dispatchEvent(gEvents.on_load_progress_changed, share);
}
