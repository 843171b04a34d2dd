import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { Color, clamp, type Point3, toDegrees, Vec3 } from "#engine/math";
import { Component } from "#engine/node";
import { type Material, Mesh, Texture3D } from "#engine/space";
import { ease, scaled, tween } from "#engine/time";
import { gradeOf } from "../../../assets/main/models/grades";
import { jadeFinish } from "../../../assets/main/models/jade";
import { Fw } from "../../../framework";
import { GoodsControl } from "../../goods-control";
import { GameEvent, GameStep, texDir } from "../../names";
import { COAT_SIZE, Coat } from "./coat";

const TURN_PER_FRAME = toDegrees(0.02);
const PLAIN_CHALK = "#c6b4b6";
const SPIN_MS = 1000;
/** Seconds in which a gleam runs down the finished work, and between two gleams. */
const [GLEAM, GLEAM_EVERY] = [1.1, 4];
/** The progress at which the chalk that is left begins to stand out, and does so fully. */
const [CALLS_FROM, CALLS_FULLY] = [0.6, 0.88];

/** A carved work. It turns while the finger is down, shines where it is rubbed, and spins when it is done. */
export class PolishPainter extends Component {
  #material!: Material;
  /** None until its pictures are there. */
  #coat: Coat | null = null;
  #seconds = 0;
  #doneAt: number | null = null;
  /** 1 at a stroke, and soon 0 after it. */
  #warmth = 0;

  override async onEnable(): Promise<void> {
    const { selectGoodsId, selectStoneLv: level } = Fw.state;
    const mesh = this.getComponent(Mesh)!;
    this.#material = mesh.material = mesh.material!.copy(jadeFinish(level));
    this.#coat = null;
    Fw.on(GameEvent.Polish, this, this.draw);
    Fw.on(GameEvent.PolishComplete, this, this.drawComplete);

    const [jade, chalk] = await Promise.all([
      pixelsOf(`Lv${level}.jpg`, gradeOf(level).body),
      pixelsOf("jiemian.jpg", PLAIN_CHALK),
    ]);
    this.#coat = new Coat(jade, chalk, GoodsControl.I.getGoodsMeshInfo2TexRate(selectGoodsId));
    this.#material.set({ map: this.#coat.working, uniforms: { finished: this.#coat.finished } });
  }

  /** It steps out of the stone, at first no larger than its mask. */
  override start(): void {
    const size = this.node.scaleX;
    tween(this.node)
      .set({ ...scaled(size * 0.55), scaleZ: size * 0.55 })
      .to(0.5, { ...scaled(size), scaleZ: size }, { easing: ease.cubicOut })
      .start();
  }

  override update(dt: number): void {
    if (Fw.state.mouseDownStatus && Fw.state.gameStep === GameStep.polish)
      this.node.eulerY = (this.node.eulerY + TURN_PER_FRAME) % 360;
    this.#seconds += dt;
    this.#warmth *= Math.exp(-3 * dt);
    const calling = clamp(((this.#coat?.progress ?? 0) - CALLS_FROM) / (CALLS_FULLY - CALLS_FROM), 0, 1);
    const gleam = this.#doneAt === null ? 0 : Math.min(1, ((this.#seconds - this.#doneAt) % GLEAM_EVERY) / GLEAM);
    this.#material.set({ uniforms: { seconds: this.#seconds, warmth: this.#warmth, calling, gleam } });
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  /** Takes a point of the world. */
  draw(point: Point3): void {
    const coat = this.#coat;
    if (!coat) return;
    const rubbedAt = Fw.d3.positionWorld2local(point, this.node);
    this.#material.set({ uniforms: { rubbedAt } });
    this.#warmth = 1;
    if (coat.progress < 1) coat.rub(...this.#placeNear(rubbedAt));
    else this.#material.set({ map: coat.finished });
    Fw.emit(GameEvent.PolishProgress, coat.progress);
  }

  drawComplete(): void {
    this.#material.set({ map: this.#coat?.finished });
    this.#doneAt = this.#seconds;
    Fw.d3.tween(this.node, { rotationEuler: new Vec3(0, 720, 0), easing: ease.cubicOut }, SPIN_MS, () => this.#sway());
    Fw.emit(GameEvent.CompleteAni);
  }

  #sway(): void {
    const side = (eulerY: number) =>
      tween(this.node).to(1.8, { eulerY }, { easing: ease.sineOut }).to(1.8, { eulerY: 720 }, { easing: ease.sineIn });
    tween(this.node).sequence(side(738), side(702)).forever().start();
  }

  /** The place in the texture of the nearest corner; among equals, of the first. */
  #placeNear({ x, y, z }: Vec3): [number, number] {
    const shape = this.getComponent(Mesh)!.shape!;
    const [positions, places] = [shape.values("position"), shape.values("uv")];
    let [nearest, least] = [0, Infinity];
    for (let at = 0; at < positions.length; at += 3) {
      const far = (positions[at] - x) ** 2 + (positions[at + 1] - y) ** 2 + (positions[at + 2] - z) ** 2;
      if (far < least) [nearest, least] = [at / 3, far];
    }
    return [places[nearest * 2], places[nearest * 2 + 1]];
  }
}

/** A picture that can't be had becomes a plain colour, so that polishing still has an end. */
async function pixelsOf(name: string, plain: string): Promise<Uint8Array> {
  const picture = await assets.load(PICTURE, texDir + name);
  if (picture) return Texture3D.fromPicture(picture).pixels;
  const { r, g, b } = Color.from(plain);
  return Texture3D.painted(COAT_SIZE, (_u, _v, out) => out.splice(0, 3, r, g, b)).pixels;
}
