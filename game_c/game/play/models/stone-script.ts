import { clamp, type Point3, Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { Collider, type Material, Mesh } from "#engine/space";
import { ease, random } from "#engine/time";
import { loosenPieces } from "../../../assets/main/models/stones";
import { type Blade, sawInto, UNSAWN } from "../../../assets/main/models/stones/kerf";
import { reshape } from "../../../assets/main/models/stones/reshape";
import { Fw } from "../../../framework";
import type { StoneConf } from "../../mine-level-generator";
import { CutFace, GameEvent, NOT_CUT } from "../../names";
import { HAND, MOVE_MS } from "../motion";
import { noise } from "../noises";
import { dropEnd, dropHalf } from "./offcut";
import { type Cut, StoneFaces } from "./stone-faces";

const RINSE_SECONDS = 0.9;

/** A raw stone. Events with its id move, turn and cut it; it writes the results to the state. */
export class StoneScript extends Component {
  #conf!: StoneConf;
  #faces?: StoneFaces;
  #slot!: Vec3;
  /** Seconds since water started to run over the newest face; negative before that. */
  #rinsing = Infinity;

  init(conf: StoneConf): void {
    this.#conf = conf;
    this.#slot = this.node.position;
    reshape(this.node, this.#seed, conf.scale);
    this.#faces = new StoneFaces(this.node, conf, this.#seed);
    this.#part("ST_liefeng_a").active = random() < conf.lh;

    const id = this.node.serial;
    Fw.on(GameEvent.StoneSelect + id, this, this.onSelect);
    Fw.on(GameEvent.StoneRemove, this, this.remove);
    Fw.on(GameEvent.StoneHideLeft + id, this, this.hideLeft);
    Fw.on(GameEvent.StoneHideRight + id, this, this.hideRight);
    Fw.on(GameEvent.StoneHideMidRight + id, this, this.hideMidRight);
    Fw.on(GameEvent.Rotation + id, this, this.onRotation);
    Fw.on(GameEvent.Position + id, this, this.onPosition);
  }

  override update(dt: number): void {
    if (!this.#isSelected) return;
    this.#faces?.paintNext();
    if (this.#rinsing === Infinity) return;
    this.#rinsing += dt;
    this.#faces?.show(clamp(this.#rinsing / RINSE_SECONDS, 0, 1), this.#rinsing);
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  onSelect(): void {
    const { lv, cutLeft, cutRight } = this.#conf;
    Fw.state.selectStoneLv = lv;
    Fw.state.selectStoneSeed = this.#seed;
    Fw.state.selectStoneCutLeft = this.#part("ST_D").active ? NOT_CUT : cutLeft;
    Fw.state.selectStoneCutRight = this.#part("ST_A").active ? NOT_CUT : cutRight;

    loosenPieces(this.node);
    this.onPosition(HAND);
    Fw.once(GameEvent.StoneUnSelect + this.node.serial, this, this.onUnSelect);
    noise("stoneLifted");
  }

  /** Draws the slot that the blade leaves in the skin. Returns the point from which sparks fly. */
  sawInto(blade: Blade): Vec3 {
    return sawInto(this.node, this.#skin, this.#faces!.shapes, blade);
  }

  coolDown(): void {
    this.#skin.set({ uniforms: { heat: 0 } });
  }

  /** Puts the stone back without turning it, so that a sawn face stays visible. */
  onUnSelect(): void {
    Object.assign(Fw.state, { selectStoneId: -1, selectStoneCutLeft: NOT_CUT, selectStoneCutRight: NOT_CUT });
    this.#faces!.show(1, 0);

    Fw.d3.tween(this.node, { position: this.#slot, easing: ease.quadInOut }, MOVE_MS, () => noise("stoneOnCloth"));
  }

  hideLeft(): void {
    this.#sawOff("ST_D", "left", this.#conf.cutLeft);
    Fw.state.selectStoneCutLeft = this.#conf.cutLeft;
    Fw.emit(GameEvent.StoneSelectCutRes);
  }

  hideRight(): void {
    this.#sawOff("ST_A", "right", this.#conf.cutRight);
    Fw.state.selectStoneCutRight = this.#conf.cutRight;
    Fw.emit(GameEvent.StoneSelectCutRes);
  }

  hideMidRight(): void {
    this.#skin.set({ uniforms: UNSAWN });
    const loose = [this.#part("ST_C"), this.#part("ST_A")].filter((piece) => piece.active);
    dropHalf(loose, this.#faces!.layBare("big"));
    for (const piece of loose) piece.active = false;
    // Rays must hit the sawn face first from now on.
    this.getComponent(Collider)!.enabled = false;
    this.scheduleOnce(() => {
      Fw.d3.tween(this.node, { position: HAND, rotationEuler: new Vec3(0, -90, 0), easing: ease.quadInOut }, MOVE_MS);
    }, MOVE_MS / 1000);
    this.#rinse(0.55, this.#conf.cutCenter);
    Fw.emit(GameEvent.StoneSelectCutRes);
  }

  onRotation(angle = 0, milliseconds = MOVE_MS): void {
    const rotationEuler = new Vec3(0, angle, 0);
    if (milliseconds > 0) Fw.d3.tween(this.node, { rotationEuler, easing: ease.quadInOut }, milliseconds);
    else this.node.euler = rotationEuler;
  }

  onPosition(position: Point3, milliseconds = MOVE_MS): void {
    const report = () => {
      const { x, y, z } = Vec3.from(position);
      if (this.#isSelected)
        Object.assign(Fw.state, { selectStonePositionX: x, selectStonePositionY: y, selectStonePositionZ: z });
    };
    if (milliseconds > 0) {
      Fw.d3.tween(this.node, { position, easing: ease.cubicOut }, milliseconds, report);
      return;
    }
    this.node.position = position;
    report();
  }

  /** Ignored for the selected stone unless `force` is set. */
  remove(force = false): void {
    if (force || !this.#isSelected) Fw.d3.clearSprite3d2id(this.node.serial);
  }

  /** The material of the middle piece, which is never sawn off. */
  get #skin(): Material {
    return this.#part("ST_B").getComponent(Mesh)!.material!;
  }

  /** For the pattern and colour inside. Taken from the size, which differs for each stone. */
  get #seed(): number {
    return Math.round(this.#conf.scale * 1e9);
  }

  get #isSelected(): boolean {
    return Fw.state.selectStoneId === this.node.serial;
  }

  #part(name: string): Node {
    return Fw.d3.findChild(this.node, name)!;
  }

  #sawOff(end: string, cut: Cut, shows: CutFace): void {
    const side = cut === "left" ? -1 : 1;
    this.#skin.set({ uniforms: UNSAWN });
    dropEnd(this.#part(end), this.#faces!.layBare(cut), side);
    this.#part(end).active = false;
    this.onRotation(side * -90);
    this.#rinse(0.25, shows);
  }

  /** Washes the face. Jade is announced by a bell, a trace of it by a faint one, which doesn't reveal the grade. */
  #rinse(delay: number, shows: CutFace): void {
    this.#rinsing = -delay;
    this.scheduleOnce(() => noise("rinse"), delay);
    if (shows === CutFace.yes) this.scheduleOnce(() => noise(`jade${this.#conf.lv}`), delay + 0.3);
    if (shows === CutFace.half) this.scheduleOnce(() => noise("glint"), delay + 0.4);
  }
}
