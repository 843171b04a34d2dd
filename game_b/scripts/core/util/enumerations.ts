type Enumeration = Record<string, string | number>;

/** In order of declaration, without the reverse mappings that numeric enumerations have. */
export function getKeyArrOfEnum<Table extends Enumeration>(table: Table): (keyof Table & string)[] {
  return Object.keys(table).filter((name) => Number.isNaN(Number(name)));
}

export function getValueArrOfEnum<Table extends Enumeration>(table: Table): Table[keyof Table][] {
  return getKeyArrOfEnum(table).map((name) => table[name]);
}
