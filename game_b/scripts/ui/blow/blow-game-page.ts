import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clone } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import { videos } from "#engine/videos";
import {
  BLOW_SKILL_TYPE,
  type BlowRow,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  LAYER,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import type { BlowResultPage } from "./blow-result-page";
import { BLOW_SECONDS, Duel } from "./duel";
import { Girl } from "./girl";
import { OxygenNumbers } from "./oxygen-numbers";

const sound = (name: string, loop = false) => Core.audio2.playSound(`blow/audio/${name}`, loop);
const stop = (name: string) => Core.audio2.stopEffect(`blow/audio/${name}`);

const WIND_SECONDS = 0.5;
/** Seconds from the end of a match to the result page. */
const RESULT_DELAY = 1;
/** Nodes that are only visible during a match. */
const OF_MATCH = ["countDown", "clickBtn", "keepSlowBtn", "cockroach", "gaugeNd"];

/** A duel in which the hero and the heiress blow at a cockroach between them. */
export class BlowGamePage extends ComponentBase {
  static Ins: BlowGamePage | null = null;

  override bCoverScreen = true;
  levelConfig?: BlowRow;
  #duel?: Duel;
  #girl!: Girl;
  #numbers!: OxygenNumbers;
  #shownTime = "";

  override onLoad(): void {
    super.onLoad();
    BlowGamePage.Ins = this;
  }

  override onDestroy(): void {
    if (BlowGamePage.Ins === this) BlowGamePage.Ins = null;
    super.onDestroy();
  }

  override initNode(): void {
    const { rc } = this;
    rc.get("hpDeltaLb").active = false;
    this.#girl = new Girl(rc.get("girlSkel", Skeleton), rc.get("dialogNd"), rc.get("dialogLb", Label));
    this.#numbers = new OxygenNumbers(rc.get("hpDeltaLb"));
  }

  override initBtnEvent(): void {
    this.onTap("startBtn", this.startBtnEvent);
    this.onTap("clickBtn", this.clickBtnEvent, BLOW_SECONDS);
    this.onTap("keepSlowBtn", this.keepSlowBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    this.readyGame();
  }

  override update(dt: number): void {
    super.update(dt);
    const duel = this.#duel;
    if (!duel?.isOn || videos.isBusy) return;
    duel.step(dt);
    if (!duel.isOn) return;
    this.#showCockroach(duel);
    this.#showTime(duel.secondsLeft);
    this.#girl.follow(duel.progress, this.levelConfig!.Talk, duel.penaltyLeft > 0);
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.refreshBlowLevelItem) this.levelConfig = Core.config.getBlowConfig(data as number);
  }

  override afterClosePage(): void {
    Core.audio2.stopMusic();
    Core.audio2.stopEffects();
    Core.audio.playMusic("bgm", true);
  }

  /** Resets the page for a new match. Everything from the last one has stopped. */
  readyGame(): void {
    if (!this.node.isValid || this.bOnClose) return;
    Core.audio2.stopEffects();
    Core.audio2.playMusic("blow/audio/bgm");
    this.unscheduleAll();
    this.#duel = undefined;
    this.#numbers.clear();
    this.#showPenalty(false);
    for (const key of [...OF_MATCH, "boyWindSkel", "girlWindSkel"]) this.rc.get(key).active = false;
    this.rc.get("startBtn").active = true;
    this.#boy.timeScale = 1;
    Util.playSkel(this.#boy, 0, "idle1", true);
    this.#girl.rest();
  }

  startGame(): void {
    this.readyGame();
    const { levelConfig } = this;
    if (!levelConfig || !this.node.isValid || this.bOnClose) return;
    const duel = this.#newDuel(levelConfig);
    this.#duel = duel;
    this.rc.get("startBtn").active = false;
    for (const key of OF_MATCH) this.rc.get(key).active = true;
    Util.popAct([this.rc.get("countDown"), this.rc.get("clickBtn"), this.rc.get("keepSlowBtn")]);
    this.#girl.begin();
    this.#showEndless(0);
    this.#showOxygen(duel);
    this.#showCockroach(duel);
    this.#showTime(duel.secondsLeft);
  }

  async startBtnEvent(): Promise<void> {
    const levels = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.BlowLevelPage);
    levels?.init({
      openStartCb: () => {
        this.rc.get("startBtn").active = false;
      },
      closeCb: () => this.startGame(),
    });
  }

  clickBtnEvent(): void {
    const duel = this.#duel;
    if (!duel?.isOn) return;
    const isEndless = duel.endlessLeft > 0;
    const answer = duel.blow();
    if (answer === "empty") Core.dialog.openToast("氧气不足");
    if (answer === "panting") Core.dialog.openToast("惩罚时间");
    if (answer !== "blown") return;
    this.#showWind("boyWindSkel");
    if (isEndless) this.#burst();
    // While the penalty lasts, the hero pants.
    if (duel.penaltyLeft > 0) return;
    const boy = this.#boy;
    const name = isEndless ? "play2" : "play1";
    boy.timeScale = (boy.data?.lengthOf(name) || BLOW_SECONDS) / BLOW_SECONDS;
    Util.playSkel(boy, 0, name, false, () => {
      if (this.#duel !== duel || !duel.isOn || duel.endlessLeft > 0 || duel.penaltyLeft > 0) return;
      boy.timeScale = 1;
      Util.playSkel(boy, 0, "idle1", true);
    });
  }

  keepSlowBtnEvent(): void {
    const duel = this.#duel;
    if (!duel?.isOn) return;
    const breathe = () => {
      duel.breatheEndlessly();
      this.#showOxygen(duel);
    };
    GameUtil.watchAd("无限吹气", breathe, () => {});
  }

  async gameOver(bWin: boolean, levelId: number): Promise<void> {
    this.#girl.end(bWin);
    this.#boy.timeScale = 1;
    Util.playSkel(this.#boy, 0, bWin ? "idle3" : "lost", true);
    if (bWin) this.#fling();
    this.rc.get("cockroach").active = false;
    this.scheduleOnce(() => this.#openResult(bWin, levelId), RESULT_DELAY);
  }

  get #boy(): Skeleton {
    return this.rc.get("boySkel", Skeleton);
  }

  #newDuel({ Id, Time, Groove, Skill }: BlowRow): Duel {
    const { config } = Core;
    const skill = (type: BLOW_SKILL_TYPE) => {
      const record = Core.data.get(DATA_NAME.blowSkillDataArr).find(({ skillType }) => skillType === type);
      return config.getBlowSkillConfig(type, record?.skillLevel ?? 0)!;
    };
    const [blow, inhale] = [skill(BLOW_SKILL_TYPE.blow), skill(BLOW_SKILL_TYPE.inhale)];
    const rules = {
      seconds: Time,
      groove: Groove,
      girl: Skill,
      tank: config.getConstantConfig("BlowOxygenDose"),
      penaltySeconds: config.getConstantConfig("BlowPenaltyTime"),
      endlessSeconds: config.getConstantConfig("InfiniteOxygenTime"),
      blow: blow.Effect,
      inhale: { oxygen: inhale.Effect, seconds: inhale.CD },
    };
    return new Duel(rules, {
      onGirlWindUp: () => this.#girl.blow(),
      onGirlBlow: () => this.#showWind("girlWindSkel"),
      onOxygen: (change) => {
        this.#showOxygen(this.#duel!);
        if (this.#duel!.penaltyLeft <= 0) this.#numbers.add(change);
      },
      onPenalty: (isOn) => this.#pant(isOn),
      onEndless: (seconds) => this.#showEndless(seconds),
      onEnd: (isWon) => this.gameOver(isWon, Id),
    });
  }

  /** Throws the cockroach off the table, past the opponent's head. */
  #fling(): void {
    this.rc.get("sparksNd", Particles).emit(30);
    const model = this.rc.get("cockroach");
    const flying = model.parent!.addChild(clone(model));
    const { x, y } = flying;
    tween(flying)
      .to(0.7, { x: x - 300, angle: 900 })
      .call(() => flying.destroy())
      .start();
    tween(flying)
      .to(0.35, { y: y + 330 }, { easing: ease.quadOut })
      .to(0.35, { y: y + 40 }, { easing: ease.quadIn })
      .start();
  }

  #showOxygen({ oxygen, rules }: Duel): void {
    this.rc.get("clickProgressSp", Sprite).fillRange = oxygen / rules.tank;
  }

  #showCockroach({ x, isMoving }: Duel): void {
    const cockroach = this.rc.get("cockroach");
    const moved = x - cockroach.x;
    cockroach.x = x;
    // It wiggles while it is blown away.
    cockroach.angle = isMoving && moved !== 0 ? Math.sin(x * 0.9) * 9 : 0;
  }

  #showTime(seconds: number): void {
    const time = Util.formatTime(seconds, 1, "")!;
    if (time === this.#shownTime) return;
    this.#shownTime = time;
    for (const digit of this.rc.get("countDownLbLayer").children)
      digit.getComponent(Label)!.text = time[Util.getNodeId(digit) - 1];
  }

  #showEndless(seconds: number): void {
    const isOn = seconds > 0;
    this.rc.get("keepSlowBtn").active = this.rc.get("clickLayer1").active = !isOn;
    this.rc.get("clickLayer2").active = this.rc.get("clickBtnTimeLb").active = isOn;
    this.rc.get("clickIcon").active = !isOn;
    this.rc.get("clickBtnTimeLb", Label).text = Util.formatTime(seconds)!;
  }

  #showWind(key: "boyWindSkel" | "girlWindSkel"): void {
    sound("blow");
    this.#hideWinds();
    Util.playSkel(this.rc.get(key, Skeleton), 0, "idle", true);
    this.unschedule(this.#hideWinds);
    this.scheduleOnce(this.#hideWinds, WIND_SECONDS);
  }

  readonly #hideWinds = (): void => {
    for (const key of ["boyWindSkel", "girlWindSkel"]) this.rc.get(key).active = false;
  };

  #burst(): void {
    const whirl = this.rc.get("clickSkel", Skeleton);
    Util.playSkel(whirl, 0, "play", false, () => Util.playSkel(whirl, 0, "idle", true));
  }

  #pant(isOn: boolean): void {
    this.#showPenalty(isOn);
    this.#boy.timeScale = 1;
    Util.playSkel(this.#boy, 0, isOn ? "idle2" : "idle1", true);
    if (!isOn) {
      stop("pantBoy");
      return;
    }
    this.#numbers.clear();
    this.#girl.hush();
    sound("pantBoy", true);
  }

  #showPenalty(isOn: boolean): void {
    for (const key of ["clickProgressSp", "clickLayer1"]) this.rc.get(key, Sprite).enabled = !isOn;
    const icon = this.rc.get("clickIcon");
    if (isOn) {
      Util.scaleAct(icon, { time: 0.2 });
      return;
    }
    stopTweens(icon);
    icon.setScale(1);
  }

  /** The selected level may have changed during the match. */
  async #openResult(bWin: boolean, levelId: number): Promise<void> {
    Core.audio2.stopEffects();
    const result = await Core.ui.openPage<BlowResultPage>(LAYER.DIALOG_LAYER, UI_PATH.BlowResultPage, {
      isWanted: () => this.node.isValid && !this.bOnClose,
    });
    if (!result) return this.readyGame();
    const startGame = () => this.startGame();
    result.init({
      data: {
        bWin,
        levelId,
        succCb: startGame,
        failCb: startGame,
        closeCb: () => this.readyGame(),
      },
      openCb: () => sound(bWin ? "succ" : "fail"),
      closeCb: () => {
        stop("succ");
        stop("fail");
      },
    });
  }
}
