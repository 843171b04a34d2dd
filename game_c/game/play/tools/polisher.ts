import { clamp, lerp, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import type { Voice } from "#engine/sound";
import { Mesh, Particles } from "#engine/space";
import type { StageEvent } from "#engine/stage";
import { ease, stopTweens, tween } from "#engine/time";
import { Fw } from "../../../framework";
import { GameEvent } from "../../names";
import type { Bench } from "../bench";
import { arriving, leaving, MOVE_MS } from "../motion";
import { noise } from "../noises";
import type { Tool } from "./tool";

const AWAY = new Vec3(0, -5, 1);
const READY = new Vec3(0, -0.1, 1);
const BEFORE_WORK = 1.1;
/** Where the tool lies while nobody holds it: in front of the carving's foot and beside it, so that neither is hidden. */
const ASIDE = new Vec3(0.035, -0.08, 1.1);
const PUT_ASIDE_SECONDS = 0.3;
/** Height above which the handle covers the carving. */
const GRIP_REACHES_WORK = -0.06;
/** A glint appears each time the progress has grown by this much. */
const GLINT_EVERY = 0.03;

/** Follows the finger, and polishes the carving where its tip points. */
export class Polisher implements Tool {
  #polisher?: Node;
  /** Two loops, rough and fine, which are crossfaded with the progress. */
  #voices: Voice[] = [];
  #progress = 0;
  /** Set to 1 by each stroke, then quickly falls to 0. */
  #pressure = 0;

  constructor(private readonly bench: Bench) {}

  show(): void {
    this.#polisher ??= this.bench.bring("paoguang", AWAY);
    this.#held.position = ASIDE.minus(READY);
    Fw.d3.tween(this.#polisher, { position: READY, easing: arriving }, MOVE_MS);
    this.bench.dragAt(BEFORE_WORK);
    this.rest();
    this.#voices = [noise("polishRough", { loops: 0, volume: 0 }), noise("polishFine", { loops: 0, volume: 0 })];
  }

  hide(): void {
    this.rest();
    if (this.#polisher) Fw.d3.tween(this.#polisher, { position: AWAY, easing: leaving }, MOVE_MS);
  }

  move(event: StageEvent): void {
    const ray = this.bench.rayAt(event);
    const [polisher, held] = [this.#polisher!, this.bench.cast(ray)];
    if (!held) return;
    stopTweens(polisher);
    polisher.position = held.point;
    stopTweens(this.#held);
    this.#held.position = new Vec3();
    const touched = this.bench.cast({ origin: polisher.getChildByName("p")!.worldPosition, direction: ray.direction });
    if (touched?.node.name === Fw.state.selectGoodsMesh) Fw.emit(GameEvent.Polish, touched.point);
  }

  lift(): void {
    const { x, y, z } = ASIDE.minus(this.#polisher!.position);
    tween(this.#held).to(PUT_ASIDE_SECONDS, { x, y, z }, { easing: ease.cubicOut }).start();
  }

  /** Powder and glints only appear where there was still chalk. */
  rubbed(progress: number): void {
    const glints = Math.floor(progress / GLINT_EVERY) - Math.floor(this.#progress / GLINT_EVERY);
    this.#throw("powder", progress > this.#progress ? 4 : 0);
    this.#throw("glints", Math.min(1, glints));
    this.#progress = progress;
    this.#pressure = 1;
  }

  update(dt: number): void {
    this.#fadeGrip(dt);
    if (this.#pressure === 0) return;
    this.#pressure = Math.max(0, this.#pressure - dt * 5);
    const turn = (this.#progress * Math.PI) / 2;
    for (const [index, share] of [Math.cos(turn), Math.sin(turn)].entries()) {
      this.#voices[index]?.glideVolume(this.#pressure * share, 0.04);
      this.#voices[index]?.glideSpeed(index === 0 ? 0.9 + 0.35 * this.#progress : 0.84 + 0.16 * this.#progress, 0.1);
    }
    // Vibrates.
    this.#polisher!.eulerZ = this.#pressure * 1.2 * Math.sign(0.01 - this.#polisher!.eulerZ);
  }

  rest(): void {
    for (const voice of this.#voices.splice(0)) voice.stop(0.15);
  }

  /** The visible part, which is only at the polisher's own position while it is used. */
  get #held(): Node {
    return this.#polisher!.getChildByName("held")!;
  }

  /** Above the carving the handle is semi-transparent, so that it doesn't hide remaining chalk. */
  #fadeGrip(dt: number): void {
    const lacquer = this.#held.getChildByPath("tool/grip")!.getComponent(Mesh)!.material!;
    const opacity = lerp(1, 0.4, clamp((this.#held.worldPosition.y - GRIP_REACHES_WORK) / 0.03, 0, 1));
    lacquer.opacity = lerp(lacquer.opacity, opacity, Math.min(1, dt * 12));
  }

  #throw(name: string, count: number): void {
    this.#polisher?.getChildByName(name)?.getComponent(Particles)?.emit(count);
  }
}
