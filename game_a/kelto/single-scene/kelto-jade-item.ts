/*
 * Turns a stone's list of pieces into sprite nodes and keeps the sum of their values.
 * `setFromStone` chooses the pieces and hands them to `setJades` and `setCracks`, which both
 * rebuild their container through `fill`. The shape and the crack flag are stored apart from the
 * nodes that display them, so they can be set before those nodes are bound; `onEnable` applies
 * them again.
 */
import { type Frame, Sprite } from "#engine/draw";
import { toDegrees } from "#engine/math";
import { Component, Node, registerComponent } from "#engine/node";
import {
  type KeltoAssetPool,
  KeltoStone,
  KIND_BASE_VALUE,
  kindToNameTag,
  MaterialKind,
  type PieceNode,
  type StoneData,
  type StonePiece,
} from "../stone";

/**
 * Side of a piece whose frame reports a width or height of 0.
 */
const FALLBACK_SIDE = 200;

/**
 * Scale counts twice because it changes both width and height: a piece with a base value of 2000
 * at scale 0.5 is worth 500. An empty list gives 0.
 */
export const valueOfPieces = (pieces: readonly StonePiece[]): number =>
  pieces.reduce((sum, { kind, scale }) => sum + KIND_BASE_VALUE[kind] * scale * scale, 0);

/** Shows the most valuable colour pieces of a stone inside a shape, and adds up their value. */
export class KeltoJadeItem extends Component {
  shapeMaskSprite: Sprite | null = null;
  jadeContainer: Node | null = null;
  crackContainer: Node | null = null;
  assetPool: KeltoAssetPool | null = null;

  #shape: Frame | null = null;
  #showCracks = false;
  #value = 0;

  get value(): number {
    return this.#value;
  }

  get shape(): Frame | null {
    return this.#shape;
  }

  set shape(shape: Frame | null) {
    this.#shape = shape;
    this.#applyShape();
  }

  get showCracks(): boolean {
    return this.#showCracks;
  }

  set showCracks(shown: boolean) {
    this.#showCracks = shown;
    if (this.crackContainer) this.crackContainer.active = shown;
  }

  /**
   * `toSorted` works on a copy, so the stone's own list keeps its order, and the swapped operands
   * put the dearest piece first. Cracks are built only if `showCracks` is already true at this
   * call, so set the flag before.
   */
  setFromStone(stone: KeltoStone | StoneData, most = Infinity): void {
    const { ses, shallowCracks, deepCracks } = stone instanceof KeltoStone ? stone.snapshot : stone;
    this.setJades(ses.toSorted((one, other) => valueOfPieces([other]) - valueOfPieces([one])).slice(0, most));
    if (this.#showCracks) this.setCracks([...shallowCracks, ...deepCracks]);
  }

  /**
   * The value covers the pieces passed in, whether or not a sprite was found for them.
   */
  setJades(pieces: readonly StonePiece[]): void {
    fill(this.jadeContainer, pieces, () => this.assetPool?.seSprites);
    this.#value = valueOfPieces(pieces);
  }

  setCracks(pieces: readonly StonePiece[]): void {
    const { deepCrackSprites, shallowCrackSprites } = this.assetPool ?? {};
    fill(this.crackContainer, pieces, (kind) =>
      kind === MaterialKind.CRACK_DEEP ? deepCrackSprites : shallowCrackSprites,
    );
  }

  override onEnable(): void {
    this.#applyShape();
    // Assigning the flag to itself runs the setter, which passes it on to a container bound since
    // then.
    this.showCracks = this.#showCracks;
  }

  #applyShape(): void {
    const [sprite, frame] = [this.shapeMaskSprite, this.#shape];
    // A null shape leaves the sprite with the frame it had before.
    if (!sprite || !frame) return;
    Object.assign(sprite, { sizing: "node", frame });
    sprite.node.setSize(frame.width, frame.height);
  }
}

registerComponent("KeltoJadeItem", KeltoJadeItem);

/**
 * Replaces the children of a container with one sprite node per piece. Without a container it does
 * nothing.
 */
function fill(
  container: Node | null,
  pieces: readonly StonePiece[],
  framesOf: (kind: MaterialKind) => Frame[] | undefined,
): void {
  if (!container) return;
  container.destroyAllChildren();
  for (const [index, { kind, spriteIndex, x, y, rotation, scale }] of pieces.entries()) {
    const frames = framesOf(kind);
    // Pieces without frames are skipped, but the index still advances, so node names keep the
    // position in the list.
    if (!frames?.length) continue;
    // The remainder keeps any stored index within the loaded frames: index 7 with 3 frames picks
    // frame 1.
    const frame = frames[spriteIndex % frames.length];
    const piece: PieceNode = new Node(`${kindToNameTag(kind)}_${index}`);
    // Pieces store their rotation in radians, while nodes take degrees.
    Object.assign(piece, { __kind: kind, layer: container.layer, x, y, angle: toDegrees(rotation) });
    piece.setScale(scale);
    piece.setSize(frame.width || FALLBACK_SIDE, frame.height || FALLBACK_SIDE);
    container.addChild(piece).addComponent(Sprite, { sizing: "node", frame });
  }
}
