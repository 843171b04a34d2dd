import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { type ChapterRow, Core, type GAME_ID, GameUtil, Util } from "../../../core";
import { StagePage } from "./stage-page";

/** A character on the stage. */
export interface Actor {
  node: Node;
  skel: Skeleton;
  dialogNd: Node;
  dialogLb: Label;
}

/** If a line's voice is missing: seconds for each letter, and for reading the complete text. */
const UNHEARD = { letter: 0.1, reading: 1 };
/** The text is typed in this fraction of the voice's duration. */
const TYPING = 0.9;
/** Height of the face above the feet, in the skeleton's own units. */
const FACE = 290;

/** Base class for voiced scenes of the story. */
export abstract class CutScenePage extends StagePage {
  override bCoverScreen = true;
  /** The current chapter, and its current line. */
  plotId = 0;
  plotOrder = 1;
  /** Paths of all voices that were played, in order. */
  plotAudioPathArr: string[] = [];

  /** The folder of the voices, for example "jadePlot/audio/plot". */
  protected abstract readonly voices: string;
  protected abstract get actors(): Actor[];

  /** If the line doesn't exist, returns the last line of the chapter. */
  protected rowOf(order: number): ChapterRow {
    return Core.config.getPlot(this.plotId, order) ?? Core.config.getPlot(this.plotId, 0)!;
  }

  protected actorAt(node: Node): Actor {
    const dialogNd = node.getChildByName("dialogNd")!;
    const dialogLb = dialogNd.getChildByName("dialogLb")!.getComponent(Label)!;
    return { node, skel: node.getChildByName("roleSkel")!.getComponent(Skeleton)!, dialogNd, dialogLb };
  }

  /**
   * Plays the line `plotOrder`, and resolves at the end of its voice. The text is complete a little earlier, so that it
   * can be read.
   */
  protected async speak(actor: Actor): Promise<void> {
    for (const path of this.plotAudioPathArr) Core.audio2.stopEffect(path);
    const { Text: words, Dub } = this.rowOf(this.plotOrder);
    const path = `${this.voices}/${Dub}`;
    this.plotAudioPathArr.push(path);
    const heard = await Core.audio2.playSound(path);
    const seconds = heard || words.length * UNHEARD.letter + UNHEARD.reading;
    if (!this.node.isValid || this.bOnClose) return this.pause(seconds);
    const { dialogNd, dialogLb, skel } = actor;
    this.rc.get("clickLayer").active = true;
    this.speakIn(dialogNd, dialogLb);
    this.#watch(actor);
    this.lookAt(actor.node);
    skel.say(words, seconds);
    const printIntervalTime = heard ? (TYPING * heard) / words.length : UNHEARD.letter;
    Core.printer.init({ words, wordLb: dialogLb, dialogNode: dialogNd, printIntervalTime });
    await this.pause(seconds);
    Core.printer.stop();
  }

  protected hideAllDialogNd(): void {
    for (const { dialogNd, dialogLb } of this.actors) {
      dialogNd.active = false;
      dialogLb.text = "";
    }
  }

  /** Plays an animation once, then `next` in a loop. Resolves when the first one ends. */
  protected async act({ skel }: Actor, animation: string, next?: string): Promise<void> {
    const { time } = Util.playSkel(skel, 0, animation, false);
    await this.pause(time);
    if (next && skel.animation === animation) Util.playSkel(skel, 0, next, true);
  }

  protected repeat({ skel }: Actor, animation: string): void {
    Util.playSkel(skel, 0, animation, true);
  }

  /** Shakes the stage and shows a star. `x` and `y` are relative to the character. */
  protected hit({ node }: Actor, x: number, y: number): void {
    Util.shakeEffectAct(node.parent!, { duration: 0.2, shakeEffctCoef: 1.6 });
    const star = this.rc.get("hitNd");
    star.setPosition(node.x + x, node.y + y);
    Util.logoScaleAct(star, { startScale: 0.3, time: 0.12, completeCb: () => Util.fadeOutAct(star) });
  }

  /** Fades to black and continues the story. */
  protected async finish(gameId: GAME_ID): Promise<void> {
    await this.darken();
    GameUtil.submitTask({ gameId });
    this.closePage();
  }

  protected darken(): Promise<void> {
    const cover = this.rc.get("blackNd");
    return new Promise((done) => Util.blackInterlude(cover, { bHideBlack: false, blackCb: () => done() }));
  }

  protected lighten(): Promise<void> {
    return new Promise((done) => Util.fadeOutAct(this.rc.get("blackNd"), { completeCb: () => done() }));
  }

  /** All others look at the speaker. */
  #watch(speaker: Actor): void {
    for (const { node, skel } of this.actors) {
      if (!node.active) continue;
      skel.look(node === speaker.node ? null : skel.node.toLocal({ x: 0, y: FACE, z: 0 }, speaker.skel.node));
    }
  }
}
