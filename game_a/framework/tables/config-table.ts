/** A table in a bundle's "config" folder. It is empty until its bundle's tables are loaded. */
export class ConfigTable<Row = unknown> {
  readonly path: string;
  /** If true, the file is a single record, which is stored in `data`, and not a list of rows. */
  readonly isConst: boolean;
  /** Used in place of `path` outside test mode. */
  readonly extPath: string | null;

  /** Rows by id. */
  data: Record<string | number, Row> = {};
  /** Rows in ascending order of their ids. */
  dataList: Row[] = [];

  constructor(name: string, { isConst = false, extPath = null as string | null } = {}) {
    this.path = name && `config/${name}`;
    this.isConst = isConst;
    this.extPath = extPath;
  }

  get lastData(): Row | undefined {
    return this.dataList.at(-1);
  }

  /** Sets the content, as read from the file. */
  fill(file: unknown): void {
    this.data = (file ?? {}) as Record<string, Row>;
    this.dataList = this.isConst ? [] : Object.values(this.data).filter((row) => row !== null);
  }
}

/** Creates a table's file: `DATA.at({ "config/JadeConfig": rowsById(JADES) })`. */
export function rowsById<Row extends { id: number }>(rows: readonly Row[]): Record<number, Row> {
  return Object.fromEntries(rows.map((row) => [row.id, row]));
}
