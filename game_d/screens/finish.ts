import { box, middle, part, picture, shape } from "#engine/layout";
import type { Node } from "#engine/node";
import { bump, Script, type StageImage, type StageLabel, type StageNode, timer, tweenTo } from "#engine/stage";
import { random } from "#engine/time";
import { GlobalData, Sound } from "../global";
import { WINNING_SCORE } from "../levels";
import { fail, failHalf } from "./fail";
import { completion, percentOf, scoreRibbon } from "./level-end";
import { level } from "./level-ui";
import { luckbox } from "./luckbox";
import { MadeTool, madeTool } from "./made-tool";
import { gameStrip } from "./moregame";
import type { Slot } from "./panels";
import { arrive, Bar, bar, Entrance, Press, panel, ribbon, rises, SKY, STAGE, sheet, springs, words } from "./pieces";
import { lockedSpecialSkins } from "./skins";
import { win, winHalf } from "./win";

const BAR_WIDTH = 519;
/** Milliseconds for which the result is seen before a bonus covers it. */
const RESULT_ALONE = 1000;
/** Milliseconds in which a button can't be hit yet after a panel above it has closed: the tap was meant for that one. */
const UNNOTICED = 450;
/** Covers the room, since the knobs of its drawers would disturb between the buttons. */
const BACKGROUND = "#c3e2ff";

/** The end of a level: fills the score bar, then shows the panel for a won or a failed level. */
export class finish extends Script {
  static instance: finish;

  /** Number of level ends in this session at which a bonus was offered. */
  times = 0;
  havevideo = true;
  #tool: Node | null = null;

  override onBuilt(): void {
    finish.instance = this;
    this.owner.at("bg/moregame").on("click", this, () => GlobalData.clickmoregame());
    this.owner.on("covered", this, this.#hideButtons);
    this.owner.on("uncovered", this, this.#showButtons);
    this.owner.at("bg/barbg").on("filled", this, (share: number) => {
      this.owner.at<StageLabel>("bg/tally/percent").text = `${percentOf(share)}%`;
      const filling = this.owner.at<StageImage>("bg/barbg/bar");
      filling.skin = `ui/bar-${share >= WINNING_SCORE ? "filling" : "short"}.png`;
    });
  }

  /** What the coming level end is about. */
  showTool(tool: Node): void {
    this.#tool = tool;
    this.owner.at("bg/made/tool").getScript(MadeTool)!.show(tool);
  }

  init(reached: number): void {
    GlobalData.canshowbanner = true;
    const score = reached > 0 ? reached : random() * 0.1;
    const bar = this.owner.at("bg/barbg").getScript(Bar)!;
    this.#showOnly(this.owner.at("bg/tally"));
    bar.share = 0;
    tweenTo(bar, { share: score }, 1000 * score, { onComplete: () => this.#decide(score) });
  }

  novideo(): void {
    this.havevideo = false;
  }

  override onDisable(): void {
    for (const name of ["verdict", "trophy"]) level.ui.owner.at(name).visible = false;
  }

  #decide(score: number): void {
    const isWon = score >= WINNING_SCORE;
    const half = isWon ? win.instance : fail.instance;
    if (isWon) {
      GlobalData.soundManage(Sound.win);
      this.#putAside();
    } else GlobalData.playEffect("failure");
    this.#showOnly(half.owner);
    half.init(score);
    arrive(half.owner);
    bump(half.owner.at("title"), 1.12);
    if (this.havevideo) this.#offerBonus(score);
  }

  /** The prize takes the tool's place, so the tool moves up to the corner. */
  #putAside(): void {
    const trophy = level.ui.owner.at("trophy");
    if (this.#tool) trophy.getScript(MadeTool)!.show(this.#tool);
    trophy.visible = true;
    bump(trophy, 1.12);
  }

  /** The tool stays in the middle unless the prize takes its place. */
  #showOnly(shown: StageNode): void {
    this.owner.at("bg/made").visible = shown.name !== "win";
    for (const name of ["tally", "win", "fail"]) this.owner.at(`bg/${name}`).visible = name === shown.name;
  }

  get #buttons(): StageNode[] {
    const halves = [win.instance.owner, fail.instance.owner];
    return halves.flatMap(({ children }) => children.filter((child) => child.getScript(Press)));
  }

  #hideButtons(): void {
    timer.cancel(this);
    for (const button of this.#buttons) {
      arrive(button, Infinity);
      button.takesInput = false;
    }
  }

  #showButtons(): void {
    for (const button of this.#buttons) {
      arrive(button);
      timer.after(UNNOTICED, this, () => {
        button.takesInput = true;
      });
    }
  }

  #offerBonus(score: number): void {
    const verdict = level.ui.owner.at("verdict");
    for (const ribbon of verdict.children) {
      ribbon.visible = (ribbon.name === "won") === score >= WINNING_SCORE;
      ribbon.at<StageLabel>("score").text = completion(score);
    }
    const slot = this.#nextBonus();
    level.ui.panel(slot).once("entered", this, () => {
      verdict.visible = true;
    });
    if (slot === "_luckbox") luckbox.instance.init();
    level.ui.open(slot, RESULT_ALONE);
    this.times++;
  }

  #nextBonus(): Slot {
    if (this.times % 2 === 0) return "_zhuanpan";
    return lockedSpecialSkins().length > 0 ? "_spskin" : "_luckbox";
  }
}

/** A copy of the result's ribbon, drawn above the background of a bonus. */
export const verdict = () =>
  box("verdict", { ...STAGE, z: 9, hidden: true }, [scoreRibbon("won", "won"), scoreRibbon("lost", "lost")]);

export const finishPanel = () =>
  panel("_finish", [part(finish), part(Entrance, { sound: "", fill: SKY })], sheet(BACKGROUND), [
    box("made", STAGE, [
      picture("glow", "ui/glow.png", { ...middle(375, 680, 900, 900), tint: "#e4f2ff" }),
      picture("shade", "ui/glow.png", { ...middle(375, 960, 560, 90), tint: "#7db4ee" }),
      madeTool("tool", { ...middle(375, 690, 750, 620), parts: [springs()] }),
    ]),
    failHalf(),
    winHalf(),
    box("tally", STAGE, [ribbon("完成度"), words("percent", "", "deep", 180, { x: 375, y: 1090, parts: [springs()] })]),
    bar("barbg", { ...middle(375, 362), w: BAR_WIDTH, parts: [rises()] }, [
      shape("goal", { ...middle(BAR_WIDTH * WINNING_SCORE, 19, 5, 38), fill: "#ffffffb3" }),
    ]),
    gameStrip(),
  ]);
