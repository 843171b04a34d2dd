/*
 * Guides the player through the big cut: the hint is hidden while a finger is down, returns when
 * it is lifted with the step still at cut, and is marked as learned when gameStep becomes
 * cutResShow.
 */
import { middle, picture, text } from "#engine/layout";
import { Fw } from "../../framework";
import { GameStep } from "../names";
import { atHead, ENGRAVED, Hint, hint } from "../pieces";
import { BannerPanel, panel } from "./step-panel";

/** The step at the big saw. Touches are handled by the play screen. */
export class Panel3 extends BannerPanel {
  override onEnable(): void {
    super.onEnable();
    Fw.onState("gameStep", this, (step: GameStep) => step === GameStep.cutResShow && this.#hint.learn());
  }

  override onMouseDown(): void {
    this.owner.at("guideCut").visible = false;
  }

  override onMouseUp(): void {
    // A finger may be lifted after the cut has moved the step on, and then the hint must stay
    // hidden.
    if (Fw.state.gameStep !== GameStep.cut) return;
    this.owner.at("guideCut").visible = true;
    this.#hint.remind();
  }

  get #hint(): Hint {
    return this.owner.at("guideCut").getScript(Hint)!;
  }
}

export const cutPanel = () =>
  panel("Panel3", Panel3, [
    atHead([
      picture("sign", "ui/plate.png", middle(375, 40, 260, 66), [
        text("words", "钛合金锯台", { ...ENGRAVED, size: 32, spacing: 0.125 }, middle(130, 32)),
      ]),
    ]),
    hint("guideCut", { x: 375, y: 997 }, 1.2),
  ]);
