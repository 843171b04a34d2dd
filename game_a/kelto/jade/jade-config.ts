import { ConfigTable } from "../../framework";
import { JADE_TYPES, type JadeRow, type JadeType } from "./jade-rows";

const E_type = Object.fromEntries(JADE_TYPES.map((type) => [type, type])) as { [Type in JadeType]: Type };

/** The types of carvings. */
export const JadeConfig = Object.assign(new ConfigTable<JadeRow>("JadeConfig"), { E_type });

export function findJadeRow(type: string): JadeRow | null {
  return JadeConfig.dataList.find((row) => row.type === type) ?? null;
}
