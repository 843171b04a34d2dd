/*
 * Describes messages as ordered lists of named fields, and derives from them both the static types
 * and the conversion to and from bytes. `encode` turns an object into numbered wire fields, and
 * `decode` starts from the defaults of `create` and overwrites them with what it reads. Nested
 * messages go through the same two methods. Messages remain plain objects; their type is
 * remembered in a map beside them.
 */
import { readFields, type WireField, writeFields } from "./wire";

/** Numbers are integers. A type in brackets is a list of that type. */
type Single = "text" | "number" | "flag" | MessageType;
type Kind = Single | readonly [MessageType];

/** Fields are numbered from 1 in this order, so new ones must be added at the end. */
export type Fields = Record<string, Kind>;

type Scalars = { text: string; number: number; flag: boolean };

/**
 * The type of a decoded message: lists become arrays, and a nested message may be null because it
 * has no default.
 */
export type Shape<F> = {
  -readonly [Name in keyof F]: F[Name] extends keyof Scalars
    ? Scalars[F[Name]]
    : F[Name] extends readonly [{ fields: infer Item }]
      ? Shape<Item>[]
      : F[Name] extends { fields: infer Inner }
        ? Shape<Inner> | null
        : never;
};

/** A message in which all fields are optional. */
export type Draft<Value> = Value extends object ? { [Name in keyof Value]?: Draft<Value[Name]> } : Value;

const DEFAULTS: Scalars = { text: "", number: 0, flag: false };
/**
 * Held weakly, so that remembering a message's type doesn't keep the message in memory.
 */
const typesOfMessages = new WeakMap<object, MessageType>();

export class MessageType<const F extends Fields = Fields> {
  constructor(
    readonly name: string,
    readonly fields: F,
  ) {}

  /** The type of a message that was created by `create` or `decode`. */
  static of(message: object): MessageType | undefined {
    return typesOfMessages.get(message);
  }

  getTypeUrl(prefix = "type.googleapis.com"): string {
    return `${prefix}/${this.name}`;
  }

  /**
   * Only the outer object is registered and completed with defaults. Nested drafts need neither,
   * since `encode` takes their type from the field.
   */
  create(values?: Draft<Shape<F>>): Shape<F> {
    const defaults = Object.entries(this.fields).map(([name, kind]) => [name, defaultOf(kind)]);
    const message = { ...Object.fromEntries(defaults), ...values };
    typesOfMessages.set(message, this);
    return message;
  }

  encode(message: Draft<Shape<F>>): Uint8Array {
    const fields = Object.entries(this.fields).flatMap(([name, kind], index) => {
      const value = (message as Record<string, unknown>)[name];
      // Values such as 0, "", false and null aren't written, because `decode` restores the
      // defaults. `{ result: 0 }` thus yields no field at all. Items inside a list are all
      // written.
      const items = !value ? [] : isList(kind) ? (value as unknown[]) : [value];
      return items.map((item) => ({ number: index + 1, value: toWire(singleOf(kind), item) }));
    });
    return writeFields(fields);
  }

  /** Unknown fields are skipped. */
  decode(bytes: Uint8Array): Shape<F> {
    const message: Record<string, unknown> = this.create();
    const known = Object.entries(this.fields);
    for (const { number, value } of readFields(bytes)) {
      if (!known[number - 1]) continue;
      const [name, kind] = known[number - 1];
      const item = fromWire(singleOf(kind), value);
      // List items arrive as separate fields and are collected, whereas for a single field the
      // last value wins.
      if (isList(kind)) (message[name] as unknown[]).push(item);
      else message[name] = item;
    }
    return message as Shape<F>;
  }
}

const isList = (kind: Kind): kind is readonly [MessageType] => Array.isArray(kind);
const singleOf = (kind: Kind): Single => (isList(kind) ? kind[0] : kind);

function defaultOf(kind: Kind): unknown {
  if (isList(kind)) return [];
  return typeof kind === "string" ? DEFAULTS[kind] : null;
}

function toWire(kind: Single, value: unknown): WireField["value"] {
  // `BigInt` turns true into 1 and throws on a fraction such as 1.5, so numbers must be whole.
  if (kind === "number" || kind === "flag") return BigInt(value as number | boolean);
  if (kind !== "text") return kind.encode(value as object);
  if (typeof value !== "string") throw new TypeError(`A ${typeof value} is no text`);
  return new TextEncoder().encode(value);
}

function fromWire(kind: Single, value: WireField["value"]): unknown {
  if (typeof value === "bigint") {
    // Integers beyond 2^53 lose precision here.
    if (kind === "number") return Number(value);
    if (kind === "flag") return value !== 0n;
  } else {
    if (kind === "text") return new TextDecoder().decode(value);
    if (kind instanceof MessageType) return kind.decode(value);
  }
  // Reached if the bytes hold a number where the field expects text or a message, or the reverse.
  throw new TypeError("A field is of the wrong kind");
}
