import { box, middle, picture, text } from "#engine/layout";
import { bump, type StageImage, type StageLabel, timer, tweenTo } from "#engine/stage";
import { ease, stopTweens } from "#engine/time";
import { Fw } from "../../framework";
import { AdManager } from "../ads/ad-manager";
import { CutFace, GameEvent, GameStep, NOT_CUT } from "../names";
import {
  atFoot,
  atHead,
  Button,
  breathes,
  button,
  glow,
  groove,
  Hint,
  hint,
  NUMBER,
  PLAIN,
  shakeHead,
  sparks,
  spring,
  throwSparks,
} from "../pieces";
import { lastCutFace } from "../play/last-cut-face";
import { FACE_SHOWS_MS } from "../play/motion";
import { noise } from "../play/noises";
import { panel, StepPanel } from "./step-panel";

const BAR_MAX = 547;
/** How long the place of a button that has disappeared stays empty. */
const CLEAR_MS = 1200;

const LIFE = { ...NUMBER, size: 30, spacing: 0.06 };

const TIPS = {
  [CutFace.no]: { words: "未见玉色", color: "#cfc6b8" },
  [CutFace.half]: { words: "有玉的痕迹", color: "#ffe9c4" },
  [CutFace.yes]: { words: "出玉了！", color: "#8ff0bd" },
};

/** Strength of the green light behind the answer. */
const HOPE = { [CutFace.no]: 0, [CutFace.half]: 0.2, [CutFace.yes]: 0.4 };

const markOf = (face: number) => `resources/gameview/img_cut_${face === NOT_CUT ? 0 : face === CutFace.no ? 2 : 1}.png`;

/** Sawing off a stone's ends to look inside: the state of the blade, what the ends have shown, and the next actions. */
export class Panel2 extends StepPanel {
  /** True while a freshly sawn face is still covered with slurry. */
  #isWashing = false;

  override onEnable(): void {
    this.#showLife(0);
    Fw.onState("juHp", this, () => this.#showLife(300));
    this.#showFindings();
    Fw.on(GameEvent.StoneSelectCutRes, this, this.#awaitFindings);
    AdManager.I.hideBannerAd();
  }

  override onMouseDown(): void {
    this.#dimHints(0.25);
  }

  override onMouseUp(): void {
    this.#dimHints(1);
  }

  override onDisable(): void {
    super.onDisable();
    timer.cancel(this);
  }

  /**
   * Until the sawn face has been washed, the only action is to cut the stone open, since the others depend on the
   * result.
   */
  protected override onButton(name: string): void {
    if (name === "BtnYes") this.#cutOpen();
    else if (this.#isWashing) return;
    else if (name === "BtnNo") this.#giveUp();
    else if (name === "BtnNext") this.#sawLeftEnd();
  }

  protected override onMiss(): void {
    const { owner } = this;
    const saw = ["guideCutRight", "guideCutLeft"].map((name) => owner.at(name)).find(({ visible }) => visible);
    saw?.at("saw").getScript(Hint)?.remind();
    bump(saw?.at("saw") ?? owner.at("foot/BtnYes"), saw ? 1.4 : 1.06);
  }

  #giveUp(): void {
    Fw.emit(GameEvent.StoneUnSelect + Fw.state.selectStoneId);
    this.goTo(1);
    Fw.state.gameStep = GameStep.select;
    Fw.emit(GameEvent.HideJuXiao);
  }

  /** If the last test cut hasn't been answered yet, the big cut answers it. */
  #cutOpen(): void {
    timer.cancel(this);
    Fw.state.gameStep = GameStep.cut;
    this.goTo(3);
    Fw.emit(GameEvent.StoneRemove);
    Fw.emit(GameEvent.HideJuXiao);
    Fw.emit(GameEvent.ShowJuDa);
    Fw.emit(GameEvent.Rotation + Fw.state.selectStoneId, 0);
  }

  #sawLeftEnd(): void {
    Fw.state.gameStep = GameStep.selectCut;
    Fw.emit(GameEvent.Rotation + Fw.state.selectStoneId, 0);
    Fw.emit(GameEvent.ShowJuXiao, false);
    this.owner.at("guideCutLeft").visible = true;
  }

