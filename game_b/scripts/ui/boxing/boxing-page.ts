import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Touch } from "#engine/input";
import { clone, type Node } from "#engine/node";
import { clock, ease, scaled, stopTweens, tween } from "#engine/time";
import { ComponentBase, Core, type DuelTalk, LAYER, Util } from "../../core";
import { showTriumph } from "./triumph";

type Line = [languageId: number, side: 1 | 2];
/** 1: the right fist, or the opponent's kick. -1: the left fist, or the opponent's punch. */
type Side = 1 | -1;

const sound = (name: string) => Core.audio2.playSound(`boxing/audio/${name}`);

const OPPONENT = 2;
const PUNCH = 0.1;
/** Seconds from the start of a punch until it lands. */
const LANDS = 0.4;
const COMBO = { punches: 3, speed: 1.2 };
const COUNTER_SPEED = 1.5;
const FADE_SECONDS = 0.4;
/** For how many seconds the player may go on punching when the page closes. */
const LATE_TAPS = 1;
/** Whoever punches for longer must then pause for so many milliseconds. */
const PAUSE_MS = 1000;
const BAR_LENGTH = 540;
/** From this progress on he has a black eye. */
const BRUISED = 0.6;
/** Position of his chin, relative to the middle of the screen. */
const CHIN = { x: 56, y: 210 };
/** Position of his chin when he sits on the ground. */
const SITTING_CHIN = { x: 56, y: -70 };

/** A fight against the oldest uncle. The player can't lose, and can't leave before the progress bar is full. */
export class BoxingPage extends ComponentBase {
  override bCoverScreen = true;
  boxingTalk: DuelTalk = [];
  bPauseBoxing = false;
  talkDataArr: Line[] = [];
  bFinishTalk = false;
  talkId = 0;
  dialogIntervalTime = 1;
  handDir: Side = 1;
  rightFistNum = 0;
  currHandTime = 0;
  maxHandTime = 2;
  currHandHitNum = 0;
  needHandHitNum = 3;
  bOnAttackAct = false;
  bOnCombo = false;
  roleDir: Side = 1;
  #isDown = false;
  /** Position of the glove on the empty bar. It moves ahead of the filling towards his face. */
  #gloveX?: number;
  /** The opponent's normal scale and position. */
  #size?: Record<"scaleX" | "scaleY" | "y", number>;
  /** Counts the animations started on each skeleton, to detect whether another one has started since. */
  readonly #moves = new Map<Skeleton, number>();

  override initBtnEvent(): void {
    Util.addButtonEvent(this.rc.get("attackBtn"), this.attackBtnEvent, this);
  }

  override initData(): void {
    this.boxingTalk = Util.clone(Core.config.getConstantConfig("StreetFightTalk"));
  }

  override initView(): void {
    Core.audio2.playMusic("boxing/audio/bgm");
    this.roleTearBusinessSuit();
  }

  override update(dt: number): void {
    super.update(dt);
    this.currHandTime += dt;
  }

  /** The next page appears out of the light. For a moment it can't be touched, since the player may still be punching. */
  override async closeAction(): Promise<void> {
    const light = this.rc.get("lightNd");
    const button = this.rc.get("attackBtn").worldRect;
    let lastPunch = 0;
    light.on("touch-start", ({ location }: Touch) => {
      if (button.contains(location)) lastPunch = clock.now;
    });
    const leave = () => {
      if (clock.now - lastPunch > PAUSE_MS) light.destroy();
      else tween(light).delay(0.1).call(leave).start();
    };
    Core.ui.getLayer(LAYER.TOP_LAYER)?.addChild(light);
    light.active = true;
    tween(light)
      .to(FADE_SECONDS, { opacity: 0 })
      .delay(LATE_TAPS - FADE_SECONDS)
      .call(leave)
      .start();
  }

