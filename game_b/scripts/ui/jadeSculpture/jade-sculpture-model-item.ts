import { Label, Sprite } from "#engine/draw";
import {
  BUILDING_ID,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  GUIDE_STAGE,
  type ItemRow,
  type JadeSculptureModelData,
  MESSAGE_TYPE,
  type Message,
  type OrnamentRow,
  Util,
} from "../../core";

enum UNLOCK {
  gold,
  video,
}

const { jadeSculpture } = GUIDE_STAGE;
/** Step of the tutorial. */
const CHOOSING_MODEL = 2;
/** Position of the name with an unlock button below, and without one. */
const [NAME_ABOVE, NAME_BELOW] = [-53, -98];

interface Model {
  jadeSculptureConfig: OrnamentRow;
  /** A reference to its entry in the save record. */
  modelData: JadeSculptureModelData;
  bChecked: boolean;
  /** Starts at 1. */
  posId: number;
}

/** A model for carving. It is unlocked once, with gold or a video. */
export class JadeSculptureModelItem extends ComponentBase<Model> {
  productItemConfig!: ItemRow;
  bChecked = false;

  override initNode(): void {
    this.rc.get("checkedSign").active = false;
  }

  override initBtnEvent(): void {
    this.onTap("adUnlockBtn", this.adUnlockBtnEvent);
    this.onTap("goldUnlockBtn", this.goldUnlockBtnEvent);
  }

  override initTouchEvent(): void {
    const ifOpen = (act: () => unknown) => () => this.data.modelData.bUnlock && act();
    const release = () => Util.btnUpAct(this.node);
    Util.addTouchEvent(this.node, {
      onTouchStart: ifOpen(() => Util.btnDownAct(this.node)),
      onTouchCancel: ifOpen(release),
      onTouchEnd: ifOpen(() => {
        release();
        this.selectedModel();
      }),
    });
  }

  override initData(): void {
    this.productItemConfig = Core.config.getItem(this.data.jadeSculptureConfig.AccId)!;
    this.bChecked = this.data.bChecked;
  }

  override initView(): void {
    this.refreshView();
    this.refreshGuide();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command !== COMMAND_TYPE.selectedJadeSculptureModel || !this.data) return;
    this.bChecked = data.Id === this.data.jadeSculptureConfig.Id;
    this.refreshView();
  }

  refreshView(): void {
    const { jadeSculptureConfig, modelData } = this.data;
    const { AccName, Unlock, Cost } = jadeSculptureConfig;
    const { Icon, Quality = 0 } = this.productItemConfig;
    const isLocked = !modelData.bUnlock;
    const show = (key: string, isShown: boolean) => {
      this.rc.get(key).active = isShown;
    };
    show("checkedSign", this.bChecked);
    show("maskSign", isLocked);
    show("goldUnlockBtn", isLocked && Unlock === UNLOCK.gold);
    show("adUnlockBtn", isLocked && Unlock === UNLOCK.video);
    show("adIcon", !GameUtil.isFreeForTask(BUILDING_ID.jadeSculpture));
    this.rc.get("nameLb", Label).text = AccName;
    this.rc.get("nameLb").y = isLocked ? NAME_ABOVE : NAME_BELOW;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(Cost);
    Util.loadBundleSpFr(this.rc.get("bgSp", Sprite), `jadeSculpture/img/_itemBg/icon_${Quality}`);
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `jadeSculpture/img/_itemIcon/${Icon}`);
  }

  refreshGuide(): void {
    if (Core.guide.guideStep !== CHOOSING_MODEL || this.data.posId !== 1) return;
    const button = this.rc.get("adUnlockBtn");
    Core.guide.addFingerClick(jadeSculpture, button.active ? button : this.node);
  }

  /** Selects this model, and updates the page and all cards. */
  selectedModel(): void {
    const { ui } = MESSAGE_TYPE;
    Core.mc.sendCustomMessage(ui, COMMAND_TYPE.selectedJadeSculptureModel, this.data.jadeSculptureConfig);
    if (Core.guide.guideStep === CHOOSING_MODEL) Core.guide.refreshGuideStep(jadeSculpture);
  }

  unlockModel(): void {
    this.data.modelData.bUnlock = true;
    Core.data.save();
    Core.audio2.playSound("jadeSculpture/audio/unlock");
    if (!this.node.isValid) return;
    this.selectedModel();
    this.refreshView();
    Util.btnAct(this.node, { bPlaySound: false });
  }

  goldUnlockBtnEvent(): void {
    if (this.data.modelData.bUnlock) return;
    const { Cost } = this.data.jadeSculptureConfig;
    if (!Core.coin.isEnough(COIN_TYPE.gold, Cost)) {
      GameUtil.showMoreGold();
      return;
    }
    Core.coin.modify(COIN_TYPE.gold, -Cost);
    this.unlockModel();
  }

  adUnlockBtnEvent(): void {
    const isFree = !this.rc.get("adIcon").active;
    if (isFree) this.unlockModel();
    else GameUtil.watchAd("解锁雕刻模型", () => this.unlockModel());
  }
}
