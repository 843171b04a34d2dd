import { ConfigManager } from "./config-manager";
import type { ConfigTable } from "./config-table";
import { AudioConfig2, ResConfig, SampleConfig, SubGameConfig } from "./resources-tables";

const tablesOf = new Map<string, readonly ConfigTable[]>([
  ["resources", [AudioConfig2, ResConfig, SampleConfig, SubGameConfig]],
]);

/** Knows which tables belong to which bundle. */
export class AutoConfigSetter {
  /** A game names its bundle's tables as its module loads, so that the framework needn't know the game. */
  static declare(bundle: string, tables: readonly ConfigTable[]): void {
    tablesOf.set(bundle, tables);
  }

  static SetConfig(bundle = "resources"): void {
    for (const table of tablesOf.get(bundle) ?? []) ConfigManager.AddConfig(table, bundle);
  }
}