  override afterClosePage(): void {
    Core.audio2.stopMusic();
    Core.audio2.stopEffects();
    Core.audio.playMusic("bgm", true);
  }

  /** Plays the opponent's entrance. */
  roleTearBusinessSuit(): void {
    for (const key of ["progress", "handSkel", "dialog1Nd", "dialog2Nd", "attackBtn", "beHitHintNd"])
      this.rc.get(key).active = false;
    const role = this.#role;
    role.skin = "suit";
    role.onEvent = ({ name }) => name === "burst" && this.#burst();
    sound("roleEnter");
    const ready = () => {
      role.skin = "tou1";
      this.playRoleSkel("idle1", true);
      this.#bar.fillRange = 0;
      for (const key of ["progress", "handSkel", "attackBtn"]) this.rc.get(key).active = true;
      this.playHandSkel("idle", true);
      Util.popAct([this.rc.get("progress"), this.rc.get("attackBtn")]);
    };
    this.scheduleOnce(ready, this.playRoleSkel("bao", false));
  }

  attackBtnEvent(): void {
    if (this.bOnAttackAct || this.bPauseBoxing || this.bOnCombo || this.isForbidBtnClick()) return;
    this.bOnAttackAct = true;
    if (!this.isContinueRightFist()) this.#changeFist();
    this.currHandTime = 0;
    this.currHandHitNum++;
    if (this.currHandHitNum % this.needHandHitNum === 0) this.#combo();
    else this.handAttack(1);
  }

  isContinueRightFist(): boolean {
    return this.handDir === 1 && this.currHandTime < this.maxHandTime && this.rightFistNum < 2;
  }

  /** Returns the duration in seconds. */
  handAttack(speed: number): number {
    const isRight = this.handDir === 1;
    this.rightFistNum = isRight ? this.rightFistNum + 1 : 0;
    this.#hands.timeScale = speed;
    sound("handAttack");
    this.scheduleOnce(() => this.roleBeHit(), LANDS);
    return this.playHandSkel(isRight ? "gongji1" : "gongji2", false, () => {
      this.#hands.timeScale = 1;
      this.playHandSkel("idle", true);
      this.refreshProgress(PUNCH);
    });
  }

