import { assets, DATA } from "#engine/assets";
import { gEvents } from "../events";
import { Vq } from "../vq";
import type { ConfigTable } from "./config-table";

const registered = new Map<string, Set<ConfigTable>>();

/** Loads all tables of a bundle. */
export class ConfigManager {
  static AddConfig(table: ConfigTable, bundle = "resources"): void {
    if (!table.path) console.error("错误的配置字段", table);
    else registered.set(bundle, (registered.get(bundle) ?? new Set()).add(table));
  }

  /** Fills all tables at once when the last file has loaded. Tables without a file stay empty. */
  static async StartLoad(onDone?: () => unknown, bundle = "resources"): Promise<void> {
    console.log(`开始加载${bundle}配置`);
    const tables = [...(registered.get(bundle) ?? [])];
    const paths = tables.map(pathOf);
    let loaded = 0;
    const load = async (path: string) => {
      const file = await assets.load(DATA, `${bundle}://${path}`);
      Vq.message.dispatchEvent(gEvents.on_load_progress_changed, ++loaded / tables.length);
      return file;
    };
    const files = await Promise.all(paths.map(load));
    for (const [at, table] of tables.entries()) {
      console.log(`加载配置 ${bundle} ${paths[at]}  `);
      table.fill(files[at]);
    }
    await onDone?.();
  }
}

function pathOf({ path, extPath }: ConfigTable): string {
  if (!extPath || Vq.isGM) return path;
  console.error("使用玩家配置", extPath);
  return extPath;
}
