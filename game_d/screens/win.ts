import { box, middle, part, picture } from "#engine/layout";
import { Script, type StageLabel } from "#engine/stage";
import { drawBelow, GlobalData, VideoType } from "../global";
import { ShareOrigin } from "../hosts/douyin";
import {
  advanceLevel,
  alternativeButtons,
  completion,
  goHome,
  percentOf,
  SHARE_GOLD,
  scoreRibbon,
  shareRecording,
  startLevel,
  startLevelAtOnce,
} from "./level-end";
import { mygold } from "./mygold";
import {
  coinHeap,
  confetti,
  film,
  offer,
  offerWords,
  onTap,
  rises,
  STAGE,
  springs,
  throwConfetti,
  twinkles,
  words,
} from "./pieces";
import { shiyong } from "./shiyong";

const MULTIPLIERS = [5, 10, 20];

/** Shown after a won level. Every button that leaves the panel also moves the gold to the counter. */
export class win extends Script {
  static instance: win;

  getgoldnum = 0;
  moretime = MULTIPLIERS[0];
  #keptgoldnum = 0;

  override onBuilt(): void {
    win.instance = this;
    const { owner } = this;
    onTap(owner.at("next"), () => {
      startLevel();
      mygold.instance.takegold(this.getgoldnum);
      shiyong.instance.init();
    });
    onTap(owner.at("back"), () => {
      goHome();
      mygold.instance.takegold(this.getgoldnum);
    });
    onTap(owner.at("moreget"), () => GlobalData.watchVideo(VideoType.win));
    onTap(owner.at("share"), () => shareRecording(ShareOrigin.win, owner.at("share")));
  }

  /**
   * Saves the win with its gold, and that of the first chest. It is called as soon as the score is known, so that nothing
   * is lost if the page is closed before the result is shown.
   */
  keep(score: number, chestgoldnum: number): void {
    this.#keptgoldnum = percentOf(score);
    advanceLevel();
    mygold.instance.holdgold(this.#keptgoldnum + chestgoldnum);
  }

  init(score: number): void {
    const { owner } = this;
    this.getgoldnum = this.#keptgoldnum;
    this.moretime = MULTIPLIERS[drawBelow([0.6, 0.9])];
    owner.at<StageLabel>("title/score").text = completion(score);
    owner.at<StageLabel>("gold/goldnum").text = `+${this.getgoldnum}`;
    owner.at<StageLabel>("moreget/row/num").text = String(this.moretime);
    throwConfetti(owner.at("confetti"));
  }

  novideo(): void {
    this.owner.at("moreget").visible = false;
    this.owner.at("gold").y = 775;
  }

  vediocallback(): void {
    const rest = this.getgoldnum * (this.moretime - 1);
    mygold.instance.holdgold(rest);
    startLevelAtOnce();
    mygold.instance.takegold(this.getgoldnum + rest);
  }

  lpcallback(): void {
    mygold.instance.addgold(SHARE_GOLD);
    this.owner.at("share").visible = false;
  }
}

export const winHalf = () =>
  box("win", { ...STAGE, hidden: true, parts: [part(win)] }, [
    box("gold", { x: 375, y: 695 }, [
      picture("light", "ui/rays.png", { ...middle(0, -10, 1300, 1300), parts: [springs()] }),
      coinHeap(680, { y: -30, parts: [springs()] }),
      twinkles(0, 0),
      words("goldnum", "", "gold", 124, { y: 244, parts: [springs(120)] }),
    ]),
    scoreRibbon("won"),
    offer("moreget", 1165, [film(), words("num", "5", "gold", 58), offerWords("倍领取")], {
      breath: 0.001,
      parts: [rises(160)],
    }),
    alternativeButtons("next", "下一关"),
    confetti(),
  ]);
