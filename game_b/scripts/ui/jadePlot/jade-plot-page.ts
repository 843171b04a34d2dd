import { Core, GAME_ID, GameUtil, LAYER, UI_PATH, Util } from "../../core";
import { type Actor, CutScenePage } from "../prefabs/stage/cut-scene-page";

const ROLES = ["mxy", "hero", "whxAndHxq", "whx", "shy", "wdq"] as const;
type JadePlotRole = (typeof ROLES)[number];

const SLAP = "jadePlot/audio/slap";
/** Seconds from the start of a slap until it hits. */
const SWING = 0.3;
const FRONT = { back: [-215, -150], greets: [25, -350], aside: [-180, -350] } as const;
/** Speed of his animation while he speaks, and the skin with swollen cheeks. */
const [SLOW, SWOLLEN] = [0.7, "lian3"];
/** Height of the speech bubble for somebody who sits on the ground. */
const OVER_SITTER = 210;
/** Position of the speech bubble when the two cousins argue, by speaker. */
const BUBBLE_X = { sister: -172, brother: 32 };

/** The story scene at the opening of the jade market. */
export class JadePlotPage extends CutScenePage {
  readonly shyPosArr = [
    [-110, -300],
    [200, -270],
  ] as const;
  protected override readonly voices = "jadePlot/audio/plot";

  override initNode(): void {
    for (const { node } of this.actors) node.active = false;
  }

  override initTouchEvent(): void {
    Util.addTouchEvent(this.rc.get("clickLayer"), { onTouchEnd: () => {} });
  }

  override initView(): void {
    Core.audio2.playMusic("jadePlot/audio/bgm");
    this.hideAllDialogNd();
    this.#play();
  }

  protected override get actors(): Actor[] {
    return ROLES.map((role) => this.getRoleUI(role));
  }

  getRoleUI(role: JadePlotRole): Actor {
    return this.actorAt(this.rc.get(`${role}RoleNd`));
  }