  #showLife(milliseconds: number): void {
    const { juHp, juHpMax } = Fw.state;
    const [bar, width] = [this.owner.at("head/groove/bar"), (BAR_MAX * juHp) / juHpMax];
    this.owner.at<StageLabel>("head/groove/txtProgress").text = `${juHp}/${juHpMax}`;
    stopTweens(bar);
    if (milliseconds === 0) bar.width = width;
    else tweenTo(bar, { width }, milliseconds, { easing: ease.quadOut });
  }

  #awaitFindings(): void {
    this.#isWashing = true;
    for (const name of ["guideCutLeft", "guideCutRight"]) {
      this.owner.at(name).visible = false;
      this.owner.at(`${name}/saw`).getScript(Hint)!.learn();
    }
    timer.after(FACE_SHOWS_MS, this, () => {
      this.#showFindings(true);
      this.#judge(lastCutFace());
    });
  }

  /** `isNew` is true if the player has just sawn off an end. */
  #showFindings(isNew = false): void {
    this.#isWashing = false;
    const { owner } = this;
    const { selectStoneCutRight: right, selectStoneCutLeft: left } = Fw.state;
    const shown: CutFace = right === CutFace.yes || left === NOT_CUT ? right : left;
    const mustBeOpened = shown === CutFace.yes;
    owner.at("guideCutLeft").visible = false;
    owner.at("guideCutRight").visible = right === NOT_CUT;
    owner.at("foot/BtnNext").visible = right !== NOT_CUT && left === NOT_CUT && !mustBeOpened;
    owner.at("foot/BtnNo").visible &&= !mustBeOpened;
    this.#mark("checkbox1", right);
    this.#mark("checkbox2", left);
    this.#arrangeButtons(isNew);
    // Before the first test cut, the saw should attract more attention than the button that skips it.
    owner
      .at("foot/BtnYes")
      .getScript(Button)!
      .paint(right === NOT_CUT ? "dark" : "gold");
    if (right !== NOT_CUT) this.#showTip(shown);
  }

  #mark(name: string, face: number): void {
    const mark = this.owner.at<StageImage>(`head/findings/${name}`);
    if (mark.skin === markOf(face)) return;
    mark.skin = markOf(face);
    bump(mark, 1.7);
  }

  #showTip(face: CutFace): void {
    const tips = this.owner.at<StageLabel>("head/findings/tipsNode/tips");
    tips.text = TIPS[face].words;
    tips.color = TIPS[face].color;
    this.owner.at("head/findings/unknown").visible = false;
    spring(tips.parent!);
    tweenTo(this.owner.at("head/findings/hope"), { alpha: HOPE[face] }, 300);
  }

  /** The answer to a new cut can be read at a glance: jade is celebrated, and bare rock shakes its head. */
  #judge(face: CutFace): void {
    const findings = this.owner.at("head/findings");
    if (face === CutFace.no) {
      shakeHead(findings);
      Fw.sound.playSound("refusal")?.glideSpeed(0.8, 0);
    }
    if (face !== CutFace.yes) return;
    bump(findings, 1.12);
    throwSparks(findings.at("sparks"), 30);
    noise("acclaim2");
  }

  /**
   * The button for cutting the stone open extends into the space of hidden buttons, but not before a finger that was on
   * its way to one of them has arrived.
   */
  #arrangeButtons(isNew: boolean): void {
    const [no, next, yes] = ["BtnNo", "BtnNext", "BtnYes"].map((name) => this.owner.at(`foot/${name}`));
    const before = [next, no].find(({ visible }) => visible);
    const [left, right] = [before ? before.x + before.width / 2 + 16 : 24, 726];
    const place = { width: right - left, x: (left + right) / 2 };
    if (isNew && place.width > yes.width) tweenTo(yes, place, 300, { delay: CLEAR_MS, easing: ease.cubicOut });
    else Object.assign(yes, place);
  }

  #dimHints(alpha: number): void {
    for (const name of ["guideCutRight", "guideCutLeft"]) this.owner.at(name).alpha = alpha;
  }
}

const sawHint = (name: string, x: number, endX: number) =>
  box(name, { hidden: true }, [
    glow("end", { ...middle(endX, 570, 330, 420), alpha: 0.4, parts: [breathes(0.3, 1.6)] }),
    hint("saw", { x, y: 990 }, 1, [[0, -370]]),
  ]);

export const peekPanel = () =>
  panel("Panel2", Panel2, [
    atHead([
      picture("saw", "ui/saw.png", middle(94, 186, 72, 72)),
      groove(415, 186, BAR_MAX, [
        picture("plate", "ui/counter.png", middle(BAR_MAX / 2, 24, 150, 60)),
        text("txtProgress", "", LIFE, middle(BAR_MAX / 2, 23)),
      ]),
      picture("findings", "ui/panel.png", middle(375, 296, 626, 128), [
        glow("hope", { ...middle(313, 62, 460, 150), tint: "#2fc583", alpha: 0 }),
        text("left", "左端", PLAIN, middle(80, 63)),
        picture("checkbox2", markOf(NOT_CUT), middle(152, 64, 56, 56)),
        text("unknown", "?", { ...PLAIN, size: 48, fill: "#a8703a" }, middle(313, 62)),
        box("tipsNode", { x: 313, y: 62, hidden: true }, [text("tips", "", { ...PLAIN, size: 38 }, middle(0, 0))]),
        picture("checkbox1", markOf(NOT_CUT), middle(474, 64, 56, 56)),
        text("right", "右端", PLAIN, middle(546, 63)),
        sparks(313, 62),
      ]),
    ]),
    sawHint("guideCutRight", 515, 590),
    sawHint("guideCutLeft", 235, 160),
    atFoot([
      button("BtnNo", "dark", "换一块", middle(130, -84, 212, 108)),
      button("BtnNext", "amber", "切左端", middle(358, -84, 212, 108)),
      button("BtnYes", "gold", "切开", middle(603, -84, 246, 108)),
    ]),
  ]);
