import type { Size } from "#engine/math";
import type { Node } from "#engine/node";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import { Core } from "../core";
import type { GUIDE_STAGE } from "../enums";
import { LAYER } from "../layer";
import type { ComponentBase, ComponentInitOptions } from "../pages/component-base";
import { showFingerClick } from "../rules/widgets/hints";
import { DATA_NAME } from "../save/data-name";
import { UI_PATH } from "../ui-path";
import { speakHeroLines } from "./hero-lines";

/** The data of the spotlight page. */
export interface Spotlight {
  targetNode: Node;
  /** Size of the visible area; by default that of the target. */
  guideMaskNdSize?: Size;
  /** Dims the rest only a little and lets touches through, for a page on which the player still reads. */
  isSoft?: boolean;
}

/**
 * The tutorial. It has one stage at a time, which is started and ended by the story. Pages request hints for a stage;
 * requests for other stages, or after the end of this one, are ignored.
 */
export class GuideMgr {
  static readonly Ins = new GuideMgr();

  #guideStage?: GUIDE_STAGE;
  #guideStep = 1;
  #fingerNdArr: readonly Node[] = [];
  /** The last requested spotlight, until it is closed. */
  #spotlight?: ComponentInitOptions<Spotlight>;

  /** Starts a stage, or continues the one in the save record. */
  init(stage?: GUIDE_STAGE): void {
    if (stage) Core.data.set(DATA_NAME.guideData, { value: { guideStage: stage, bFinish: false } });
    const stored = Core.data.get(DATA_NAME.guideData);
    this.#guideStage = stored && !stored.bFinish ? stored.guideStage : undefined;
    this.#guideStep = 1;
    tellPages();
  }

  /** Starts at 1. */
  get guideStep(): number {
    return this.#guideStep;
  }

  /** Whether this is the current stage, finished or not. */
  isSomeGuide(stage: GUIDE_STAGE): boolean {
    return stage === this.#guideStage;
  }

  isFinishGuide(stage: GUIDE_STAGE): boolean {
    const stored = Core.data.get(DATA_NAME.guideData);
    return this.isSomeGuide(stage) && stored !== false && stored.bFinish;
  }

  setGuideStep(stage: GUIDE_STAGE, step: number): void {
    if (this.isSomeGuide(stage)) this.#guideStep = step;
  }

  /** Advances to the next step. Pages then show new hints. */
  refreshGuideStep(stage: GUIDE_STAGE): void {
    if (!this.isSomeGuide(stage)) return;
    const before = this.#fingerNdArr;
    this.#guideStep++;
    this.closeGuidePage(stage);
    this.#removeFingers(before);
  }

  finishGuide(stage: GUIDE_STAGE): void {
    const stored = Core.data.get(DATA_NAME.guideData);
    if (!this.isSomeGuide(stage) || !stored || stored.guideStage !== stage) return;
    stored.bFinish = true;
    Core.data.save();
    this.closeGuidePage(stage);
    this.removeFingerClick(stage);
  }

  /** Dims everything except the target, and blocks touches elsewhere, unless it is soft. */
  async openGuidePage(
    stage: GUIDE_STAGE,
    targetNode: Node,
    guideMaskNdSize?: Size,
    openStartCb?: () => unknown,
    isSoft = false,
  ): Promise<void> {
    if (!this.#isTeaching(stage)) return;
    this.#spotlight = { data: { targetNode, guideMaskNdSize, isSoft }, openStartCb };
    const isWanted = () => this.#spotlight?.data?.targetNode.isValid === true && this.#isTeaching(stage);
    const page = await Core.ui.openPage<ComponentBase<Spotlight>>(LAYER.GUIDE_LAYER, UI_PATH.GuidePage, {
      isWanted,
      retries: true,
    });
    // While the page was loading, the spotlight may have been closed or moved to another target.
    if (isWanted()) page?.init(this.#spotlight);
    else page?.closePage();
  }

  closeGuidePage(stage: GUIDE_STAGE): void {
    if (!this.isSomeGuide(stage)) return;
    this.#spotlight = undefined;
    Core.ui.closePage(UI_PATH.GuidePage);
    tellPages();
  }

  /** Shows a tapping finger on the node, and removes all others. */
  addFingerClick(stage: GUIDE_STAGE, node: Node, pos?: { x: number; y: number }, callback?: () => unknown): void {
    this.removeFingerClick(stage);
    if (!this.#isTeaching(stage)) return;
    showFingerClick(node, { pos }).then((finger) => {
      if (this.#isTeaching(stage)) this.#fingerNdArr = [...this.#fingerNdArr, finger];
      else finger.destroy();
    });
    callback?.();
  }

  removeFingerClick(stage: GUIDE_STAGE): void {
    if (this.isSomeGuide(stage)) this.#removeFingers(this.#fingerNdArr);
  }

  /** Lets the hero say these rows of the Language table. */
  openGuideDialogue(languageIds: readonly number[], completeCb?: () => unknown): void {
    speakHeroLines(languageIds, completeCb);
  }

  #isTeaching(stage: GUIDE_STAGE): boolean {
    return this.isSomeGuide(stage) && !this.isFinishGuide(stage);
  }

  #removeFingers(fingers: readonly Node[]): void {
    for (const finger of fingers) finger.destroy();
    this.#fingerNdArr = this.#fingerNdArr.filter((finger) => !fingers.includes(finger));
  }
}

function tellPages(): void {
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshGuideStep);
}
