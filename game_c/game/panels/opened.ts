import { box, middle, picture, text } from "#engine/layout";
import { bump, type StageLabel, type StageNode, timer, tweenTo } from "#engine/stage";
import { ease, scaled, stopTweens } from "#engine/time";
import { Fw } from "../../framework";
import { AdManager } from "../ads/ad-manager";
import { GoodsControl } from "../goods-control";
import { GameEvent, GameStep } from "../names";
import {
  atFoot,
  atHead,
  Button,
  button,
  glow,
  PLAIN,
  rain,
  shower,
  sparks,
  spring,
  stamp,
  TITLE,
  throwSparks,
} from "../pieces";
import { STAR_MS, starsTake } from "../play/motion";
import { noise } from "../play/noises";
import { keepWorth } from "../unfinished-play";
import { panel, SCRAP_PRICE, StepPanel, sellButton } from "./step-panel";

const GRADES = ["豆种", "糯种", "冰种", "高冰种", "帝王绿"];
/** Pitch of each star's sound: the notes of the pentatonic scale. */
const STAR_SEMITONES = [0, 2, 5, 7, 9];
const STAR_PITCH = 104;
const starX = (index: number, count: number) => 375 + (index - (count + 1) / 2) * STAR_PITCH;
/** How many handfuls of gold sparkles fall for each grade. */
const SHOWERS = [0, 0, 0, 4, 10, 20];
const [RINSED_MS, BUTTON_MS] = [630, 2000];
/** After this time the player goes on without the carving's model. A ring takes its place until it has arrived. */
const LONGEST_WAIT_MS = 5000;

/** The result of the big cut: the grade of the jade as stars and name, or a message that there is none. */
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
    this.#showRest();
    this.goTo(5);
    Fw.state.gameStep = GameStep.put;
  }

  /** While stars are still coming, the player isn't sent on. */
  protected override onMiss(): void {
    const [next, sell] = ["success/foot/BtnNext", "fail/foot/BtnSell"].map((path) => this.owner.at(path));
    if (next.visible && next.getScript(Button)!.lacquer === "gold") bump(next, 1.06);
    bump(sell, 1.06);
  }

  #showJade(grade: number): void {
    this.#title.text = GRADES[grade - 1];
    // Not later than the button, so that nobody goes on without having seen it.
    stamp(this.#title, Math.min(STAR_MS * grade, BUTTON_MS));
    for (let count = 1; count <= grade; count++) timer.after(STAR_MS * count, this, () => this.#pop(count));
    timer.after(starsTake(grade), this, this.#acclaim);
    this.#offerNextStep(starsTake(grade) > BUTTON_MS);
  }

  /** Delays the title and the button until the water has washed the face, since they would reveal the result. */
  #showRock(): void {
    const foot = this.owner.at("fail/foot");
    stamp(this.owner.at("fail/head/txt"), RINSED_MS);
    foot.alpha = 0;
    tweenTo(foot, { alpha: 1 }, 250, { delay: RINSED_MS });
  }

  /** The other stars make room, so that nobody sees how many will come. */
  #pop(count: number): void {
    const star = this.#star(count);
    Fw.sound.playSound("star")?.glideSpeed(2 ** (STAR_SEMITONES[count - 1] / 12), 0);
    if (star.visible) return;
    for (let other = 1; other < count; other++) tweenTo(this.#star(other), { x: starX(other, count) }, 250);
    star.x = starX(count, count);
    const [emitter, flash] = ["sparks", "flash"].map((name) => this.owner.at(`success/foot/${name}`));
    star.visible = true;
    tweenTo(star, scaled(3), 100);
    tweenTo(star, scaled(1), 600, { delay: 100, easing: ease.cubicOut });
    emitter.x = flash.x = star.x;
    throwSparks(emitter, 6 + 6 * count);
    flash.alpha = 0.9;
    flash.setScale(0.7 + 0.2 * count);
    tweenTo(flash, { alpha: 0 }, 600);
  }

  /** All stars have landed. Now the button for the next step stands out, and all but the lowest grade are celebrated. */
  #acclaim(): void {
    const grade = Fw.state.selectStoneLv;
    this.owner.at("success/foot/BtnNext").getScript(Button)!.paint("gold");
    if (grade === 1) return;
    noise(`acclaim${grade}`);
    bump(this.#title, 1 + 0.1 * grade);
    throwSparks(this.owner.at("success/head/sparks"), 12 * (grade - 1));
    tweenTo(this.owner.at("success/head/halo"), { alpha: 0.12 * (grade - 1) }, 250);
    for (let count = 1; count <= grade; count++)
      timer.after(70 * count, this, () => bump(this.#star(count), 1.2 + 0.08 * grade));
    rain(this.owner.at("success/shower"), SHOWERS[grade]);
    if (grade === GRADES.length) Fw.emit(GameEvent.CompleteAni);
  }

  /** For a player who goes on before the last star: the panel slides away with the whole result. */
  #showRest(): void {
    const grade = Fw.state.selectStoneLv;
    timer.cancel(this, this.#acclaim);
    stopTweens(this.#title);
    this.#title.alpha = 1;
    this.#title.setScale(1);
    for (let count = 1; count <= grade; count++) {
      const star = this.#star(count);
      stopTweens(star);
      star.setScale(1);
      star.x = starX(count, grade);
      star.visible = true;
    }
  }

  #star(count: number): StageNode {
    return this.owner.at(`success/foot/star${count}`);
  }

  get #title(): StageLabel {
    return this.owner.at<StageLabel>("success/head/txt");
  }

  /** Shows the button for the next step when its models have loaded. It is dark while stars are still coming. */
  #offerNextStep(isEarly: boolean): void {
    const { mesh, maskMesh } = GoodsControl.I.getGoodsMeshInfo(Fw.state.selectGoodsId);
    const next = this.owner.at("success/foot/BtnNext");
    if (isEarly) next.getScript(Button)!.paint("dark");
    const show = () => next.isValid && !next.visible && spring(next);
    const loaded = new Promise((done) => Fw.d3.loadSprite3dCache([mesh, maskMesh], done));
    timer.after(BUTTON_MS, this, () => loaded.then(show));
    timer.after(LONGEST_WAIT_MS, this, show);
  }
}

const STARS_Y = -270;

export const openedPanel = () =>
  panel("Panel4", Panel4, [
    box("success", {}, [
      shower(375, -120, 760),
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
