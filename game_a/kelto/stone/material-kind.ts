import type { Node } from "#engine/node";

export enum MaterialKind {
  /** The white body of the jade. */
  SEED,
  /** Its colour. */
  SE,
  CRACK_SHALLOW,
  CRACK_DEEP,
}

export const KIND_BASE_VALUE: Record<MaterialKind, number> = {
  [MaterialKind.SEED]: 50,
  [MaterialKind.SE]: 2000,
  [MaterialKind.CRACK_SHALLOW]: -50,
  [MaterialKind.CRACK_DEEP]: -200,
};

/** Words in the name of a seed piece's picture, from good to best. */
export const SEED_TYPES = ["nuo", "boli"] as const;

/** In the order in which a name is searched: "seed" holds "se" too. */
const TAGS: [MaterialKind, string][] = [
  [MaterialKind.CRACK_DEEP, "crack_deep"],
  [MaterialKind.CRACK_SHALLOW, "crack_shallow"],
  [MaterialKind.SEED, "seed"],
  [MaterialKind.SE, "se"],
];

export type PieceNode = Node & { __kind?: MaterialKind };

export function kindToNameTag(kind: MaterialKind): string {
  return TAGS.find(([tagged]) => tagged === kind)?.[1] ?? "seed";
}

export function kindFromNodeName(name: string): MaterialKind {
  return TAGS.find(([, tag]) => name.toLowerCase().includes(tag))?.[0] ?? MaterialKind.SEED;
}

/** A piece placed by hand has no tag, only its name. */
export function kindOfPiece(piece: PieceNode): MaterialKind {
  return piece.__kind ?? kindFromNodeName(piece.name);
}

/** 0 for plain rock, 1 for "nuo", 2 for "boli". */
export function seedKindFromSpriteName(name: string): number {
  return SEED_TYPES.findIndex((type) => name.toLowerCase().includes(type)) + 1;
}
