/** A table in a bundle's "config" folder. It is empty until its bundle's tables are loaded. */
export class ConfigTable<Row = unknown> {
  readonly path: string;
  /** The file is one record, which stands in `data`, not a set of rows. */
  readonly isConst: boolean;
  /** Read in the place of `path` outside test mode. */
  readonly extPath: string | null;

  /** Rows by id. */
  data: Record<string | number, Row> = {};
  /** Rows by rising id. */
  dataList: Row[] = [];

  constructor(name: string, { isConst = false, extPath = null as string | null } = {}) {
    this.path = name && `config/${name}`;
    this.isConst = isConst;
    this.extPath = extPath;
  }

  get lastData(): Row | undefined {
    return this.dataList.at(-1);
  }

  /** Takes the content of its file. */
  fill(file: unknown): void {
    this.data = (file ?? {}) as Record<string, Row>;
    this.dataList = this.isConst ? [] : Object.values(this.data).filter((row) => row !== null);
  }
}

/** The file of a table: `DATA.at({ "config/JadeConfig": rowsById(JADES) })`. */
export function rowsById<Row extends { id: number }>(rows: readonly Row[]): Record<number, Row> {
  return Object.fromEntries(rows.map((row) => [row.id, row]));
}
