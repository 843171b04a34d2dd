import { type Point3, Vec3 } from "#engine/math";
import { type StageEvent, stage } from "#engine/stage";
import { Fw } from "../../../framework";
import { GameEvent } from "../../names";
import type { Bench } from "../bench";
import { MASK_KEY } from "../models/goods-mask-script";
import type { Tool } from "./tool";

const AWAY = new Vec3(1, 5, 1);
const BEHIND_STONE = 0.8;
/** The foot of the stage, where the buttons lie. */
const BUTTON_ROW = 150;

/** Drags the mask of the work over the big face. */
export class Stencil implements Tool {
  constructor(private readonly bench: Bench) {}

  show(work: string): void {
    Fw.state.putRes = false;
    this.bench.bring(`mask_${work}`, AWAY);
    this.bench.dragAt(BEHIND_STONE);
  }

  /** Only while held: a mouse on its way to the button would take the mask along. */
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
