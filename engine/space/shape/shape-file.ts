import { type Attributes, geometryOf } from "./geometry";
import { Shape } from "./shape";

/** The file starts with the length of this header, and the header as JSON. Then the indices and attributes follow. */
interface Header {
  corners: number;
  indices: number;
  /** Each value is stored in 16 bits, relative to `least` and `most`. */
  attributes: { name: string; size: number; least: number; most: number }[];
}

const STEPS = 0xffff;
const listFor = (corners: number) => (corners < STEPS ? Uint16Array : Uint32Array);

export function shapeToBytes(shape: Shape): Uint8Array {
  const attributes = Object.entries(shape.geometry.attributes).map(([name, { itemSize }]) => {
    const values = shape.values(name);
    const least = values.reduce((a, b) => Math.min(a, b), 0);
    return { name, size: itemSize, least, most: values.reduce((a, b) => Math.max(a, b), least + 1e-9) };
  });
  const header: Header = { corners: shape.cornerCount, indices: shape.indices.length, attributes };
  const json = JSON.stringify(header);
  const text = new TextEncoder().encode(json.padEnd(Math.ceil(json.length / 4) * 4));
  const packed = attributes.map(({ name, least, most }) =>
    Uint16Array.from(shape.values(name), (value) => Math.round(((value - least) / (most - least)) * STEPS)),
  );
  const parts = [Uint32Array.of(text.length), text, new (listFor(header.corners))(shape.indices), ...packed];
  const bytes = new Uint8Array(parts.reduce((sum, part) => sum + part.byteLength, 0));
  let at = 0;
  for (const part of parts) {
    bytes.set(new Uint8Array(part.buffer), at);
    at += part.byteLength;
  }
  return bytes;
}

/** Throws an error if the file is incomplete or has another format. */
export function shapeFromBytes(file: ArrayBuffer): Shape {
  const [length] = new Uint32Array(file, 0, 1);
  const header: Header = JSON.parse(new TextDecoder().decode(new Uint8Array(file, 4, length)));
  const indices = new (listFor(header.corners))(file, 4 + length, header.indices);
  const attributes: Attributes = {};
  let at = 4 + length + indices.byteLength;
  for (const { name, size, least, most } of header.attributes) {
    const packed = new Uint16Array(file, at, header.corners * size);
    attributes[name] = [size, Float32Array.from(packed, (step) => least + (step / STEPS) * (most - least))];
    at += packed.byteLength;
  }
  return new Shape(geometryOf(attributes, indices));
}
