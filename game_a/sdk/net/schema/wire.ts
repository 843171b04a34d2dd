// The wire format of Protocol Buffers: each field is a tag, followed by a number or by bytes with their length.

const VARINT = 0;
const SIZED = 2;
const FIXED_SIZES: Record<number, number> = { 1: 8, 5: 4 };

export interface WireField {
  number: number;
  value: bigint | Uint8Array;
}

export function writeFields(fields: WireField[]): Uint8Array {
  return Uint8Array.from(
    fields.flatMap(({ number, value }) =>
      typeof value === "bigint"
        ? [...varint(number * 8 + VARINT), ...varint(value)]
        : [...varint(number * 8 + SIZED), ...varint(value.length), ...value],
    ),
  );
}

/** Throws if the data is truncated or malformed. Fixed-size fields are skipped, since our messages don't use them. */
export function readFields(bytes: Uint8Array): WireField[] {
  const reader = new Reader(bytes);
  const fields: WireField[] = [];
  while (!reader.isDone) {
    const tag = Number(reader.varint());
    const [number, kind] = [tag >>> 3, tag & 7];
    if (kind === VARINT) fields.push({ number, value: BigInt.asIntN(64, reader.varint()) });
    else if (kind === SIZED) fields.push({ number, value: reader.take(Number(reader.varint())) });
    else if (kind in FIXED_SIZES) reader.take(FIXED_SIZES[kind]);
    else throw new Error(`Unknown wire type ${kind}`);
  }
  return fields;
}

function varint(value: number | bigint): number[] {
  const bytes: number[] = [];
  let rest = BigInt.asUintN(64, BigInt(value));
  for (; rest > 127n; rest >>= 7n) bytes.push(Number(rest & 127n) | 128);
  return [...bytes, Number(rest)];
}

class Reader {
  #at = 0;

  constructor(private readonly bytes: Uint8Array) {}

  get isDone(): boolean {
    return this.#at >= this.bytes.length;
  }

  take(count: number): Uint8Array {
    if (this.#at + count > this.bytes.length) throw new Error("The message breaks off");
    this.#at += count;
    return this.bytes.subarray(this.#at - count, this.#at);
  }

  varint(): bigint {
    let value = 0n;
    for (let shift = 0n; shift < 70n; shift += 7n) {
      const [byte] = this.take(1);
      value |= BigInt(byte & 127) << shift;
      if (byte < 128) return value;
    }
    throw new Error("A number is longer than 64 bits");
  }
}
