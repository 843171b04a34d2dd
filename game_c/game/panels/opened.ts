import { box, middle, picture, text } from "#engine/layout";
import { bump, type StageLabel, type StageNode, timer, tweenTo } from "#engine/stage";
import { ease, scaled } from "#engine/time";
import { Fw } from "../../framework";
import { AdManager } from "../ads/ad-manager";
import { GoodsControl } from "../goods-control";
import { GameEvent, GameStep } from "../names";
import { atFoot, atHead, Button, button, glow, PLAIN, sparks, spring, stamp, TITLE, throwSparks } from "../pieces";
import { PRECIOUS, STAR_MS, starsTake } from "../play/motion";
import { keepWorth } from "../unfinished-play";
import { panel, SCRAP_PRICE, StepPanel, sellButton } from "./step-panel";

const GRADES = ["豆种", "糯种", "冰种", "高冰种", "帝王绿"];
/** Pitch of each star's sound: the notes of the pentatonic scale. */
const STAR_SEMITONES = [0, 2, 5, 7, 9];
const STAR_PITCH = 104;
const [RINSED_MS, BUTTON_MS] = [630, 2000];

/** The result of the big cut: the grade of the jade as name and stars, or a message that there is none. */
export class Panel4 extends StepPanel {
  override onEnable(): void {
    const grade = Fw.state.selectStoneLv;
    keepWorth(grade > 0 ? { work: Fw.state.selectGoodsId, grade } : { coins: SCRAP_PRICE });
    AdManager.I.hideBannerAd();
    this.owner.at("success").visible = grade > 0;
    this.owner.at("fail").visible = grade === 0;
    Fw.sound.playSound(grade > 0 ? "success" : "fail");
    if (grade > 0) this.#showJade(grade);
    else this.#showRock();
  }

  protected override onButton(name: string): void {
    if (name === "BtnSell") this.sell();
    if (name !== "BtnNext") return;
    timer.cancel(this, this.#allLanded);
    this.goTo(5);
    Fw.state.gameStep = GameStep.put;
  }

  #showJade(grade: number): void {
    this.owner.at<StageLabel>("success/head/txt").text = GRADES[grade - 1];
    this.#announce("success");
    for (let count = 1; count <= grade; count++) {
      const star = this.owner.at(`success/foot/star${count}`);
      star.x = 375 + (count - (grade + 1) / 2) * STAR_PITCH;
      timer.after(STAR_MS * count, this, () => this.#pop(star, count));
    }
    timer.after(starsTake(grade), this, this.#allLanded);
    this.#offerNextStep(starsTake(grade) > BUTTON_MS);
  }

  /** Delays the buttons until the water has washed the face, since they would reveal the result. */
  #showRock(): void {
    const foot = this.owner.at("fail/foot");
    this.#announce("fail");
    foot.alpha = 0;
    tweenTo(foot, { alpha: 1 }, 250, { delay: RINSED_MS });
  }

  /** The title appears when the washed face lights up. */
  #announce(side: string): void {
    stamp(this.owner.at(`${side}/head/txt`), RINSED_MS);
  }

  #pop(star: StageNode, count: number): void {
    const [emitter, flash] = ["sparks", "flash"].map((name) => this.owner.at(`success/foot/${name}`));
    Fw.sound.playSound("star")?.glideSpeed(2 ** (STAR_SEMITONES[count - 1] / 12), 0);
    star.visible = true;
    tweenTo(star, scaled(3), 100);
    tweenTo(star, scaled(1), 600, { delay: 100, easing: ease.cubicOut });
    emitter.x = flash.x = star.x;
    throwSparks(emitter, 6 + 6 * count);
    flash.alpha = 0.9;
    flash.setScale(0.7 + 0.2 * count);
    tweenTo(flash, { alpha: 0 }, 600);
  }

  /** Now the button for the next step stands out. A precious find is celebrated first. */
  #allLanded(): void {
    const grade = Fw.state.selectStoneLv;
    this.owner.at("success/foot/BtnNext").getScript(Button)!.paint("gold");
    if (grade < PRECIOUS) return;
    const [halo, title] = ["halo", "txt"].map((name) => this.owner.at(`success/head/${name}`));
    Fw.sound.playSound("workOnShelf");
    bump(title, 1.3);
    throwSparks(this.owner.at("success/head/sparks"), 14 * (grade - 2));
    tweenTo(halo, { alpha: 0.2 * (grade - 2) }, 250);
    for (let count = 1; count <= grade; count++)
      timer.after(70 * count, this, () => bump(this.owner.at(`success/foot/star${count}`), 1.5));
    if (grade > PRECIOUS) Fw.emit(GameEvent.CompleteAni);
  }

  /** Shows the button for the next step when its models have loaded. It is dark while stars are still coming. */
  #offerNextStep(isEarly: boolean): void {
    const { mesh, maskMesh } = GoodsControl.I.getGoodsMeshInfo(Fw.state.selectGoodsId);
    const next = this.owner.at("success/foot/BtnNext");
    if (isEarly) next.getScript(Button)!.paint("dark");
    let awaited = 2;
    const arrived = () => --awaited === 0 && next.isValid && spring(next);
    Fw.d3.loadSprite3dCache([mesh, maskMesh], arrived);
    timer.after(BUTTON_MS, this, arrived);
  }
}

const STARS_Y = -270;

export const openedPanel = () =>
  panel("Panel4", Panel4, [
    box("success", {}, [
      atHead([
        glow("halo", { ...middle(375, 184, 900, 460), alpha: 0 }),
        text("txt", "", TITLE, middle(375, 184)),
        sparks(375, 184),
      ]),
      atFoot([
        glow("flash", { ...middle(375, STARS_Y, 340, 340), alpha: 0 }),
        GRADES.map((_, index) =>
          picture(`star${index + 1}`, "ui/star-large.png", {
            ...middle(375, STARS_Y, 104, 104),
            scale: 0,
            hidden: true,
          }),
        ),
        sparks(375, STARS_Y),
        button("BtnNext", "gold", "下一步", { ...middle(375, -118, 418, 108), hidden: true }),
      ]),
    ]),
    box("fail", {}, [
      atHead([text("txt", "切垮了", { ...TITLE, fill: "#cfc6b8", shadows: PLAIN.shadows }, middle(375, 184))]),
      atFoot([sellButton(375, -118, 418)]),
    ]),
  ]);
