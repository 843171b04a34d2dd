import { BufferAttribute, BufferGeometry } from "three";

/** Values by attribute name, with the number of values per corner. */
export type Attributes = Record<string, [size: number, values: ArrayLike<number>]>;

export function geometryOf(attributes: Attributes, indices?: ArrayLike<number>): BufferGeometry {
  const geometry = new BufferGeometry();
  for (const [name, [size, values]] of Object.entries(attributes))
    geometry.setAttribute(name, new BufferAttribute(new Float32Array(values), size));
  if (indices) setIndices(geometry, indices);
  if (!attributes.normal) geometry.computeVertexNormals();
  return geometry;
}

/**
 * Returns a geometry with a list of indices. It isn't of the class of a primitive, since three.js would calculate each
 * copy of that again.
 */
export function plain(source: BufferGeometry): BufferGeometry {
  const geometry = Object.assign(new BufferGeometry(), { attributes: source.attributes, index: source.index });
  if (geometry.index) return geometry;
  const inOrder = new Uint32Array(geometry.attributes.position.count).map((_, index) => index);
  return setIndices(geometry, inOrder);
}

/** Combines geometries. Missing colours are white, other missing attributes are 0. */
export function fuse(parts: BufferGeometry[]): BufferGeometry {
  const corners = parts.reduce((sum, part) => sum + part.attributes.position.count, 0);
  const indices = new Uint32Array(parts.reduce((sum, part) => sum + part.index!.count, 0));
  const attributes: Record<string, [number, Float32Array]> = { position: [3, new Float32Array(corners * 3)] };
  let [first, filled] = [0, 0];
  for (const part of parts) {
    for (const [name, { itemSize, array }] of Object.entries(part.attributes)) {
      attributes[name] ??= [itemSize, new Float32Array(corners * itemSize).fill(name === "color" ? 1 : 0)];
      attributes[name][1].set(array, first * itemSize);
    }
    for (const index of part.index!.array) indices[filled++] = first + index;
    first += part.attributes.position.count;
  }
  return geometryOf(attributes, indices);
}

function setIndices(geometry: BufferGeometry, indices: ArrayLike<number>): BufferGeometry {
  const List = geometry.attributes.position.count < 0xffff ? Uint16Array : Uint32Array;
  return geometry.setIndex(new BufferAttribute(new List(indices), 1));
}
