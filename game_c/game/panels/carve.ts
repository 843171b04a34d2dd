/*
 * Starts the carving animation and its sound when enabled, and CARVING_MS later emits StoneRemove,
 * opens panel 7 and leaves polishing to it.
 */
import { middle, text } from "#engine/layout";
import { timer } from "#engine/stage";
import { Fw } from "../../framework";
import { GameEvent, GameStep } from "../names";
import { atHead, breathes, TITLE } from "../pieces";
import { panel, StepPanel } from "./step-panel";

const CARVING_MS = 1500;

/** The carving step, which runs automatically. */
export class Panel6 extends StepPanel {
  override onEnable(): void {
    Fw.emit(GameEvent.DiaokeAni);
    Fw.sound.playSound("diaoke", 5);
    timer.after(CARVING_MS, this, () => {
      Fw.emit(GameEvent.StoneRemove, true);
      // Panel 7 completes polishing only while this step is set, so it comes before goTo.
      Fw.state.gameStep = GameStep.polish;
      this.goTo(7);
    });
  }
}

export const carvePanel = () =>
  panel("Panel6", Panel6, [
    atHead([text("words", "雕刻中", { ...TITLE, size: 104 }, { ...middle(375, 184), parts: [breathes(0.3, 0.6)] })]),
  ]);
