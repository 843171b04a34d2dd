import { Particles } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Touch } from "#engine/input";
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { COMMAND_TYPE, ComponentBase, Core, GAME_ID, GameUtil, type Message, Util } from "../../core";
import { isHeroineHealed, isHeroineSpeaking } from "./heroine";

/** Something to repair with one board. The targets are repaired in this order. */
interface Target {
  name: "Window" | "Bed" | "Floor";
  layer: Node;
  /** Numbers of the pictures for each state. */
  highlight: number;
  broken: number;
  mended: number;
  scope: Node;
  skel: Skeleton;
  /** Set when its repair has started. */
  isStarted: boolean;
}

const LIFT = 1.08;
/** Position of the heroine's mouth in the room. */
const MOUTH = { x: 172, y: -908 };

/** The first home. The player repairs it by nailing boards over the window, the bed and the floor. */
export class HouseBg1 extends ComponentBase {
  boardNd: Node | null = null;
  needRepairNum = 3;
  currRepairNum = 0;
  targets!: readonly Target[];

  override initNode(): void {
    const target = (name: Target["name"], highlight: number, broken: number, mended: number): Target => ({
      name,
      layer: this.rc.get(`${name.toLowerCase()}Layer`),
      highlight,
      broken,
      mended,
      scope: this.rc.get(`${name.toLowerCase()}ScopeNd`),
      skel: this.rc.get(`repair${name}Skel`, Skeleton),
      isStarted: false,
    });
    this.targets = [target("Window", 1, 2, 3), target("Bed", 1, 2, 3), target("Floor", 3, 1, 2)];
    for (const { skel } of this.targets) skel.node.active = false;
    this.rc.get("boardLayer").active = false;
    this.rc.get("fingerSkel").active = false;
  }

  override initTouchEvent(): void {
    const { onTouchStart, onTouchMove, onTouchEnd } = this;
    Util.addTouchEvent(
      this.rc.get("boardLayer"),
      { onTouchStart, onTouchMove, onTouchEnd, bSetEndToCancel: true },
      this,
    );
  }

