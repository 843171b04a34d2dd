import { assets } from "#engine/assets";
import { type Frame, PICTURE } from "#engine/draw";
import { clamp, type Point3, toDegrees, Vec3 } from "#engine/math";
import { Component } from "#engine/node";
import { type Material, Mesh, Texture3D } from "#engine/space";
import { ease, scaled, tween } from "#engine/time";
import { jadeFinish } from "../../../assets/main/models/jade";
import { Inside } from "../../../assets/main/models/stones/inside";
import { KINDS } from "../../../assets/main/models/stones/kinds";
import { textureOf } from "../../../assets/main/models/textures";
import { REACH } from "../../../assets/main/models/works/chalk-coat";
import { Fw } from "../../../framework";
import { GoodsControl } from "../../goods-control";
import { d3TexDir, GameEvent, GameStep, texDir } from "../../names";
import { Coat } from "./coat";
import { Remains, turnBetween } from "./remains";
import { RubbedShare } from "./rubbed-share";

const TURN_PER_FRAME = toDegrees(0.02);
const AHEAD = new Vec3(0, 0, 1);
const PICTURE_SIZE = 256;
const SPIN_MS = 1000;
/** Seconds that a gleam takes to run down the finished carving, and between two gleams. */
const [GLEAM, GLEAM_EVERY] = [1.1, 4];
/** Progress at which the remaining chalk starts to be highlighted, and at which it is fully highlighted. */
const [CALLS_FROM, CALLS_FULLY] = [0.6, 0.88];
/** Progress at which strokes start to reach missed chalk, and how far they reach at the end, in units of the mesh. */
const [HELPS_FROM, HELPS_WITHIN] = [0.8, 0.8];
/** How fast the rest of the chalk vanishes from the finished carving, in units of the mesh per second. */
const CLEARS = 5;
/** Speed at which a released carving turns towards its remaining chalk. */
const TURNS_BACK = 5;

/** A carving that is polished. It rotates while the finger is down, and spins when it is finished. */
export class PolishPainter extends Component {
  #material!: Material;
  #coat!: Coat;
  #rubbed!: RubbedShare;
  #remains!: Remains;
  /** The last point that was rubbed, in the space of the mesh. */
  #rubbedAt = new Vec3();
  /** The rotation to which a released carving turns. */
  #turnTo: number | null = null;
  #seconds = 0;
  #doneAt: number | null = null;
  /** Set to 1 by each stroke, then quickly falls to 0. */
  #warmth = 0;

  override async onEnable(): Promise<void> {
    this.#appear();
    const { selectGoodsId, selectStoneLv: level, selectStoneSeed: seed } = Fw.state;
    const { uniforms, pattern } = new Inside(seed, KINDS[level]);
    const mesh = this.getComponent(Mesh)!;
    this.#material = mesh.material = mesh.material!.copy(jadeFinish(level)).set({ uniforms: { ...uniforms, pattern } });
    const shape = mesh.shape!;
    this.#coat = new Coat(shape);
    this.#rubbed = new RubbedShare(GoodsControl.I.getGoodsMeshInfo2TexRate(selectGoodsId));
    this.#remains = new Remains(shape, this.#coat, this.#rubbed);
    Fw.on(GameEvent.Polish, this, this.draw);
    Fw.on(GameEvent.PolishComplete, this, this.drawComplete);

    // Until its pictures are there, it has plain colours.
    const load = (path: string) => assets.loadShown(PICTURE, path, () => this.isRunning);
    const paths = [`${texDir}Lv${level}.jpg`, `${texDir}jiemian.jpg`, `${d3TexDir}Lv${level}.jpg`];
    const [jade, chalk, face] = await Promise.all(paths.map(load));
    if (jade && chalk) this.#material.set({ map: chalkOver(jade, chalk) });
    if (face) this.#material.set({ uniforms: { face: textureOf(face, { repeats: true }) } });
  }

