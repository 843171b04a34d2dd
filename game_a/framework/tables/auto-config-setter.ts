import { ConfigManager } from "./config-manager";
import type { ConfigTable } from "./config-table";
import { AudioConfig2, ResConfig, SampleConfig, SubGameConfig } from "./resources-tables";

const tablesOf = new Map<string, readonly ConfigTable[]>([
  ["resources", [AudioConfig2, ResConfig, SampleConfig, SubGameConfig]],
]);

/** The registry of tables by bundle. */
export class AutoConfigSetter {
  /** Called by the game when its module loads, so that the framework doesn't depend on the game. */
  static declare(bundle: string, tables: readonly ConfigTable[]): void {
    tablesOf.set(bundle, tables);
  }

  static SetConfig(bundle = "resources"): void {
    for (const table of tablesOf.get(bundle) ?? []) ConfigManager.AddConfig(table, bundle);
  }
}
