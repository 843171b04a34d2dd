import { type Point3, Vec3 } from "#engine/math";
import { type StageEvent, stage } from "#engine/stage";
import { Fw } from "../../../framework";
import { GameEvent } from "../../names";
import type { Bench } from "../bench";
import { MASK_KEY } from "../models/goods-mask-script";
import type { Tool } from "./tool";

const AWAY = new Vec3(1, 5, 1);
const BEHIND_STONE = 0.8;
/** Height of the area at the bottom of the stage that contains the buttons. */
const BUTTON_ROW = 150;

/** Moves the stencil over the sawn face. */
export class Stencil implements Tool {
  constructor(private readonly bench: Bench) {}

  show(work: string): void {
    Fw.state.putRes = false;
    this.bench.bring(`mask_${work}`, AWAY);
    this.bench.dragAt(BEHIND_STONE);
  }

  /**
   * Ignored unless the finger or mouse button is down, so that a mouse can move to the buttons without taking it along.
   */
  move(event: StageEvent): void {
    if (!Fw.state.mouseDownStatus || event.stageY > stage.height - BUTTON_ROW) return;
    const hit = this.bench.cast(this.bench.rayAt(event));
    if (hit) place(hit.point);
  }

  lift(): void {
    if (!Fw.state.putRes) place(AWAY);
  }
}

const place = (point: Point3) => Fw.emit(GameEvent.Position + MASK_KEY, [point, 0]);