  async #play(): Promise<void> {
    this.plotId = 2;
    await this.#theMarketOpens();
    await this.#changeChapter();
    await this.#theLandlordObjects();
    await this.#theSlap();
    await this.#theStrike();
    await this.finish(GAME_ID.jadePlot);
  }

  async #theMarketOpens(): Promise<void> {
    const [mxy, hero, cousins] = [this.getRoleUI("mxy"), this.getRoleUI("hero"), this.getRoleUI("whxAndHxq")];
    await this.#converse(1, 8);

    this.#show(mxy, hero, cousins);
    this.#put(hero, FRONT.back, -1);
    this.repeat(mxy, "play1");
    this.repeat(hero, "idle1");
    this.repeat(cousins, "idle");
    await this.act(mxy, "play2");
    await this.#say(9, mxy, "play3", "play1");
    this.#put(hero, FRONT.greets, 1);
    this.act(hero, "play", "idle2");
    await this.#rest(1.5);

    const talk = this.#converse(10, 13);
    mxy.node.active = false;
    this.#put(hero, FRONT.aside, 1);
    this.repeat(hero, "idle1");
    await talk;

    await this.act(cousins, "play1");
    await this.pause(0.3);
    cousins.dialogNd.x = BUBBLE_X.sister;
    await this.#say(14, cousins, "speak1");
    cousins.dialogNd.x = BUBBLE_X.brother;
    await this.#say(15, cousins, "speak2");
    cousins.dialogNd.x = BUBBLE_X.sister;
    await this.#say(16, cousins, "speak1");
    await this.#sisterSlaps(cousins);
    await this.#rest(0.5);
    await this.#converse(17, 19);
  }

  async #sisterSlaps(cousins: Actor): Promise<void> {
    Core.audio2.playSound(SLAP);
    this.scheduleOnce(() => this.hit(cousins, 130, 170), SWING);
    await this.act(cousins, "play2");
    cousins.node.active = false;
    const whx = this.getRoleUI("whx");
    this.#show(whx);
    whx.skel.timeScale = 1;
    this.repeat(whx, "idle");
  }

  async #changeChapter(): Promise<void> {
    await this.darken();
    this.#setTheTrial();
    await this.lighten();
    this.plotId = 3;
  }

  #setTheTrial(): void {
    const [hero, whx, shy, wdq] = (["hero", "whx", "shy", "wdq"] as const).map((role) => this.getRoleUI(role));
    this.hideAllDialogNd();
    this.#show(hero, whx, wdq);
    for (const { node } of [shy, this.getRoleUI("whxAndHxq")]) node.active = false;
    for (const [index, { node }] of [hero, whx, wdq, shy].entries()) node.zIndex = index + 1;
    this.#put(hero, FRONT.back);
    this.repeat(hero, "idle1");
    this.repeat(whx, "idle");
    this.repeat(shy, "idle_z2");
    this.repeat(wdq, "idle1");
  }

  async #theLandlordObjects(): Promise<void> {
    const [hero, whx, shy, wdq] = (["hero", "whx", "shy", "wdq"] as const).map((role) => this.getRoleUI(role));
    await this.#say(1, wdq, "speak1", "idle1");
    await this.#say(2, hero, "talk1", "idle1");
    await this.#rest(0.3);
    await this.#converse(3, 15);

    this.#put(shy, this.shyPosArr[0]);
    this.#show(shy);
    this.act(wdq, "jingya", "idle_jingya");
    await this.#say(16, shy, "speak2", "idle_z2");
    await this.#say(17, wdq, "speak_jingya", "idle_jingya");
    whx.skel.timeScale = SLOW;
    await this.#say(18, whx, "speak");
    whx.skel.timeScale = 1;
    this.repeat(whx, "idle");
    await this.#say(19, shy, "speak2");
  }

  /** The first slap is part of the scene. The player gives the others in a mini-game. */
  async #theSlap(): Promise<void> {
    const [whx, shy, wdq] = [this.getRoleUI("whx"), this.getRoleUI("shy"), this.getRoleUI("wdq")];
    const [before, beside] = this.shyPosArr;
    wdq.node.active = shy.dialogNd.active = false;
    Core.audio2.playSound(SLAP);
    this.#put(shy, beside);
    shy.skel.node.scaleX *= -1;
    this.act(shy, "shan", "idle_z2");
    await this.pause(SWING);
    this.hit(whx, 50, 170);
    this.act(whx, "shouji", "idle");
    await this.darken();
    const game = this.#playSlapGame();
    await Core.ui.settled();
    await this.lighten();
    this.#put(shy, before);
    shy.skel.node.scaleX *= -1;
    wdq.node.active = true;
    whx.skel.skin = SWOLLEN;
    await game;
  }

  /** Resolves when the mini-game's page is closed, or at once if it can't be opened. */
  async #playSlapGame(): Promise<void> {
    const slapPage = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.SlapPage, { waits: true });
    if (slapPage) await new Promise<void>((closeCb) => slapPage.init({ closeCb }));
  }

  async #theStrike(): Promise<void> {
    const [whx, shy, wdq] = [this.getRoleUI("whx"), this.getRoleUI("shy"), this.getRoleUI("wdq")];
    await this.#say(20, shy, "speak2");
    Util.fadeOutAct(whx.node);
    await this.#say(21, shy, "speak2");

    shy.skel.onEvent = ({ name }) => {
      if (name !== "da") return;
      shy.skel.onEvent = null;
      Core.audio2.playSound("jadePlot/audio/wave");
      Core.audio2.playSound("jadePlot/audio/hit");
      this.hit(wdq, -50, 170);
    };
    this.act(wdq, "aida");
    await this.pause(0.1);
    this.scheduleOnce(() => this.repeat(wdq, "idle_aida"), 1.5);
    await this.act(shy, "daren", "idle_z2");

    await this.#say(22, shy, "speak3", "idle_z2");
    wdq.dialogNd.y = OVER_SITTER;
    wdq.node.zIndex = shy.node.zIndex + 1;
    await this.#say(23, wdq, "idle_aida");
    await this.#rest(0.6);
    await this.#converse(24, 25);
  }

  /** Plays a line. Its speaker loops the animation `talks`, and afterwards `rests`. */
  async #say(order: number, actor: Actor, talks: string, rests?: string): Promise<void> {
    this.plotOrder = order;
    this.hideAllDialogNd();
    this.repeat(actor, talks);
    await this.speak(actor);
    if (rests) this.repeat(actor, rests);
  }

  /**
   * Plays these lines in the dialogue window, in front of the empty stage. Resolves one tick after that starts to
   * close.
   */
  async #converse(first: number, last: number): Promise<void> {
    const layer = this.rc.get("roleLayer");
    this.hideAllDialogNd();
    this.lookAt(null);
    layer.active = this.rc.get("clickLayer").active = false;
    const rows = Array.from({ length: last - first + 1 }, (_, i) => this.rowOf(first + i));
    await new Promise<void>((done) => {
      const goOnWithoutIt = () => Core.ui.isExistPage(UI_PATH.PlotDialoguePage) || done();
      GameUtil.showPlotDialogue(rows, done).then(goOnWithoutIt);
    });
    layer.active = true;
    await this.pause();
  }

  async #rest(seconds: number): Promise<void> {
    this.hideAllDialogNd();
    await this.pause(seconds);
  }

  #show(...actors: Actor[]): void {
    for (const { node } of actors) node.active = true;
  }

  #put({ node }: Actor, [x, y]: readonly [x: number, y: number], zIndex = node.zIndex): void {
    node.setPosition(x, y);
    node.zIndex = zIndex;
  }
}
