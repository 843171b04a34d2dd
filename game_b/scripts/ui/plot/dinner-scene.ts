import { Particles } from "#engine/draw";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Core, GameUtil, Util } from "../../core";
import { ROLE_NAMES, ROLES, type RoleName } from "./cast";
import { stopNews } from "./news-scene";
import { Scene } from "./scene";

const PLOT = 1;
const MUSIC = "plot/audio/1/bgm";
const sound = (name: string) => Core.audio2.playSound(`plot/audio/1/${name}`);

const AUNT = { table: [-50, 140], front: [12, -82] } as const;
const UNCLE = { table: [168, 50], front: [245, -168] } as const;

/** The speaker's animation after each line, by the line's number. */
const LISTENS = [
  "",
  "idle1",
  "idle1",
  "idle3",
  "idle2",
  "idle4",
  "idle4",
  "idle1",
  "idle2",
  "idle1",
  "idle1",
  "idle4",
  "idle",
  "idle4",
  "idle",
];

/** Number of characters on stage at the end of each part. */
const PARTS = { one: 3, two: 5 };
const [POP, POP_SECONDS] = [0.05, 0.1];

/** The player brings the family on stage, then taps one after the other to see what they have done to the hero. */
export class DinnerScene extends Scene {
  plot3CurrShowRoleNum = 0;
  plot3PlotOrder = 1;
  bOnPlot3Talk = false;
  readonly #voices: string[] = [];

