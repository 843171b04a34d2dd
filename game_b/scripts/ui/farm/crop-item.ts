import { PICTURE, Sprite } from "#engine/draw";
import { Skeleton, type SkeletonData } from "#engine/figures";
import type { Node } from "#engine/node";
import { clock, ease, type PageTimer, scaled, tween } from "#engine/time";
import {
  COMMAND_TYPE,
  ComponentBase,
  Core,
  CROP_STAGE,
  type FarmPlotData,
  GameUtil,
  MESSAGE_TYPE,
  Util,
} from "../../core";
import { isRipe } from "./plots";

interface CropData {
  farmData: FarmPlotData;
  place: Node;
  /** Whether it was just planted, while the bag still covers the field. */
  isNew: boolean;
}

/** Step of the farm's tutorial. */
const TENDING = 4;
const BAG_GOES = 0.3;
/** Animations by stage of growth. */
const ANIMATIONS = ["play2", "play", "play", "play"];
const SOUNDS = ["farm/audio/waters", "farm/audio/manures", "farm/audio/sprays"];
/** Names of the growing pictures, by kind of crop. */
const GROWING = ["nongzuowu", "hua_", "guo_"];

/** A crop on the farm. Each tap on its bubble advances it to the next stage. */
export class CropItem extends ComponentBase<CropData> {
  /** True while ripe crops wait for the reward dialog of an earlier harvest. */
  static bStartHarvest = false;

  static override stored = ["careArr"];

  /** The tools in the bubble, by stage of growth. */
  careArr: SkeletonData[] = [];
  #timer?: PageTimer;
  #time = 0;
  #isCut = false;

  override initTouchEvent(): void {
    const bubble = this.rc.get("stageDialog");
    Util.addPressEvent(bubble, () => this.isForbidBtnClick() || this.refreshStage());
  }

  override initView(): void {
    const { farmData, isNew } = this.data;
    this.node.zIndex = farmData.posId;
    this.#applyPlace();
    this.refreshCrop(isNew ? BAG_GOES : undefined);
  }

  /** Keeps the crop still while its bubble sways. */
  override update(dt: number): void {
    super.update(dt);
    if (!this.data) return;
    this.#applyPlace();
    this.#time += dt;
    const wave = Math.sin(2.6 * this.#time + this.data.farmData.posId);
    this.findNode("$stageDialog/face")!.y = 4 * wave;
  }

  override onDestroy(): void {
    clock.cancel(this.#timer);
  }

  /** Shows the current stage. With `springsAfter` it is animated after that many seconds. */
  refreshCrop(springsAfter?: number): void {
    clock.cancel(this.#timer);
    const { cropStage } = this.data.farmData;
    const [plant, bubble] = [this.rc.get("iconSp"), this.rc.get("stageDialog")];
    Util.loadBundleSpFr(plant.getComponent(Sprite)!, this.#pictureOf(cropStage!));
    if (cropStage !== CROP_STAGE.state4) preload(this.#pictureOf(cropStage! + 1));
    this.rc.get("careSkel").active = false;
    bubble.active = true;
    for (const care of this.findNode("$stageDialog/face")!.children) care.active = care.name === `stage_${cropStage}`;
    this.#showGuideClick();
    if (springsAfter === undefined) return;
    spring(plant, springsAfter);
    spring(bubble, springsAfter + 0.12);
  }

  /** Called by a tap on the bubble. A ripe crop stays while another harvest waits for its dialog. */
  refreshStage(): void {
    const { farmData } = this.data;
    if (farmData.seedId === null || this.#isCut) return;
    if (!isRipe(farmData)) {
      Core.audio2.playSound(SOUNDS[farmData.cropStage! - 1]);
      this.#care(farmData.cropStage!, () => this.#grow());
    } else if (CropItem.bStartHarvest) this.#care(CROP_STAGE.state4, () => this.refreshCrop(0));
    else Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.harvestAllCrop);
  }

  /** Called when its plot was emptied. The plot may be planted again before this node is destroyed. */
  startHarvest(): void {
    this.#isCut = true;
    clock.cancel(this.#timer);
    this.#care(CROP_STAGE.state4, () => this.node.destroy());
    const plant = this.rc.get("iconSp");
    tween(plant)
      .delay(0.26)
      .to(0.12, { scaleX: 1.12, scaleY: 1.12, y: plant.y + 46 }, { easing: ease.quadOut })
      .to(0.2, { scaleX: 0, scaleY: 0, y: plant.y + 70 }, { easing: ease.backIn })
      .start();
  }

  #grow(): void {
    this.data.farmData.cropStage!++;
    Core.data.save();
    this.refreshCrop(0);
  }

  #care(stage: CROP_STAGE, done: () => void): void {
    this.rc.get("stageDialog").active = false;
    const skel = this.rc.get("careSkel", Skeleton);
    skel.data = this.careArr[stage - 1];
    this.#timer = Util.playSkel(skel, 0, ANIMATIONS[stage - 1], false, done).setTimeoutId;
  }

  #pictureOf(stage: CROP_STAGE): string {
    const crop = Core.config.getItem(this.data.farmData.seedId)?.Crops;
    if (stage === CROP_STAGE.state1) return "farm/img/cropIcon/cz_1";
    if (stage === CROP_STAGE.state4) return `publicRes/img/cropIcon/${Core.config.getItem(crop)?.Icon}`;
    return `farm/img/cropIcon/${GROWING[(Core.config.getFarmConfig(crop)?.Type ?? 1) - 1]}${stage - 1}`;
  }

  async #showGuideClick(): Promise<void> {
    const bubble = this.rc.get("stageDialog");
    bubble.getChildByName("FingerClick")?.destroy();
    if (GameUtil.isFarmGuideStep(TENDING)) await GameUtil.showFingerClick(bubble, { pos: { x: 0, y: 0 } });
  }

  #applyPlace(): void {
    const { x, y, scaleY } = this.data.place;
    this.node.setPosition(x, y);
    this.node.setScale(scaleY);
  }
}

/** Preloads the pictures of the next stage. */
function preload(address: string): void {
  const [bundle] = address.split("/", 1);
  Util.loadBundleRes(bundle, address.slice(bundle.length + 1), PICTURE);
}

function spring(node: Node, delay: number): void {
  node.setScale(0);
  tween(node).delay(delay).to(0.3, scaled(1), { easing: ease.backOut }).start();
}
