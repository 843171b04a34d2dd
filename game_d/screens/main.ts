/*
 * Builds the display shown during a level and the offer to open another chest. showvedio()
 * remembers the chest's gold and shows two choices: the video leads through vediocallback() to the
 * chest, while skipping goes straight to finishbox(). Both hide the offer first or before handing
 * control to the level's UI. The swipe hint loops on its own from the moment the display is built.
 */
import { box, middle, part, picture } from "#engine/layout";
import { bump, Script, type StageLabel, type StageNode } from "#engine/stage";
import { tween } from "#engine/time";
import { GlobalData, VideoType } from "../global";
import { DragHint, dragHint } from "./drag-hint";
import { level } from "./level-ui";
import { mygold } from "./mygold";
import { alternativeButton, arrive, onTap, rises, row, STAGE, videoOffer, words } from "./pieces";

/**
 * The ends of the hand's path. The trail starts at the same left end.
 */
const HAND = { from: 91, to: 636 };

/** The display during a level: its number, the hints, and the offer of another chest. */
export class main extends Script {
  static instance: main;

  /** The swipe hint. */
  tip!: StageNode;
  dragHint!: DragHint;
  #unlockbox!: StageNode;
  /** What is in the chest that was offered last. */
  #gold = 0;

  override onBuilt(): void {
    main.instance = this;
    this.tip = this.owner.at("tip");
    this.dragHint = this.owner.at("draghint").getScript(DragHint)!;
    this.#unlockbox = this.owner.at("bg/unlockbox");
    onTap(this.#unlockbox.at("vedio"), () => GlobalData.watchVideo(VideoType.main));
    this.#unlockbox.at("skip").on("click", this, () => {
      this.#unlockbox.visible = false;
      level.ui.finishbox();
    });
    this.#waveHand();
  }

  /**
   * Replaces only the number between the two fixed words, then bumps the whole plate.
   */
  setlevel(level: number): void {
    this.owner.at<StageLabel>("bg/level/row/num").text = String(level);
    bump(this.owner.at("bg/level"), 1.15);
  }

  showvedio(gold: number): void {
    // Kept until the video ends, because the callback gets no amount.
    this.#gold = gold;
    this.#unlockbox.visible = true;
    arrive(this.#unlockbox);
  }

  /**
   * Removes the video button alone, so the player can still go on with the skip button.
   */
  novideo(): void {
    this.#unlockbox.at("vedio").visible = false;
  }

  /** The gold belongs to the player from now on, even if the page is closed before the chest opens. */
  vediocallback(): void {
    mygold.instance.holdgold(this.#gold);
    this.#unlockbox.visible = false;
    level.ui.gounlockbox();
  }

  #waveHand(): void {
    const [hand, trail] = [this.tip.at("hand"), this.tip.at("trail")];
    // Derives the trail from the hand: at x = 391 it is 300 wide. It also runs during the fade, so
    // that both vanish together.
    const onUpdate = () => {
      trail.width = hand.x - HAND.from;
      trail.alpha = hand.alpha;
    };
    // One round takes two seconds: 1.5 to swipe, 0.25 to fade and 0.25 to wait. The set step
    // brings the hand back to the left, opaque again.
    tween(hand)
      .set({ x: HAND.from, alpha: 1 })
      .to(1.5, { x: HAND.to }, { onUpdate })
      .to(0.25, { alpha: 0 }, { onUpdate })
      .delay(0.25)
      .forever()
      .start();
  }
}

const levelNumber = () => {
  // setlevel() finds this label by its name "num"; the 5 is only there until the first call.
  const number = words("num", "5", "count", 42);
  return row(105, 30, [words("before", "第", "readout", 42), number, words("after", "关", "readout", 42)], 9);
};

export const hud = () =>
  box("main", { ...STAGE, parts: [part(main)] }, [
    box("bg", STAGE, [
      picture("level", "ui/readout.png", middle(375, 236, 210, 60), [levelNumber()]),
      box("unlockbox", { ...STAGE, hidden: true }, [
        videoOffer("vedio", 1310, "再开一个", { breath: 0.001, parts: [rises()] }),
        alternativeButton("skip", 1466, "不用了", { parts: [rises(80)] }),
      ]),
    ]),
    dragHint(),
    box("tip", { ...STAGE, hidden: true }, [
      picture("trail", "ui/trail.png", { x: HAND.from, y: 795, w: 0, h: 34 }),
      // The pivot is at the fingertip.
      picture("hand", "ui/hand.png", { x: HAND.from, y: 812, pivot: [0.42, 0.08], turn: -14 }),
    ]),
  ]);