  override initView(): void {
    this.refreshView();
    this.showGameplay();
    this.isShowSomeUI();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.startDialogue) this.rc.get("nurseNd").active = false;
    if (command === COMMAND_TYPE.startDialogue && isHeroineSpeaking()) this.#hideHeroine();
    if (command === COMMAND_TYPE.endDialogue) this.#bringBackHeroine();
    if (command === COMMAND_TYPE.releaseGameplay) this.showGameplay(data);
    else if (command === COMMAND_TYPE.finishTask || command === COMMAND_TYPE.endDialogue) this.isShowSomeUI();
  }

  /** Stops the sound of hammering if the page is closed. */
  override onDestroy(): void {
    if (this.targets.some(({ isStarted }) => isStarted)) Core.audio.stopEffect("beat");
    super.onDestroy();
  }

  /** Shows the room as it is outside the mini-game. */
  refreshView(): void {
    const isMended = GameUtil.isFinishedPlayingMethod(GAME_ID.repairHouse);
    this.rc.get("heroineSquatNd").active = false;
    this.#light(isMended);
    for (const { layer, name, broken, mended } of this.targets)
      if (name !== "Bed") showOnly(layer, isMended ? mended : broken);
    this.#showSleeper();
    for (const name of ["coldNd", "gloomNd"]) this.rc.get(name).active = !isMended;
  }

  showGameplay(data?: { gameId: GAME_ID }): void {
    const isAsked = data ? data.gameId === GAME_ID.repairHouse : GameUtil.isSomeGame(GAME_ID.repairHouse);
    if (!isAsked) return;
    this.rc.get("boardLayer").active = true;
    this.#showFinger();
    showOnly(this.rc.get("bedLayer"), 2);
    this.rc.get("heroineSquatNd").active = true;
  }

  /** Shows the bed empty once the heroine has recovered. */
  isShowSomeUI(): void {
    if (isHeroineHealed()) showOnly(this.rc.get("bedLayer"), 3);
  }

  /** Highlights one target at a time. */
  showHint(): void {
    if (!this.#isPlaying) return;
    this.rc.get("fingerSkel").active = false;
    this.hideHint();
    const next = this.#next;
    if (next) this.hintAct(highlightOf(next));
  }

  hideHint(): void {
    if (!this.#isPlaying) return;
    for (const target of this.targets) highlightOf(target).active = false;
  }

  hintAct(node: Node): void {
    stopTweens(node);
    node.active = true;
    node.opacity = 255;
    tween(node).to(0.3, { opacity: 0 }).to(0.3, { opacity: 254 }).forever().start();
  }

  onTouchStart(): void {
    if (!this.#isPlaying) return;
    if (!this.boardNd) this.#pickUp();
    this.showHint();
  }

  onTouchMove({ location, delta }: Touch): void {
    if (!this.#isPlaying || !this.boardNd?.active) return;
    const layer = this.rc.get("boardLayer");
    const [now, before] = [layer.toLocal(location), layer.toLocal(location.minus(delta))];
    this.boardNd.x += now.x - before.x;
    this.boardNd.y += now.y - before.y;
  }

  onTouchEnd(): void {
    const { boardNd } = this;
    const target = this.targets.find((each) => highlightOf(each).active);
    this.boardNd = null;
    this.hideHint();
    if (!boardNd || !target) return;
    if (target.scope.worldRectWithChildren.overlaps(boardNd.worldRectWithChildren)) this.#repair(target, boardNd);
    else this.#putBack(boardNd);
  }

  /** Resolves to true when she has swallowed the medicine, or to false if the page was closed. */
  async giveMedicine(): Promise<boolean> {
    const nurse = this.rc.get("nurseNd");
    const medicine = this.rc.get("medicineSp");
    nurse.active = true;
    nurse.x += 70;
    Util.fadeInAct(nurse, { time: 0.2 });
    tween(nurse)
      .to(0.3, { x: nurse.x - 70 }, { easing: ease.quadOut })
      .start();
    this.rc.get("nurseSkel", Skeleton).play("feed");
    if (!(await this.wait(0.35))) return false;
    medicine.active = true;
    medicine.setScale(0);
    const { x, y } = nurse.toLocal(MOUTH, this.node);
    tween(medicine)
      .to(0.3, scaled(0.6), { easing: ease.backOut })
      .to(0.3, { x, y, scaleX: 0.3, scaleY: 0.3, angle: 70 }, { easing: ease.quadIn })
      .start();
    if (!(await this.wait(0.6))) return false;
    medicine.active = false;
    this.#sparkle(this.node, MOUTH);
    return this.wait(0.7);
  }

  #sparkle(place: Node, spot?: Point): void {
    const sparks = this.rc.get("sparksNd", Particles);
    const { x, y } = sparks.node.parent!.toLocal(spot ?? { x: 0, y: 0 }, place);
    sparks.node.setPosition(x, y);
    sparks.play();
    Core.audio2.playSound("house/audio/mended");
  }

  get #isPlaying(): boolean {
    return GameUtil.isSomeGame(GAME_ID.repairHouse);
  }

  get #next(): Target | undefined {
    return this.targets.find(({ isStarted }) => !isStarted);
  }

  /** It doesn't matter which board is touched. */
  #pickUp(): void {
    const layer = this.rc.get("boardLayer");
    const board = [1, 2, 3].map((id) => Util.getChildById(layer, id)!).find(({ active }) => active);
    if (!board) return;
    stopTweens(board);
    board.setScale(LIFT);
    board.siblingIndex = layer.children.length - 1;
    this.boardNd = board;
    Core.audio2.playSound("house/audio/lift");
  }

  #putBack(board: Node): void {
    tween(board).to(0.22, { x: 0, y: 0, scaleX: 1, scaleY: 1 }, { easing: ease.quadOut }).start();
    Core.audio2.playSound("house/audio/drop");
    this.#showFinger();
    this.#beckon();
  }

  /** After a board was dropped elsewhere, what must be repaired next moves. */
  #beckon(): void {
    const layer = this.#next?.layer;
    if (!layer) return;
    stopTweens(layer);
    layer.setScale(1);
    for (const delay of [0, 0.5]) tween(layer).delay(delay).to(0.14, scaled(1.09)).to(0.24, scaled(1)).start();
  }

  #repair(target: Target, board: Node): void {
    target.isStarted = true;
    board.active = false;
    Core.audio.playSound("beat", true);
    Util.playSkel(target.skel, 0, "play", false, () => this.#finishRepair(target));
  }

  #finishRepair({ name, layer, skel, broken, mended }: Target): void {
    Core.audio.stopEffect("beat");
    skel.node.active = false;
    Util.getChildById(layer, broken)!.active = false;
    const whole = Util.getChildById(layer, mended)!;
    whole.active = true;
    whole.setScale(1.14);
    tween(whole).to(0.4, scaled(1), { easing: ease.backOut }).start();
    this.#sparkle(layer);
    if (name === "Window") {
      Core.audio.stopEffect("wind");
      this.#light(true);
      this.#warmUp();
    }
    this.currRepairNum++;
    if (this.currRepairNum === this.needRepairNum) this.#finishGame();
    else if (this.#next && !this.boardNd) this.#showFinger();
  }

  #finishGame(): void {
    GameUtil.submitTask({ gameId: GAME_ID.repairHouse });
    this.#showBedSkel("idle1");
    this.rc.get("heroineSquatNd").active = false;
    this.rc.get("fingerSkel").active = false;
  }

  /** The lamp only swings while there is a draught. */
  #light(isStill: boolean): void {
    this.rc.get("lightSp").active = isStill;
    this.rc.get("lightSkel").active = !isStill;
  }

  #warmUp(): void {
    this.rc.get("coldNd").active = false;
    Util.fadeOutAct(this.rc.get("gloomNd"), { time: 1.2 });
    Util.fadeInAct(this.findNode(this.rc.get("lightSp"), "light")!, { time: 0.8 });
  }

  #hideHeroine(): void {
    this.rc.get("heroineSquatNd").visible = false;
    showOnly(this.rc.get("bedLayer"), GameUtil.isFinishedPlayingMethod(GAME_ID.repairHouse) ? 3 : 2);
  }

  /** Shows the heroine where she was before, unless the dialogue ended with her leaving the bed. */
  #bringBackHeroine(): void {
    const squatter = this.rc.get("heroineSquatNd");
    if (!squatter.visible && !squatter.active) this.#showSleeper();
    squatter.visible = true;
  }

  #showSleeper(): void {
    this.#showBedSkel(GameUtil.isFinishedPlayingMethod(GAME_ID.repairHouse) ? "idle1" : "idle2");
  }

  #showBedSkel(animation: "idle1" | "idle2"): void {
    showOnly(this.rc.get("bedLayer"));
    Util.playSkel(this.rc.get("bedSkel", Skeleton), 0, animation, true);
  }

  /** Shows a finger that drags a board to the next target. */
  #showFinger(): void {
    const next = this.#next;
    if (!next) return;
    const finger = this.rc.get("fingerSkel", Skeleton);
    Util.playSkel(finger, 0, "play2", true);
    const { x, y } = finger.node.toLocal({ x: 0, y: 0 }, next.scope);
    Object.assign(finger.bone("goal") ?? {}, { x, y });
  }
}

const highlightOf = ({ layer, highlight }: Target) => Util.getChildById(layer, highlight)!;

/** Shows only the picture with this number; without a number, none. */
function showOnly(layer: Node, id?: number): void {
  for (const child of layer.children) child.active = Util.getNodeId(child) === id;
}
