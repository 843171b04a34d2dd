import type { Node } from "#engine/node";

export enum MaterialKind {
  /** The white body of the jade. */
  SEED,
  /** The coloured parts of the jade. */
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

/** These words in the name of a piece's picture tell its grade, from good to best. */
export const SEED_TYPES = ["nuo", "boli"] as const;

/** Names are searched in this order, since "seed" contains "se". */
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

/** Pieces that were placed by hand have no tag and are recognised by name. */
export function kindOfPiece(piece: PieceNode): MaterialKind {
  return piece.__kind ?? kindFromNodeName(piece.name);
}

/** 0 for plain rock, 1 for "nuo", 2 for "boli". */
export function seedKindFromSpriteName(name: string): number {
  return SEED_TYPES.findIndex((type) => name.toLowerCase().includes(type)) + 1;
}
