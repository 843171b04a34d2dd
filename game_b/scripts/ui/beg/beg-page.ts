import { Label, Particles } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { clone, type Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Button, ScrollView } from "#engine/widgets";
import {
  COIN_TYPE,
  COMMAND_TYPE,
  CONFIG_NAME,
  ComponentBase,
  Core,
  DATA_NAME,
  GAME_ID,
  GameUtil,
  type Message,
  type NpcRow,
  type PauperRow,
  Util,
} from "../../core";

const ROLE_ITEM = "beg/prefab/BegRoleItem";
/** Where the donations for the two beggars of the story land. */
const ALMS_X: Record<number, number> = { 1: -100, 2: 150 };
/** The role whose task starts with a scene. */
const SCENE_ROLE = 2;
/** Margins of the speech bubble around its text, together. */
const BUBBLE_MARGINS = 36.64;
/** The player's hand, relative to the middle of the screen, from where an egg is thrown. */
const HAND = { x: -160, y: -760, z: 0 };
const CROWN = { x: 0, y: 10 };
const EGG_FLIES = 0.3;
/** Seconds that it stays on his head. */
const EGG_STAYS = 0.6;
/** The egg in the bowl, relative to the middle of the screen. */
const SERVED = { x: 0, y: -322 };
const GIVEN_COINS = 9;
/** How many more coins are visible in the bowl after a donation. */
const HEAP_GROWS = 3;
const SCENE_LAYERS = ["ui", "selectRoleLayer", "roleLayer", "btnLayer"];

const openAlmsTask = () => (GameUtil.isSomeGame(GAME_ID.beg) ? GameUtil.getUnfinishedTask() : undefined);

/** The player can give gold to a beggar, or throw an egg at him after watching a video. */
export class BegPage extends ComponentBase {
  static Ins: BegPage | null = null;

  override bCoverScreen = true;
  currBegConfig!: PauperRow;
  currNpcConfig?: NpcRow;
  roleAnimArr: string[] = [];
  roleAnimCompleteCbArr: (() => unknown)[] = [];
  bOnPlayRoleAnim = false;
  fingerNd: Node | null = null;
  /** Whether the story's scene is still to be played. */
  bPlot = false;
  dialogStr = "我是要嫁入豪门的人，我是要嫁入豪门的人！";

  override onLoad(): void {
    super.onLoad();
    BegPage.Ins = this;
  }

  override onDestroy(): void {
    if (openAlmsTask()?.bFinishSubmitItem) GameUtil.submitTask({ gameId: GAME_ID.beg });
    if (BegPage.Ins === this) BegPage.Ins = null;
    super.onDestroy();
  }

  override initNode(): void {
    this.rc.get("giveAlmsSkel").active = false;
    this.#role.attach(this.rc.get("hairNd"), "hat");
  }