  /** By line number: the character who must be tapped, and what happens then. */
  readonly #turns: Record<number, { role: RoleName; play: () => Promise<void> }> = {
    1: { role: "aunt", play: () => this.#spit() },
    2: { role: "uncle", play: () => this.#showTheDoor() },
    3: { role: "heroine", play: () => this.#spillTheSoup() },
    5: { role: "hero", play: () => this.#standUpForFather() },
    9: { role: "cousin", play: () => this.#boast() },
    12: { role: "youngUncle", play: () => this.#stammer() },
    13: { role: "hero", play: () => this.#askHim() },
  };

  listen(): void {
    for (const icon of this.node("roleIconLayer").children)
      Util.addTouchEvent(icon, {
        onTouchStart: () => faceOf(icon).active && Core.audio.playSound("btn"),
        onTouchEnd: () => this.#reveal(icon),
      });
    for (const role of ROLE_NAMES)
      Util.addTouchEvent(this.page.cast.node(role).getChildByName("scopeNd")!, {
        onTouchStart: () => Core.audio.playSound("btn"),
        onTouchEnd: () => this.#take(role),
      });
    Util.addTouchEvent(this.node("plot3ClickLayer"), { onTouchEnd: () => Core.printer.stop() });
    this.node("plot3SpeedBtn").on("click", () => Core.printer.stop());
  }

  async play(): Promise<void> {
    GameUtil.reportAnalytics("plot", { title: 4 });
    this.node("skipNd").active = false;
    stopNews();
    Core.data.addPlot(2);
    Core.audio2.playMusic(MUSIC);
    this.page.hideAllPlot();
    await this.page.cast.load();
    this.plot3CurrShowRoleNum = 0;
    this.plot3PlotOrder = 1;
    this.bOnPlot3Talk = false;
    this.#setStage();
    this.#beginPart([1, 2, 3], [1, 2, 3, 4]);
    this.node("plot3Title").active = false;
    this.node("plot3Nd").active = true;
  }

  #setStage(): void {
    const { cast } = this.page;
    this.node("roleSkelLayer").active = true;
    for (const role of ROLE_NAMES) {
      cast.getDialogNd(role).bubble.active = false;
      cast.getRoldSkel(role).timeScale = 1;
      cast.repeat(role, ROLES[role].idle);
      cast.node(role).active = false;
    }
    cast.node("aunt").setPosition(...AUNT.table);
    cast.node("uncle").setPosition(...UNCLE.table);
    for (const shadow of this.node("roleSpLayer").children) shadow.active = false;
  }

  /** Shows the silhouettes to identify, and the events to find out. */
  #beginPart(roles: number[], clues: number[]): void {
    for (const key of ["plot3SpeedBtn", "plot3ClickLayer", "plotIconLayer"]) this.node(key).active = false;
    for (const key of ["roleSpLayer", "roleIconLayer"]) this.node(key).active = true;
    for (const id of roles) Util.fadeInAct(Util.getChildById(this.node("roleSpLayer"), id)!);
    const icons = this.node("roleIconLayer").children;
    for (const icon of icons) {
      icon.active = roles.includes(Util.getNodeId(icon));
      faceOf(icon).active = true;
    }
    for (const clue of this.node("plotIconLayer").children) {
      clue.active = clues.includes(Util.getNodeId(clue));
      turnClue(clue, false);
    }
    Util.popAct(icons.filter(({ active }) => active));
    this.#pointAtFace();
  }

  async #reveal(icon: Node): Promise<void> {
    const shadow = Util.getChildById(this.node("roleSpLayer"), Util.getNodeId(icon));
    if (!faceOf(icon).active || !shadow?.active) return;
    faceOf(icon).active = shadow.active = false;
    this.#pointAtFace();
    const role = ROLE_NAMES.find((name) => ROLES[name].id === Util.getNodeId(icon))!;
    const figure = this.page.cast.node(role);
    figure.active = true;
    figure.setScale(1 - POP);
    tween(figure).to(POP_SECONDS, scaled(1), { easing: ease.backOut }).start();
    await this.pause(POP_SECONDS);
    const { one, two } = PARTS;
    if (![one, two].includes(++this.plot3CurrShowRoleNum)) return;
    this.node("roleIconLayer").active = false;
    const clues = this.node("plotIconLayer");
    clues.active = true;
    Util.popAct(clues.children.filter(({ active }) => active));
    if (this.plot3CurrShowRoleNum === one) Util.fadeInAct(this.node("plot3Title"));
    this.#pointAtRole();
  }

  async #take(role: RoleName): Promise<void> {
    const turn = this.#turns[this.plot3PlotOrder];
    const isComplete = Object.values(PARTS).includes(this.plot3CurrShowRoleNum);
    if (!isComplete || turn?.role !== role || this.bOnPlot3Talk) return;
    this.bOnPlot3Talk = true;
    this.node("fingerNd").active = false;
    await turn.play();
    this.bOnPlot3Talk = false;
    this.plot3PlotOrder++;
    this.#pointAtRole();
  }

  // What the characters do when they are tapped

  async #spit(): Promise<void> {
    const { cast } = this.page;
    const aunt = cast.node("aunt");
    this.#hush("aunt");
    aunt.setPosition(...AUNT.front);
    cast.watch("aunt");
    sound("spit");
    this.#throwHusk();
    await this.pause(cast.act("aunt", "play"));
    this.#flinch();
    this.#showPlotIcon(1);
    aunt.setPosition(...AUNT.table);
    await this.pause(0.3);
    cast.repeat("aunt", "walk");
    await this.#say();
  }

  async #showTheDoor(): Promise<void> {
    const { cast } = this.page;
    cast.repeat("uncle", "talk");
    await this.#say();
    this.#showPlotIcon(2);
    cast.node("uncle").setPosition(...UNCLE.front);
    this.#hush("uncle");
    const seconds = cast.act("uncle", "play1", "idle3");
    this.page.scheduleOnce(() => {
      cast.act("heroine", "play1", "idle3");
      cast.watch("heroine");
    }, 0.5);
    await this.pause(seconds);
  }

