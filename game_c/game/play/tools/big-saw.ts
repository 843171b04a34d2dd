/*
 * Cuts the stone open by pushing it up into a saw that stays in place. Each `update` reads the
 * stone's height from the shared state and emits a slightly higher position, until the height
 * reaches the end of the cut. `show` must come before `press`, which needs the saw's node.
 */
import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { ease } from "#engine/time";
import { Fw } from "../../../framework";
import { GameEvent, GameStep } from "../../names";
import type { Bench } from "../bench";
import { arriving, leaving, MOVE_MS } from "../motion";
import { noise } from "../noises";
import { intoTheCut } from "../shots";
import { Bite } from "./bite";
import type { Tool } from "./tool";

const AWAY = new Vec3(0, 5, 1);
const READY = new Vec3(0, 0.15, 1);
const CAMERA_RAISED = 0.05;
/**
 * Counted per call of `update`, not per second, so the frame rate sets the speed of the cut.
 */
const PUSH_PER_FRAME = 0.005;
/** Height at which the stone has been cut through. */
const THROUGH = 0.13;

/** While the finger is down, the stone moves up into the blade. */
export class BigSaw implements Tool {
  readonly #bite: Bite;
  #saw?: Node;
  #isHeld = false;

  constructor(private readonly bench: Bench) {
    this.#bite = new Bite(bench, 1, { raised: 0.022, radius: 0.11, widened: 1, way: -1 });
  }

  show(): void {
    this.#saw ??= this.bench.bring("juda", AWAY);
    this.#saw.euler = new Vec3(90, 0, 0);
    Fw.d3.tween(this.#saw, { position: READY, easing: arriving }, MOVE_MS);
    this.#raiseCamera(CAMERA_RAISED);
    noise("sawArrives");
  }

  hide(): void {
    if (this.#saw) Fw.d3.tween(this.#saw, { position: AWAY, easing: leaving }, MOVE_MS);
    this.#raiseCamera(0);
  }

  press(): void {
    this.#isHeld = true;
    this.#bite.start(this.#saw!, "FXhuoxing");
  }

  lift(): void {
    this.#isHeld = false;
    this.#bite.stop();
  }

  update(): void {
    if (!this.#isHeld) return;
    const { selectStoneId, selectStonePositionX: x, selectStonePositionY: y, selectStonePositionZ: z } = Fw.state;
    // Share of the cut that is done: at height 0.065 it is 0.5, which gives a shake of 5.5.
    const depth = y / THROUGH;
    this.bench.staging.take(intoTheCut(depth));
    this.bench.staging.shake(3 + 5 * depth);
    this.#bite.deepen(this.#saw!);
    // Uses the height read at the start of this call, so the last call moves the stone no further.
    if (y >= THROUGH) this.#finish();
    else Fw.emit(GameEvent.Position + selectStoneId, [new Vec3(x, y + PUSH_PER_FRAME, z), 0]);
  }

  rest(): void {
    this.lift();
  }

  #finish(): void {
    // From here on `Steps.current` no longer returns this tool, so no more updates arrive through
    // it.
    Fw.state.gameStep = GameStep.cutResShow;
    this.#bite.breakThrough();
    this.hide();
    Fw.emit(GameEvent.TabPanel, 4);
    Fw.emit(GameEvent.StoneHideMidRight + Fw.state.selectStoneId);
  }

  #raiseCamera(y: number): void {
    const { camera } = this.bench;
    Fw.d3.tween(camera, { position: new Vec3(0, y, camera.z), easing: ease.sineInOut }, MOVE_MS);
  }
}
