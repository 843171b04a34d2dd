import { RenderTexture, ShaderProgram, Sprite } from "#engine/draw";
import { Color, type Point, type Size } from "#engine/math";
import { Node } from "#engine/node";
import { type Pixels, readTex2DPixels } from "../mask";
import { type KeltoStone, kindOfPiece, MaterialKind, piecesOf, SEED_TYPES, seedKindFromSpriteName } from "../stone";
import { blur } from "./blur-shader";

const SHARP_SIDE = 384;
const SOFT_SIDE = 128;

const WITH_CRACK_CORES = new ShaderProgram(`
uniform sampler2D uCodes;
void main() {
  float core;
  ${blur("core", ".008", 12, "texture(uCodes, at).b")}
  finalColor = vec4(texture(uCodes, vUV).rgb, core);
}`);

/** Thin cracks are lost in the blur, but lower the price like any other: the middle of each is made visible. */
const WITH_THIN_CRACKS = new ShaderProgram(`
uniform sampler2D uCores;
void main() {
  vec4 here = texture(uCores, vUV);
  float most = .02;
  for (float turn = 0.; turn < 6.; turn += .785)
    most = max(most, texture(uCores, vUV + .008 * vec2(cos(turn), sin(turn))).a);
  finalColor = vec4(here.rgb, max(here.a, .33 * smoothstep(.4, .85, here.a / most)));
}`);

const SOFTENED = new ShaderProgram(`
uniform sampler2D uCodes;
void main() {
  vec3 close;
  float wide;
  ${blur("close", ".06", 48, "texture(uCodes, at).rgb")}
  ${blur("wide", ".125", 128, "texture(uCodes, at).g")}
  finalColor = vec4(close, wide);
}`);

/**
 * Draws a stone's contents as the colour codes from which its price is read. Red: grade of the jade (0, 0.5 or 1);
 * green: colour pieces; blue: cracks (above 0.75: deep). `field` is the area that the picture covers.
 */
export function drawCodes(stone: KeltoStone, field: Size, width: number, height: number): RenderTexture {
  const all = new Node("codes");
  for (const piece of piecesOf(stone)) {
    const sprite = piece.getComponent(Sprite);
    if (!sprite?.frame) continue;
    const { position, angle, scale } = piece;
    const twin = Object.assign(all.addChild(new Node(piece.name)), { position, angle, scale });
    twin.setSize(piece.width, piece.height);
    twin.addComponent(Sprite, { sizing: "node", frame: sprite.frame, ...codeOf(kindOfPiece(piece), sprite) });
  }
  const codes = new RenderTexture(width, height);
  codes.clear(Color.BLACK);
  codes.draw(all, field);
  all.destroy();
  return codes;
}

/** Overlapping jade pieces add up; a crack replaces the one below. */
function codeOf(kind: MaterialKind, { frame, color: { a } }: Sprite): Pick<Sprite, "color" | "blend"> {
  if (kind === MaterialKind.SE) return { color: new Color(0, 255, 0, a), blend: "add" };
  if (kind === MaterialKind.CRACK_DEEP) return { color: new Color(0, 0, 255, a), blend: "screen" };
  if (kind === MaterialKind.CRACK_SHALLOW) return { color: new Color(0, 0, 255, (a * 128) / 255), blend: "screen" };
  const fineness = Math.floor((seedKindFromSpriteName(frame!.name) * 255) / SEED_TYPES.length);
  return { color: new Color(fineness, 0, 0, a), blend: "add" };
}

/** The two textures from which the jade shader draws, covering the stone's whole frame. */
export class Contents {
  static readonly #shared = new Map<string, Contents>();

  /** Shared by all carvings of one stone. Each caller must `destroy` it; the textures are freed with the last. */
  static shared(stone: KeltoStone, frame: Size): Contents {
    const contents = Contents.#shared.get(stone.seedCode) ?? new Contents(stone, frame);
    Contents.#shared.set(stone.seedCode, contents);
    contents.#sharers++;
    return contents;
  }

  /** The colour codes; alpha holds the middle lines of the cracks. */
  readonly sharp = new RenderTexture(SHARP_SIDE, SHARP_SIDE);
  readonly soft = new RenderTexture(SOFT_SIDE, SOFT_SIDE);
  #softPixels: Pixels | null = null;
  #sharers = 0;

  constructor(
    stone: KeltoStone,
    private readonly frame: Size,
  ) {
    const codes = drawCodes(stone, frame, SHARP_SIDE, SHARP_SIDE);
    const cores = new RenderTexture(SHARP_SIDE, SHARP_SIDE);
    cores.shade(WITH_CRACK_CORES, { uCodes: codes });
    this.sharp.shade(WITH_THIN_CRACKS, { uCores: cores });
    this.soft.shade(SOFTENED, { uCodes: codes });
    for (const texture of [codes, cores]) texture.destroy();
  }

  /** Average contents around a point of the stone, each from 0 to 1. */
  around({ x, y }: Point): { fineness: number; green: number } {
    this.#softPixels ??= readTex2DPixels(this.soft);
    const column = Math.floor((0.5 + x / this.frame.width) * SOFT_SIDE);
    const row = Math.floor((0.5 - y / this.frame.height) * SOFT_SIDE);
    const share = (channel: number) => (this.#softPixels?.data[4 * (row * SOFT_SIDE + column) + channel] ?? 0) / 255;
    return { fineness: share(0), green: share(1) };
  }

  destroy(): void {
    if (--this.#sharers > 0) return;
    for (const [seed, contents] of Contents.#shared) if (contents === this) Contents.#shared.delete(seed);
    this.sharp.destroy();
    this.soft.destroy();
  }
}