  override initBtnEvent(): void {
    this.onTap("giveAlmsBtn", this.giveAlmsBtnEvent);
    this.onTap("throwEggBtn", this.throwEggBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initData(): void {
    const task = openAlmsTask();
    const role = task && Core.config.getTaskConfig(task.taskId)?.Value;
    if (role && [role].flat()[0] === SCENE_ROLE) {
      const { NpcId } = Core.config.get(CONFIG_NAME.begConfig).find(({ Id }) => Id === SCENE_ROLE)!;
      Core.data.set(DATA_NAME.currBegRoleId, { value: NpcId });
      this.bPlot = true;
    }
    this.initBegRoleData();
  }

  override initView(): void {
    this.initBegRoleItem();
    this.refreshBegRole();
    this.showFingerClick();
    this.rc.get("roleLayer").active = !this.bPlot;
    this.rc.get("plotLayer_1").active = this.bPlot;
    this.rc.get("plotLayer_2").active = false;
    this.rc.get("throwEggBtn").active = !this.bPlot;
    if (!this.bPlot) return;
    for (const id of [1, 2]) Util.playSkel(this.#actor("plotLayer_1", id), 0, "idle", true);
  }

  override update(dt: number): void {
    super.update(dt);
    this.refreshDialogNdHeight();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshBegRoleItem) this.refreshBegRole();
  }

  initBegRoleData(): void {
    const roles = Core.data.get(DATA_NAME.begRoleDataArr);
    for (const { NpcId, TaskId, Unlock } of Core.config.get(CONFIG_NAME.begConfig)) {
      if (roles.some(({ npcId }) => npcId === NpcId)) continue;
      roles.push({ npcId: NpcId, currAdNum: 0, bUnlock: !TaskId && Unlock <= 0 });
    }
    if (!Core.config.getBegConfig(Core.data.get(DATA_NAME.currBegRoleId))) {
      const known = roles.filter(({ npcId }) => Core.config.getBegConfig(npcId));
      const first = known.find(({ bUnlock }) => bUnlock) ?? known[0];
      Core.data.set(DATA_NAME.currBegRoleId, { value: first.npcId });
    }
    Core.data.save();
  }

  async initBegRoleItem(): Promise<void> {
    const parent = this.rc.get("selectRoleSv", ScrollView).content!;
    for (const begConfig of Core.config.get(CONFIG_NAME.begConfig)) {
      if (begConfig.TaskId && !GameUtil.isUnlockTask(begConfig.TaskId)) continue;
      const item = await Core.ui.addUI(parent, ROLE_ITEM);
      item.init({ parent, data: { begConfig } });
    }
  }

  refreshBegRole(): void {
    const npcId = Core.data.get(DATA_NAME.currBegRoleId)!;
    this.currBegConfig = Core.config.getBegConfig(npcId)!;
    this.currNpcConfig = Core.config.getNpcConfig(npcId);
    const { Id, Animate, Cost } = this.currBegConfig;
    Util.loadBundleSkel(this.#role, `beg/skel/${Animate}`, { animName: "idle" });
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    for (const picture of this.rc.get("descSpLayer").children) picture.active = Util.getNodeId(picture) === Id;
    for (const thing of [this.rc.get("servedNd"), ...this.rc.get("heapNd").children]) thing.active = false;
  }

  async showFingerClick(): Promise<void> {
    if (!openAlmsTask()) return;
    const button = this.rc.get("giveAlmsBtn");
    this.fingerNd = await GameUtil.showFingerClick(button, { pos: { x: 70, y: 0 } });
    // The donation was made before the finger appeared.
    if (!button.getComponent(Button)!.interactable) this.fingerNd.active = false;
  }

  /** Plays an animation, then returns to the idle one. */
  playRoleSkel(name?: string, callback?: () => unknown): void {
    if (name) this.roleAnimArr.push(name);
    if (callback) this.roleAnimCompleteCbArr.push(callback);
    if (this.bOnPlayRoleAnim) return;
    const next = this.roleAnimArr.shift();
    if (!next) {
      Util.playSkel(this.#role, 0, "idle", true);
      return;
    }
    const done = this.roleAnimCompleteCbArr.shift();
    this.bOnPlayRoleAnim = true;
    Util.playSkel(this.#role, 0, next, false, () => {
      this.bOnPlayRoleAnim = false;
      done?.();
      this.playRoleSkel();
    });
  }

  giveAlmsBtnEvent(): void {
    if (!this.#pay()) {
      GameUtil.showMoreGold();
      return;
    }
    if (this.fingerNd) this.fingerNd.active = false;
    this.#give.interactable = false;
    if (this.bPlot && openAlmsTask()) this.#playScene();
    else this.#dropCoins(0, () => this.#thank());
  }

  throwEggBtnEvent(): void {
    GameUtil.watchAd("扔鸡蛋", () => {
      const button = this.rc.get("throwEggBtn", Button);
      button.interactable = false;
      this.#throwEgg();
      this.playRoleSkel("duobi", () => {
        button.interactable = true;
      });
      this.playRoleSkel("qitao", () => {});
    });
  }

  refreshDialogNdHeight(): void {
    const [bubble, words] = [this.rc.get("plotDialogNd"), this.rc.get("plotDialogLb")];
    if (!bubble.active) return;
    bubble.height = words.height + BUBBLE_MARGINS;
    words.y = bubble.height / 2;
  }

  get #role(): Skeleton {
    return this.rc.get("roleSkel", Skeleton);
  }

  get #give(): Button {
    return this.rc.get("giveAlmsBtn", Button);
  }

  #actor(layer: string, id: number): Skeleton {
    return Util.getChildById(this.rc.get(layer), id)!.getComponent(Skeleton)!;
  }