  /** Appears out of the stone, starting at the size of its stencil. */
  #appear(): void {
    const { node } = this;
    const size = node.scaleX;
    node.setScale(size * 0.55, size * 0.55, size * 0.55);
    tween(node)
      .to(0.5, { ...scaled(size), scaleZ: size }, { easing: ease.cubicOut })
      .start();
  }

  override update(dt: number): void {
    if (Fw.state.gameStep === GameStep.polish) this.#turn(dt);
    this.#seconds += dt;
    this.#warmth *= Math.exp(-3 * dt);
    const calling = this.#progressFrom(CALLS_FROM, CALLS_FULLY);
    const done = this.#doneAt === null ? 0 : this.#seconds - this.#doneAt;
    const gleam = Math.min(1, (done % GLEAM_EVERY) / GLEAM);
    const reach = REACH + done * CLEARS;
    this.#material.set({ uniforms: { seconds: this.#seconds, warmth: this.#warmth, calling, gleam, reach } });
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  /** The point is in world space. */
  draw(point: Point3): void {
    const { node } = this;
    const rubbedAt = Fw.d3.positionWorld2local(point, node);
    const towardsFelt = Fw.d3.positionWorld2local(AHEAD.plus(point), node).minus(rubbedAt).normalized();
    this.#rubbedAt = rubbedAt;
    this.#material.set({ uniforms: { rubbedAt } });
    this.#warmth = 1;
    if (this.#rubbed.progress < 1) this.#rub(rubbedAt, towardsFelt);
    Fw.emit(GameEvent.PolishProgress, this.#rubbed.progress);
  }

  /** Towards the end, each stroke also polishes the nearest spot that was missed. */
  #rub(at: Vec3, towardsFelt: Vec3): void {
    this.#rubbed.add(...this.#remains.placeOf(this.#coat.rub(at, towardsFelt)));
    const missed = this.#remains.nearestMissed(at, HELPS_WITHIN * this.#progressFrom(HELPS_FROM, 1));
    if (!missed) return;
    this.#coat.rub(missed.position, missed.normal);
    this.#rubbed.add(...missed.place);
  }

  drawComplete(): void {
    this.#doneAt = this.#seconds;
    Fw.d3.tween(this.node, { rotationEuler: new Vec3(0, 720, 0), easing: ease.cubicOut }, SPIN_MS, () => this.#sway());
    Fw.emit(GameEvent.CompleteAni);
  }

  /** Rotates while it is polished. When the finger is lifted it shows where chalk is left. */
  #turn(dt: number): void {
    const { node } = this;
    this.#remains.examine();
    if (Fw.state.mouseDownStatus) {
      node.eulerY = (node.eulerY + TURN_PER_FRAME) % 360;
      this.#turnTo = null;
    } else if (this.#progressFrom(CALLS_FROM, 1) > 0) {
      this.#turnTo ??= this.#remains.bestTurn(node.eulerY, this.#rubbedAt) ?? node.eulerY;
      node.eulerY += turnBetween(node.eulerY, this.#turnTo) * (1 - Math.exp(-TURNS_BACK * dt));
    }
  }

  /** 0 until the progress reaches `start`, and 1 from `end` on. */
  #progressFrom(start: number, end: number): number {
    return clamp((this.#rubbed.progress - start) / (end - start), 0, 1);
  }

  #sway(): void {
    const side = (eulerY: number) =>
      tween(this.node).to(1.8, { eulerY }, { easing: ease.sineOut }).to(1.8, { eulerY: 720 }, { easing: ease.sineIn });
    tween(this.node).sequence(side(738), side(702)).forever().start();
  }
}

/** The colour of jade that is covered with chalk. */
function chalkOver(jade: Frame, chalk: Frame): Texture3D {
  const [below, above] = [jade, chalk].map((picture) => Texture3D.fromPicture(picture).pixels);
  const bytes = below.map((byte, at) => (at % 4 === 3 ? 255 : Math.min(255, byte + above[at] / 2)));
  return new Texture3D(PICTURE_SIZE, PICTURE_SIZE, bytes, { repeats: true });
}
