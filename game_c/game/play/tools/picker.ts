import type { Node } from "#engine/node";
import { type StageEvent, timer } from "#engine/stage";
import { ease, tween } from "#engine/time";
import { lightPlaces, SLOTS } from "../../../assets/main/models/workshop/shelf";
import { Fw } from "../../../framework";
import type { StoneConf } from "../../mine-level-generator";
import { GameEvent, GameStep, NOT_CUT } from "../../names";
import type { Bench } from "../bench";
import { StoneScript } from "../models/stone-script";
import { MOVE_MS } from "../motion";
import { noise } from "../noises";
import type { Tool } from "./tool";

/** A finger that moves further than this many pixels swipes along the shelf, and selects nothing. */
const SWIPE = 30;

/** Places the stones on the shelf, and selects the one that is tapped. */
export class Picker implements Tool {
  /** Each stone with its size. */
  readonly #stones = new Map<Node, number>();
  #pressed: { stone: Node; x: number; y: number } | null = null;

  constructor(
    private readonly bench: Bench,
    stones: StoneConf[],
  ) {
    lightPlaces(stones.length);
    for (const [index, conf] of stones.entries()) {
      const [x, y] = SLOTS[index];
      const stone = bench.bring(conf.mesh, { x, y, z: 0 });
      stone.setScale(conf.scale, conf.scale, conf.scale);
      stone.getComponent(StoneScript)!.init(conf);
      this.#stones.set(stone, conf.scale);
    }
  }

  press(event: StageEvent): void {
    this.#pressed = null;
    if (!this.bench.isShown) return;
    const stone = this.bench.cast(this.bench.rayAt(event))?.node;
    if (!stone?.name.startsWith("ST")) {
      this.#callOut();
      return;
    }
    this.#pressed = { stone, x: event.stageX, y: event.stageY };
  }

  move({ stageX, stageY }: StageEvent): void {
    if (this.#pressed && Math.hypot(stageX - this.#pressed.x, stageY - this.#pressed.y) > SWIPE) this.#pressed = null;
  }

  tap(): void {
    if (this.#pressed) this.#select(this.#pressed.stone);
    this.#pressed = null;
  }

  rest(): void {
    timer.cancel(this);
  }

  #select(stone: Node): void {
    this.rest();
    Fw.state.selectStoneId = stone.serial;
    Fw.emit(GameEvent.StoneSelect + stone.serial);
    Fw.emit(GameEvent.TabPanel, 2);
    if (Fw.state.selectStoneCutRight === NOT_CUT) {
      Fw.emit(GameEvent.ShowJuXiao);
      timer.after(MOVE_MS, this, this.#handOverSaw);
    }
    Fw.state.gameStep = GameStep.selectCutWait;
  }

  /** After a tap beside the stones, they swell one after the other to attract the next one. */
  #callOut(): void {
    const sized = (size: number) => ({ scaleX: size, scaleY: size, scaleZ: size });
    for (const [index, [stone, size]] of [...this.#stones].entries())
      tween(stone)
        .delay(0.04 * index)
        .to(0.09, sized(size * 1.07), { easing: ease.quadOut })
        .to(0.2, sized(size), { easing: ease.quadInOut })
        .start();
    noise("stoneLifted", { volume: 0.5 });
  }

  /** Ignored if a button was pressed while the saw was still moving into place. */
  #handOverSaw(): void {
    if (Fw.state.gameStep === GameStep.selectCutWait) Fw.state.gameStep = GameStep.selectCut;
  }
}