  /** A task's alms are paid only once, even if the game was closed before the beggar's thanks. */
  #pay(): boolean {
    const task = openAlmsTask();
    if (task?.bFinishSubmitItem) return true;
    const { Cost } = this.currBegConfig;
    if (!Core.coin.isEnough(COIN_TYPE.gold, Cost)) return false;
    if (task) task.bFinishSubmitItem = true;
    Core.coin.modify(COIN_TYPE.gold, -Cost);
    return true;
  }

  #dropCoins(x: number, done: () => unknown): void {
    const model = this.rc.get("giveAlmsSkel");
    const coins = model.parent!.addChild(clone(model));
    coins.siblingIndex = model.siblingIndex;
    coins.x = x;
    Core.coin.coinFlyAct(COIN_TYPE.gold, coins, { startNd: this.rc.get("purseNd"), flyNum: GIVEN_COINS });
    const skel = coins.getComponent(Skeleton)!;
    skel.onEvent = () => {
      Core.audio2.playSound("beg/audio/alms");
      this.rc.get("sparksNd").x = x;
      this.rc.get("sparksNd", Particles).emit(10);
    };
    Util.playSkel(skel, 0, "play", true, () => {
      coins.active = false;
      done();
    });
  }

  #thank(): void {
    this.#fillBowl();
    this.#shine();
    this.playRoleSkel("qitao", () => {
      this.#give.interactable = true;
      GameUtil.submitTask({ gameId: GAME_ID.beg });
    });
  }

  #fillBowl(): void {
    const missing = this.rc.get("heapNd").children.filter(({ active }) => !active);
    const added = missing.slice(0, HEAP_GROWS);
    for (const coin of added) coin.active = true;
    Util.popAct(added, { delay: 0 });
  }

  #shine(): void {
    Core.audio2.playSound("getItem/audio/rare-2");
    this.rc.get("sparksNd", Particles).play();
    const light = this.rc.get("lightNd");
    stopTweens(light);
    Object.assign(light, { active: true, opacity: 150, angle: 0 });
    light.setScale(0.2);
    tween(light)
      .to(0.3, { ...scaled(1), angle: -12 }, { easing: ease.backOut })
      .to(0.9, { angle: -40 })
      .to(0.5, { angle: -56, opacity: 0 })
      .start();
  }

  #playScene(): void {
    for (const id of [1, 2]) {
      const beggar = this.#actor("plotLayer_1", id);
      this.#dropCoins(ALMS_X[id], () =>
        Util.playSkel(beggar, 0, "qitao", false, () => {
          Util.playSkel(beggar, 0, "idle", true);
          if (id === 2) this.#playKick();
        }),
      );
    }
  }

  #playKick(): void {
    for (const key of [...SCENE_LAYERS, "plotLayer_1"]) this.rc.get(key).active = false;
    this.rc.get("plotLayer_2").active = true;
    const [kicked, kicker] = [this.#actor("plotLayer_2", 1), this.#actor("plotLayer_2", 2)];
    let isDown = false;
    const fall = () => {
      if (isDown) return;
      isDown = true;
      this.#showKick();
      Util.playSkel(kicked, 0, "beiti", false, () => Util.playSkel(kicked, 0, "idle", true));
    };
    kicked.play("stand", true);
    kicker.onEvent = fall;
    Util.playSkel(kicker, 0, "ti", false, () => {
      fall();
      kicker.play("proud", true);
    });
    kicker.say(this.dialogStr, this.dialogStr.length * 0.1);
    Core.printer.init({
      words: this.dialogStr,
      wordLb: this.rc.get("plotDialogLb", Label),
      dialogNode: this.rc.get("plotDialogNd"),
      completeCb: () => this.node.isValid && !this.bOnClose && this.scheduleOnce(() => this.#endScene(), 0.5),
    });
  }

  #endScene(): void {
    if (this.bOnClose) return;
    for (const key of [...SCENE_LAYERS, "throwEggBtn"]) this.rc.get(key).active = true;
    this.rc.get("plotLayer_1").active = this.rc.get("plotLayer_2").active = false;
    this.bPlot = false;
    this.#give.interactable = true;
    this.refreshBegRole();
    this.#fillBowl();
    GameUtil.submitTask({ gameId: GAME_ID.beg });
  }

  #showKick(): void {
    Core.audio2.playSound("beg/audio/kick");
    Util.shakeEffectAct(this.rc.get("plotLayer_2"), { duration: 0.2, shakeEffctCoef: 1.4 });
    const star = this.rc.get("hitNd");
    star.active = true;
    star.setScale(0.4);
    tween(star).to(0.1, scaled(1.4), { easing: ease.backOut }).delay(0.15).to(0.15, { opacity: 0 }).start();
  }

  /** The egg slides from his head into the bowl, and he has a meal. */
  #serveEgg(): void {
    const [splash, served] = [this.rc.get("splashNd"), this.rc.get("servedNd")];
    const { x, y } = Util.convertToNodeSpace(splash, served.parent!);
    splash.active = false;
    stopTweens(served);
    Object.assign(served, { active: true, x, y, angle: 0 });
    served.setScale(1.1);
    Core.audio2.playSound("beg/audio/egg");
    tween(served)
      .to(0.5, { x: SERVED.x, angle: -360, ...scaled(0.62) })
      .call(() => {
        Core.audio2.playSound("beg/audio/splash");
        this.rc.get("sparksNd", Particles).emit(12);
      })
      .start();
    tween(served)
      .to(0.16, { y: y + 70 }, { easing: ease.quadOut })
      .to(0.34, { y: SERVED.y }, { easing: ease.quadIn })
      .start();
  }

  /** The beggar ducks, but his hair doesn't. The egg is a child of its moving target, so that it follows that. */
  #throwEgg(): void {
    const [hair, egg, splash] = ["hairNd", "eggNd", "splashNd"].map((key) => this.rc.get(key));
    for (const node of [egg, splash]) stopTweens(node);
    Core.audio2.playSound("beg/audio/egg");
    const { x, y } = hair.toLocal(HAND, this.node);
    Object.assign(egg, { active: true, x, y, angle: 0 });
    egg.setScale(2.2);
    splash.active = false;
    tween(egg)
      .to(EGG_FLIES, { ...CROWN, ...scaled(0.8), angle: 540 }, { easing: ease.quadOut })
      .call(() => {
        egg.active = false;
        Core.audio2.playSound("beg/audio/splash");
        Object.assign(splash, { ...CROWN, active: true, opacity: 255 });
        splash.setScale(0.4);
        this.rc.get("dropsNd", Particles).emit(16);
        Util.shakeEffectAct(this.rc.get("roleLayer"), { duration: 0.16, shakeEffctCoef: 0.7 });
      })
      .start();
    tween(splash)
      .delay(EGG_FLIES)
      .to(0.12, scaled(1.1), { easing: ease.backOut })
      .delay(EGG_STAYS)
      .call(() => this.#serveEgg())
      .start();
  }
}
