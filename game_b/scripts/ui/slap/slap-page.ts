import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { Core, type DuelTalk, Util } from "../../core";
import { StagePage } from "../prefabs/stage/stage-page";

type Line = [languageId: number, box: 1 | 2];

const SLAP = "slap/audio/slap";
const SLAPS = ["shan", "shan2", "shan3"] as const;
const HITS = ["shouji", "shouji2", "shouji3"] as const;
const GAINS = [0.1, 0.1, 0.2] as const;
/** Seconds from the start of the animation until the palm hits, and from there until the back of the hand does. */
const SWING = 0.3;

/** A mini-game: each tap is a slap. It is interrupted by dialogues. */
export class SlapPage extends StagePage {
  override bCoverScreen = true;
  talkData: DuelTalk = [];
  talkDataArr: Line[] = [];
  /** From 1 to 3; 0 before the first slap. */
  currSlapNum = 0;
  bFinishAttack = true;
  bPauseSlap = false;
  bFinishTalk = true;
  dialogIntervalTime = 1;
  /** Set after the first hit of each kind, from when on the face stays swollen. */
  bFinishSetLian2 = false;
  bFinishSetLian3 = false;

  override initNode(): void {
    this.#hideDialogs();
  }

  override initBtnEvent(): void {
    this.onTap("attackBtn", this.attackBtnEvent);
  }

  override initData(): void {
    this.talkData = Util.clone(Core.config.getConstantConfig("JadeMarketOpens") ?? []);
  }

  override initView(): void {
    this.#bar.fillRange = 0;
    Util.playSkel(this.#slapper, 0, "idle_b", true);
    Util.playSkel(this.#slapped, 0, "idle", true);
    Core.audio2.playMusic("slap/audio/bgm");
  }

  attackBtnEvent(): void {
    if (!this.bFinishAttack || this.bPauseSlap) return;
    this.bFinishAttack = false;
    this.currSlapNum = (this.currSlapNum % SLAPS.length) + 1;
    const step = this.currSlapNum - 1;
    Util.playSkel(this.#slapper, 0, SLAPS[step], false, () => {
      Util.playSkel(this.#slapper, 0, "idle_b", true);
      this.bFinishAttack = true;
    });
    this.scheduleOnce(() => this.#land(step), SWING);
  }

  refreshProgress(amount: number): void {
    if (this.bPauseSlap) {
      if (this.bFinishTalk) this.playDialog();
      return;
    }
    const bar = this.#bar;
    if (bar.fillRange >= 1) return;
    // Rounded, since repeated additions of 0.1 don't give exactly 1.
    bar.fillRange = Math.round((bar.fillRange + amount) * 100) / 100;
    Util.logoScaleAct(this.rc.get("handNd"), { startScale: 1.4, time: 0.2 });
    const reached = this.talkData.findIndex(([percent]) => bar.fillRange >= percent / 100);
    if (reached >= 0) {
      const [[, ...lines]] = this.talkData.splice(reached, 1);
      this.bPauseSlap = true;
      this.talkDataArr = lines;
      this.playDialog();
    }
    if (bar.fillRange >= 1) this.#finishSlap();
  }

  /** Shows the next line, or continues with the slaps. */
  readonly playDialog = (): void => {
    this.unschedule(this.playDialog);
    if (!this.node.isValid) return;
    const line = this.talkDataArr.shift();
    if (!line) {
      this.bPauseSlap = false;
      return;
    }
    const [languageId, place] = line;
    this.#hideDialogs();
    const name = place === 1 ? "dialog1" : "dialog2";
    const [box, label] = [this.rc.get(`${name}Nd`), this.rc.get(`${name}Lb`, Label)];
    const words = Core.config.getLanguage(languageId);
    this.speakIn(box, label);
    (place === 1 ? this.#slapper : this.#slapped).say(words, words.length / 10);
    Core.printer.init({
      words,
      wordLb: label,
      dialogNode: box,
      bAutoHide: true,
      startCb: () => {
        this.bFinishTalk = false;
      },
      completeCb: () => {
        this.bFinishTalk = true;
        this.unschedule(this.playDialog);
        this.scheduleOnce(this.playDialog, this.dialogIntervalTime);
      },
    });
  };

  #land(step: number): void {
    this.refreshProgress(GAINS[step]);
    Core.audio2.playSound(SLAP);
    Core.audio2.playSound("slap/audio/beHit");
    this.#feel(1 + step * 0.4);
    if (step === 2)
      this.scheduleOnce(() => {
        Core.audio2.playSound(SLAP);
        this.#feel(2.2);
      }, SWING);
    Util.playSkel(this.#slapped, 0, HITS[step], false, () => {
      this.#swell(step);
      Util.playSkel(this.#slapped, 0, "idle", true);
    });
  }

  /** Shakes the screen and lets the phone vibrate. */
  #feel(force: number): void {
    const star = this.rc.get("hitNd");
    star.angle = Math.random() * 60 - 30;
    Util.logoScaleAct(star, {
      startScale: 0.3,
      endScale: 0.8 + force * 0.15,
      time: 0.09,
      completeCb: () => Util.fadeOutAct(star, { time: 0.22 }),
    });
    this.rc.get("sweatNd", Particles).play();
    Util.shakeEffectAct(this.rc.get("stageNd"), { duration: 0.18, shakeEffctCoef: force });
  }

  #swell(step: number): void {
    if (step === 0 && !this.bFinishSetLian2) {
      this.bFinishSetLian2 = true;
      this.#slapped.skin = "lian2";
    } else if (step === 1 && !this.bFinishSetLian3) {
      this.bFinishSetLian3 = true;
      this.#slapped.skin = "lian3";
    }
  }

  async #finishSlap(): Promise<void> {
    await this.pause(1);
    Util.blackInterlude(this.rc.get("blackNd"), { bHideBlack: false, completeCb: () => this.closePage() });
  }

  get #slapper(): Skeleton {
    return this.rc.get("shySkel", Skeleton);
  }

  get #slapped(): Skeleton {
    return this.rc.get("whxSkel", Skeleton);
  }

  get #bar(): Sprite {
    return this.rc.get("progressSp", Sprite);
  }

  #hideDialogs(): void {
    for (const key of ["dialog1Nd", "dialog2Nd"]) this.rc.get(key).active = false;
  }
}