  async #spillTheSoup(): Promise<void> {
    const { cast } = this.page;
    cast.repeat("heroine", "walk");
    await this.#say();
    this.page.rc.get("soupNd", Particles).play();
    this.plot3PlotOrder++;
    cast.repeat("uncle", "talk");
    await this.#say();
    const uncle = cast.node("uncle");
    uncle.zIndex = 999;
    this.#hush("uncle");
    const seconds = cast.act("uncle", "play3", "idle2");
    this.page.scheduleOnce(() => {
      uncle.zIndex = 3;
    }, seconds);
    await this.pause(0.5);
    this.#kick("heroine");
    this.#showPlotIcon(3);
    sound("fallDown");
    cast.act("hero", "play1", "idle4");
    await this.pause(cast.act("heroine", "play2", "idle2"));
  }

  async #standUpForFather(): Promise<void> {
    const { cast } = this.page;
    this.#showPlotIcon(4);
    cast.repeat("hero", "talk2");
    await this.#say();
    this.plot3PlotOrder++;
    await this.pause(0.5);
    cast.repeat("hero", "talk2");
    await this.#say();
    this.plot3PlotOrder++;
    cast.repeat("aunt", "walk");
    await this.#say();
    this.plot3PlotOrder++;
    this.#hush("uncle");
    const seconds = cast.act("uncle", "play3", "idle2");
    this.page.scheduleOnce(() => {
      this.#kick("hero");
      cast.act("hero", "play2", "idle4");
    }, 0.5);
    await this.pause(seconds);
    cast.repeat("uncle", "talk");
    await this.#say();
    this.#hush("uncle");
    await this.pause(0.5);
    this.#changeParts();
  }

  async #changeParts(): Promise<void> {
    const { cast } = this.page;
    this.page.lookAt(null);
    for (const role of ["uncle", "aunt"] as const) Util.fadeOutAct(cast.node(role));
    await this.pause(0.5);
    await this.page.blackInterlude({ time: 2, delayTime: 0.5 });
    this.#beginPart([5, 6], [5, 6, 7]);
  }

  async #boast(): Promise<void> {
    const { cast } = this.page;
    this.#showPlotIcon(5);
    cast.repeat("cousin", "talk");
    await this.#say();
    this.plot3PlotOrder++;
    await this.pause(0.5);
    cast.repeat("cousin", "talk");
    await this.#say();
    this.plot3PlotOrder++;
    await this.pause(0.5);
    cast.repeat("hero", "talk2");
    await this.#say();
  }

  async #stammer(): Promise<void> {
    this.#showPlotIcon(6);
    this.page.cast.repeat("youngUncle", "talk");
    await this.#say();
  }

  async #askHim(): Promise<void> {
    const { cast } = this.page;
    this.#showPlotIcon(7);
    cast.repeat("hero", "talk2");
    await this.#say();
    this.plot3PlotOrder++;
    await this.pause(0.5);
    cast.repeat("youngUncle", "talk");
    await this.#say();
    this.#hush("youngUncle");
    sound("wave");
    cast.act("youngUncle", "play");
    await this.pause(0.45);
    cast.getRoldSkel("hero").timeScale = 0;
    this.node("plotIconLayer").active = false;
    this.page.playPlot4();
  }

  /** Plays the current line. Resolves at the end of its voice. */
  async #say(): Promise<void> {
    for (const path of this.#voices.splice(0)) Core.audio2.stopEffect(path);
    const order = this.plot3PlotOrder;
    const { NpcId, Text, Dub } = Core.config.getPlot(PLOT, order)!;
    const role = ROLE_NAMES.find((name) => ROLES[name].npcId === NpcId)!;
    const { cast } = this.page;
    const { bubble, label } = cast.getDialogNd(role);
    const path = `plot/audio/1/${Dub}`;
    this.#voices.push(path);
    const seconds = await Core.audio2.playSound(path);
    this.page.speakIn(bubble, label);
    this.node("plot3ClickLayer").active = true;
    cast.watch(role);
    cast.getRoldSkel(role).say(Text, seconds);
    this.page.lookAt(cast.node(role));
    Core.printer.init({
      words: Text,
      wordLb: label,
      dialogNode: bubble,
      printIntervalTime: (0.9 * seconds) / Text.length,
      completeCb: () => this.#listenAfter(order, role),
    });
    await this.pause(seconds);
  }

  /** Called when the whole text of the line is visible. */
  #listenAfter(order: number, role: RoleName): void {
    for (const key of ["plot3SpeedBtn", "plot3ClickLayer"]) this.node(key).active = false;
    this.page.cast.repeat(role, LISTENS[order]);
  }

  #hush(role: RoleName): void {
    this.page.cast.getDialogNd(role).bubble.active = false;
  }

  // Animations

  #kick(victim: RoleName): void {
    sound("kick");
    Util.shakeEffectAct(this.node("plot3Nd"), { duration: 0.3 });
    const hit = this.node("hitNd");
    const { x, y } = this.page.cast.node(victim);
    hit.setPosition(x + 70, y - 130);
    Util.logoScaleAct(hit, { startScale: 0.3, time: 0.16, completeCb: () => Util.fadeOutAct(hit, { time: 0.3 }) });
  }

  /** The hero ducks in advance. */
  async #flinch(): Promise<void> {
    const { cast } = this.page;
    const skel = cast.getRoldSkel("hero");
    skel.timeScale = 0.2;
    await this.pause(cast.act("hero", "play3"));
    skel.timeScale = 1;
    if (skel.animation === "play3") cast.repeat("hero", "idle1");
  }

  async #throwHusk(): Promise<void> {
    const [aunt, hero] = (["aunt", "hero"] as const).map((role) => this.page.cast.node(role));
    await this.pause(0.35);
    const husk = this.node("huskNd");
    husk.active = true;
    husk.opacity = 255;
    husk.angle = 0;
    husk.setPosition(aunt.x - 60, aunt.y + 20);
    stopTweens(husk);
    tween(husk)
      .to(0.45, { x: hero.x + 50, y: hero.y + 60, angle: 400 })
      .to(1.2, { x: hero.x + 110, y: hero.y + 150, angle: 520 }, { easing: ease.quadOut })
      .to(1.1, { y: hero.y - 320, angle: 900 }, { easing: ease.quadIn })
      .to(0.3, { opacity: 0 })
      .start();
  }

  #showPlotIcon(id: number): void {
    const clue = Util.getChildById(this.node("plotIconLayer"), id)!;
    turnClue(clue, true);
    Util.logoScaleAct(clue, { startScale: 1.3 });
  }

  // The finger that shows what to tap

  #pointAtFace(): void {
    const icon = this.node("roleIconLayer").children.find((each) => each.active && faceOf(each).active);
    this.#point(icon, icon);
  }

  /**
   * Drawn above all characters, including those in the front row. Hidden at the end of the first part, since the next
   * character isn't on stage yet.
   */
  #pointAtRole(): void {
    const role = this.#turns[this.plot3PlotOrder]?.role;
    const figure = role && this.page.cast.node(role);
    const scope = figure?.active ? figure.getChildByName("scopeNd") : null;
    this.#point(scope, this.node("wordsLayer"), scope ? scope.height * 0.2 : 0);
  }

  #point(target: Node | null | undefined, layer: Node | undefined, y = 0): void {
    const finger = this.node("fingerNd");
    finger.active = Boolean(target);
    if (!target || !layer) return;
    finger.parent = layer;
    const spot = layer.toLocal({ x: 0, y }, target);
    finger.setPosition(spot.x, spot.y);
    Util.fingerAct(finger);
  }
}

const faceOf = (icon: Node) => icon.getChildByPath("frame/iconSp")!;

function turnClue(clue: Node, isKnown: boolean): void {
  clue.getChildByPath("frame/questionMark")!.active = !isKnown;
  clue.getChildByPath("frame/iconSp")!.active = clue.getChildByPath("frame/nameLb")!.active = isKnown;
}