  roleBeHit(): void {
    sound("roleBeHit");
    this.#showHit();
    this.#sendWorth();
    if (this.#isDown) {
      this.bOnAttackAct = false;
      return;
    }
    this.#role.skin = this.#bar.fillRange < BRUISED ? "tou2" : "tou3";
    this.#playOnce(this.#role, this.handDir === 1 ? "shouji1" : "shouji2", "idle2", () => {
      this.bOnAttackAct = false;
    });
  }

  refreshProgress(amount: number): void {
    if (this.bPauseBoxing) {
      if (this.bFinishTalk) this.playDialog();
      return;
    }
    const bar = this.#bar;
    if (bar.fillRange >= 1) return;
    bar.fillRange += amount;
    this.#bumpBar();
    const reached = this.boxingTalk.findIndex(([percent]) => bar.fillRange >= percent / 100);
    if (reached >= 0) {
      const [[, ...lines]] = this.boxingTalk.splice(reached, 1);
      this.bPauseBoxing = true;
      this.talkDataArr = lines;
      this.talkId++;
      this.playDialog();
    }
    if (bar.fillRange >= 1) this.finishBoxing();
  }

  /** Shows the next line of the dialogue, or continues the fight. */
  readonly playDialog = async (): Promise<void> => {
    this.unschedule(this.playDialog);
    if (!this.node.isValid) return;
    const line = this.talkDataArr.shift();
    if (!line) {
      this.bPauseBoxing = false;
      return;
    }
    this.bFinishTalk = false;
    const [languageId, side] = line;
    for (const key of ["dialog1Nd", "dialog2Nd"]) this.rc.get(key).active = false;
    if (side === OPPONENT) await this.#counterAttack();
    const words = Core.config.getLanguage(languageId);
    const bubble = side === OPPONENT ? 1 : 2;
    if (side === OPPONENT) this.#role.say(words, words.length * 0.1);
    Core.printer.init({
      words,
      dialogNode: this.rc.get(`dialog${bubble}Nd`),
      wordLb: this.rc.get(`dialog${bubble}Lb`, Label),
      bAutoHide: true,
      completeCb: () => {
        if (!this.node.isValid) return;
        this.bFinishTalk = true;
        this.intervalPlayDialog();
      },
    });
  };

  intervalPlayDialog(): void {
    this.unschedule(this.playDialog);
    this.scheduleOnce(this.playDialog, this.dialogIntervalTime);
  }

  /** The opponent strikes once. Resolves when the player can fight again. */
  roleFightBack(): Promise<void> {
    sound("roleAttack");
    this.#playOnce(this.#role, this.roleDir === 1 ? "gongji2" : "gongji1", "idle2");
    this.#lunge();
    return new Promise((done) => {
      this.scheduleOnce(() => {
        sound("handBeHit");
        this.#flash();
        Util.shakeEffectAct(this.rc.get("sceneNd"), { duration: 0.2, shakeEffctCoef: 1.6 });
        this.#playOnce(this.#hands, "shouji", "idle", () => {
          this.bOnAttackAct = false;
          done();
        });
      }, LANDS);
    });
  }

  finishBoxing(): void {
    this.#isDown = true;
    this.#role.timeScale = COUNTER_SPEED;
    this.playRoleSkel("sink", false, () => this.playRoleSkel("sunk", true));
    this.#playOnce(this.#hands, "win", "idle");
    sound("won");
    showTriumph(this);
    Util.shakeEffectAct(this.rc.get("sceneNd"), { duration: 0.3, shakeEffctCoef: 1.8 });
    const face = this.findNode(this.rc.get("progress"), "faceNd")!;
    this.findNode(face, "koNd")!.active = true;
    tween(face).to(0.08, scaled(1.35)).to(0.3, scaled(1), { easing: ease.backOut }).start();
    this.scheduleOnce(() => this.closePage(), 1);
  }

  playRoleSkel(name: string, loop: boolean, completeCb?: () => unknown): number {
    return this.#play(this.#role, name, loop, completeCb);
  }

  playHandSkel(name: string, loop: boolean, completeCb?: () => unknown): number {
    return this.#play(this.#hands, name, loop, completeCb);
  }

  get #role(): Skeleton {
    return this.rc.get("roleSkel", Skeleton);
  }

  get #hands(): Skeleton {
    return this.rc.get("handSkel", Skeleton);
  }

  get #bar(): Sprite {
    return this.rc.get("progressSp", Sprite);
  }

  #play(skel: Skeleton, name: string, loop: boolean, completeCb?: () => unknown): number {
    if (!this.node.isValid) return 0;
    this.#moves.set(skel, (this.#moves.get(skel) ?? 0) + 1);
    return Util.playSkel(skel, 0, name, loop, completeCb).time;
  }

  /** Plays `name`, then `rest` in a loop, unless another animation has started in the meantime. */
  #playOnce(skel: Skeleton, name: string, rest: string, completeCb?: () => unknown): void {
    this.#play(skel, name, false, () => {
      if (this.#moves.get(skel) === move) this.#play(skel, rest, true);
      completeCb?.();
    });
    const move = this.#moves.get(skel);
  }

  #changeFist(): void {
    this.handDir = this.handDir === 1 ? -1 : 1;
  }

  async #combo(): Promise<void> {
    this.bOnCombo = true;
    for (let punch = 0; punch < COMBO.punches; punch++) {
      if (this.bPauseBoxing) {
        this.bOnAttackAct = false;
        break;
      }
      if (punch > 0) this.#changeFist();
      await Util.sleep(this.handAttack(COMBO.speed));
      if (!this.node.isValid) return;
    }
    this.bOnCombo = false;
  }

  async #counterAttack(): Promise<void> {
    this.#role.timeScale = COUNTER_SPEED;
    const blows: Side[] = this.talkId === 1 ? [-1, 1] : [-1, -1, 1];
    for (const side of blows) {
      this.roleDir = side;
      await this.roleFightBack();
    }
    this.#role.timeScale = 1;
  }

  #burst(): void {
    this.#role.skin = "tou1";
    this.rc.get("ragsNd", Particles).play();
    this.rc.get("buttonsNd", Particles).play();
    Util.shakeEffectAct(this.rc.get("sceneNd"), { duration: 0.3, shakeEffctCoef: 1.5 });
  }

  /** Shows a hit mark on the side from which the fist comes. */
  #showHit(): void {
    const chin = this.#isDown ? SITTING_CHIN : CHIN;
    const [x, y] = [chin.x * this.handDir, chin.y];
    const star = this.rc.get("hitNd");
    stopTweens(star);
    Object.assign(star, { active: true, x, y, opacity: 255, angle: this.handDir * -14 });
    star.setScale(0.4);
    tween(star)
      .to(0.08, scaled(this.bOnCombo ? 1.5 : 1.2), { easing: ease.backOut })
      .delay(0.06)
      .to(0.12, { opacity: 0 })
      .call(() => hide(star))
      .start();
    for (const key of ["sweatNd", "sparksNd"]) this.rc.get(key).setPosition(x, y);
    this.rc.get("sweatNd", Particles).play();
    this.rc.get("sparksNd", Particles).emit(this.bOnCombo ? 12 : 6);
    Util.shakeEffectAct(this.rc.get("sceneNd"), { duration: 0.18 });
  }

  /** Sends a spark from his chin to the glove, which then moves forward. */
  #sendWorth(): void {
    if (this.bPauseBoxing || this.#isDown) return;
    const layer = this.rc.get("flyLayer");
    const star = layer.addChild(Object.assign(clone(this.rc.get("worthNd")), { active: true }));
    const from = Util.convertToNodeSpace(this.rc.get("hitNd"), layer);
    const to = Util.convertToNodeSpace(this.findNode(this.rc.get("progress"), "gloveNd")!, layer);
    star.setPosition(from.x, from.y);
    tween(star)
      .to(LANDS, { x: to.x, y: to.y, angle: 300, ...scaled(0.6) }, { easing: ease.quadIn })
      .call(() => star.destroy())
      .start();
  }

  /** He moves towards the player, and is nearest when his punch lands. */
  #lunge(): void {
    const { node } = this.#role;
    this.#size ??= { scaleX: node.scaleX, scaleY: node.scaleY, y: node.y };
    const { scaleX, scaleY, y } = this.#size;
    stopTweens(node);
    Object.assign(node, this.#size);
    tween(node)
      .to(LANDS, { scaleX: scaleX * 1.32, scaleY: scaleY * 1.32, y: y - 150 }, { easing: ease.quadIn })
      .to(0.34, this.#size, { easing: ease.quadOut })
      .start();
  }

  #bumpBar(): void {
    const glove = this.findNode(this.rc.get("progress"), "gloveNd")!;
    stopTweens(glove);
    this.#gloveX ??= glove.x;
    const x = this.#gloveX + BAR_LENGTH * Math.min(1, this.#bar.fillRange);
    tween(glove)
      .to(0.06, { x, ...scaled(1.25) })
      .to(0.16, scaled(1), { easing: ease.backOut })
      .start();
  }

  #flash(): void {
    const flash = this.rc.get("beHitHintNd");
    stopTweens(flash);
    Object.assign(flash, { active: true, opacity: 0 });
    tween(flash).to(0.17, { opacity: 255 }).to(0.17, { opacity: 0 }).repeat(2).start();
  }
}

function hide(node: Node): void {
  node.active = false;
}
