import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { openDialog, type StageEvent } from "#engine/stage";
import { stopTweens } from "#engine/time";
import { Fw } from "../../../framework";
import { Views } from "../../addresses";
import { GameEvent, GameStep } from "../../names";
import type { Bench } from "../bench";
import { arriving, leaving, MOVE_MS } from "../motion";
import { Bite } from "./bite";
import type { Tool } from "./tool";

const AWAY = new Vec3(-2, -10, 1);
const ASIDE = 0.05;
/** Heights of the saw: start position, contact with the stone, and end of the cut. */
const [READY, BITES, THROUGH] = [-0.15, -0.09, -0.01];
const PIXELS_PER_UNIT = 2500;
const WEAR = 3;

/** The player drags it upwards through one end of the stone, to see what is inside. */
export class SmallSaw implements Tool {
  readonly #bite: Bite;
  #saw?: Node;
  #isOnRight = true;
  /** Heights of saw and finger when the drag started. */
  #grip: { height: number; stageY: number } | null = null;

  constructor(private readonly bench: Bench) {
    this.#bite = new Bite(bench, 1.5, { raised: 0, radius: 0.052, widened: 1.8, way: 1 });
  }

  show(onRight: boolean): void {
    this.#saw ??= this.bench.bring("juxiao", AWAY);
    this.#isOnRight = onRight;
    this.lift();
    this.#saw.euler = new Vec3(-90, onRight ? 180 : 0, 0);
    Fw.d3.tween(this.#saw, { position: this.#at(READY), easing: arriving }, MOVE_MS);
  }

  hide(): void {
    this.lift();
    if (this.#saw) Fw.d3.tween(this.#saw, { position: AWAY, easing: leaving }, MOVE_MS);
  }

  press({ stageY }: StageEvent): void {
    if (Fw.state.juHp < WEAR) openDialog(Views.juDialog);
    else this.#takeHold(stageY);
  }

  move({ stageY }: StageEvent): void {
    if (!this.#saw || !Fw.state.mouseDownStatus || Fw.state.juHp < WEAR) return;
    // The finger that selected the stone may still be down.
    const grip = this.#grip ?? this.#takeHold(stageY);
    const height = grip.height - (stageY - grip.stageY) / PIXELS_PER_UNIT;
    this.#saw.position = this.#at(Math.max(READY, height));
    if (height > THROUGH) this.#finish();
    else if (height > BITES) {
      this.#bite.start(this.#saw, "FXhuoxing1", "FXhuoxing2");
      this.#bite.deepen(this.#saw);
    }
    if (height < BITES) this.#bite.stop();
  }

  lift(): void {
    this.#grip = null;
    this.#bite.stop();
  }

  rest(): void {
    this.lift();
  }

  #at(height: number): Vec3 {
    return new Vec3(this.#isOnRight ? ASIDE : -ASIDE, height, 1);
  }

  /** If the saw is still moving into place, it jumps there. */
  #takeHold(stageY: number) {
    const saw = this.#saw!;
    stopTweens(saw);
    saw.position = this.#at(Math.max(READY, saw.y));
    this.#grip = { height: saw.y, stageY };
    return this.#grip;
  }

  #finish(): void {
    const { state } = Fw;
    state.gameStep = GameStep.selectShow;
    Fw.emit((this.#isOnRight ? GameEvent.StoneHideRight : GameEvent.StoneHideLeft) + state.selectStoneId);
    this.#bite.breakThrough();
    Fw.emit(GameEvent.HideJuXiao);
    state.juHp -= WEAR;
  }
}
