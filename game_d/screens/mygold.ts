import { assets } from "#engine/assets";
import { type ParticleEffect, Particles, PICTURE } from "#engine/draw";
import { box, middle, part, particles, picture } from "#engine/layout";
import { bump, Script, type StageLabel, stage } from "#engine/stage";
import { GlobalData, VideoType } from "../global";
import { FLYING_COIN, flyCoins } from "./coin-flight";
import { goldText } from "./gold-text";
import {
  closeKey,
  coin,
  coinHeap,
  Entrance,
  film,
  onTap,
  panel,
  ribbon,
  rises,
  STAGE,
  sheet,
  sign,
  springs,
  tile,
  videoOffer,
  words,
} from "./pieces";

export const VIDEO_GOLD = 300;

/** The gold counter. All gold is added and spent through it. */
export class mygold extends Script {
  static instance: mygold;

  #tip!: Entrance;
  /** Part of the saved gold that the player hasn't taken yet, and that the counter doesn't show. */
  #held = 0;

  override onBuilt(): void {
    mygold.instance = this;
    const { owner } = this;
    this.#tip = owner.at("tip").getScript(Entrance)!;
    onTap(owner.at("bg/add"), () => this.#tip.owner.visible || this.#tip.show());
    onTap(owner.at("tip/bg/close"), () => this.#tip.hide());
    onTap(owner.at("tip/bg/queren"), () => GlobalData.watchVideo(VideoType.mygold));
    if (stage.tallness <= 2) owner.at("bg").y -= 30;
    this.setgold();
  }

  addgold(amount: number): void {
    this.holdgold(amount);
    this.takegold(amount);
  }

  /** Saves gold when it is won, so that it isn't lost if the page is closed before the player takes it. */
  holdgold(amount: number): void {
    GlobalData.data.mygoldnum += amount;
    this.#held += amount;
    GlobalData.savedata();
  }

  /** Lets gold that was held fly to the counter. */
  takegold(amount: number): void {
    this.#held -= amount;
    GlobalData.playEffect("coins");
    if (!assets.get(PICTURE, FLYING_COIN)) {
      this.setgold();
      return;
    }
    const [counter, purse] = [this.owner.at("bg"), this.owner.at("bg/coin")];
    const middleOfStage = { x: stage.width / 2, y: stage.height / 2 };
    flyCoins(this.owner, middleOfStage, counter.toStage(purse), (isLast) => {
      bump(purse);
      counter
        .at("sparks")
        .getScript(Particles)
        ?.emit(isLast ? 12 : 2);
      if (!isLast) return;
      this.setgold();
      bump(counter.at("num"), 1.35);
    });
  }

  /** The caller must check that there is enough gold. */
  castgold(amount: number): void {
    GlobalData.data.mygoldnum -= amount;
    GlobalData.savedata();
    this.setgold();
    bump(this.owner.at("bg/num"), 0.7);
  }

  setgold(): void {
    this.owner.at<StageLabel>("bg/num").text = goldText(GlobalData.data.mygoldnum - this.#held);
  }

  novideo(): void {
    this.owner.at("bg/add").visible = false;
    this.owner.at("bg/num").x = 118;
  }

  vediocallback(): void {
    this.#tip.hide();
    this.addgold(VIDEO_GOLD);
  }
}

const SPARKS: ParticleEffect = {
  life: [0.25, 0.45],
  speed: [160, 380],
  drag: 3,
  size: [22, 40],
  sizeOverLife: [1, 0.8, 0],
  colors: ["#ffd23f", "#ffb91f", "#ffffff"],
};

/** It can open above any other pop-up, whose card would still show through the usual background. */
const VEIL = "#3474c6f7";

const tip = () =>
  panel("tip", [part(Entrance, { fill: VEIL })], sheet(VEIL), [
    picture("board", "ui/panel.png", { ...middle(375, 820, 630, 700), parts: [rises()] }),
    ribbon("领金币", { y: 470 }),
    coinHeap(440, { x: 375, y: 690, parts: [springs(60)] }),
    words("amount", `+${VIDEO_GOLD}`, "gold", 96, { x: 375, y: 896, parts: [springs(120)] }),
    videoOffer("queren", 1040, "领取", { w: 460, parts: [rises(120)] }),
    closeKey("close", 375, 1270),
  ]);

/** Drawn above all panels, since coins fly to it. */
export const goldCounter = () =>
  box("mygold", { ...STAGE, z: 10, parts: [part(mygold)] }, [
    tip(),
    picture("bg", "ui/readout.png", middle(590, 132, 204, 52), [
      coin(72, 4, 26),
      words("num", "999.9k", "readout", 36, { x: 101, y: 26, w: 116, h: 50 }),
      tile("add", "key", "mint", middle(194, 28, 64, 66), [
        sign("plus", 28, 27, 30, "#ffffff"),
        { ...film(34, 47, 53), name: "share" },
      ]),
      particles("sparks", SPARKS, { x: 4, y: 26, idle: true, pictures: ["ui/twinkle.png"] }),
    ]),
  ]);
