import {
  AREA_TYPE,
  BUILDING_ID,
  COMMAND_TYPE,
  Core,
  GAME_ID,
  GameUtil,
  GUIDE_STAGE,
  ITEM_TYPE,
  type Message,
  UI_PATH,
} from "../../core";
import { type BuildingPlaces, StreetPage } from "../prefabs/street/street-page";

export class RichAreaPage extends StreetPage {
  override buildingId = BUILDING_ID.richArea;
  override readonly area = AREA_TYPE.richArea;
  override readonly places: BuildingPlaces = {
    [BUILDING_ID.jade]: {
      node: "jade",
      hint: { isMirrored: true, x: -50, y: -20 },
      buy: { x: -120, y: 15 },
      earnings: { x: -95, y: -140 },
    },
    [BUILDING_ID.pub]: { node: "pub", hint: { x: 60, y: -5 } },
    [BUILDING_ID.jadeSlicing]: {
      node: "slicing",
      hint: { x: 15, y: 24 },
      buy: { x: -110, y: 80 },
      earnings: { x: -30, y: 150 },
    },
    [BUILDING_ID.jadeSculpture]: {
      node: "sculpture",
      hint: { x: 75, y: 60 },
      buy: { x: -12, y: 10 },
      earnings: { x: -90, y: 95 },
    },
    [BUILDING_ID.auction]: {
      node: "auction",
      hint: { x: 0, y: 155 },
      buy: { x: -65, y: 190 },
      earnings: { x: -142, y: -110 },
    },
  };
  override readonly taps = {
    npc: this.npcClickEvent,
    jade: this.jadeClickEvent,
    pub: this.pubClickEvent,
    auction: this.auctionClickEvent,
    sculpture: this.sculptureClickEvent,
    slicing: this.slicingClickEvent,
  };

  override receiveMessage(message: Message): void {
    super.receiveMessage(message);
    if (message.command === COMMAND_TYPE.backToRichArea) this.comeBack();
  }

  override refreshGuide(): void {
    if (Core.ui.isExistWindowPage()) return;
    this.pointAt("jade", GUIDE_STAGE.jade);
    this.pointAt("pub", GUIDE_STAGE.toPub);
    // Without a stone to cut, the tutorial leads to the market first.
    this.pointAt(GameUtil.holdsType(ITEM_TYPE.jade) ? "slicing" : "jade", GUIDE_STAGE.jadeSlicing);
    this.pointAt("sculpture", GUIDE_STAGE.jadeSculpture, { pos: { x: 100, y: 0 } });
  }

  jadeClickEvent(): void {
    const isOpen = GameUtil.isUnlockBuild(BUILDING_ID.jade, true, true);
    // The tap itself may complete the task, even if the market is still closed.
    GameUtil.isFinishClickBuildTask(BUILDING_ID.jade);
    if (isOpen) this.openWindow(GameUtil.isSomeGame(GAME_ID.jadePlot) ? UI_PATH.JadePlotPage : UI_PATH.JadePage);
  }

  pubClickEvent(): void {
    const isOpen = GameUtil.isUnlockBuild(BUILDING_ID.pub, true, true);
    GameUtil.isFinishClickBuildTask(BUILDING_ID.pub);
    if (!isOpen) return;
    this.openWindow(UI_PATH.PubPage);
    Core.guide.finishGuide(GUIDE_STAGE.toPub);
  }

  auctionClickEvent(): void {
    const isStory = GameUtil.isSomeGame(GAME_ID.auctionPlot);
    this.enter(BUILDING_ID.auction, isStory ? UI_PATH.AuctionPlotPage : UI_PATH.AuctionPage1);
  }

  sculptureClickEvent(): void {
    this.enter(BUILDING_ID.jadeSculpture, UI_PATH.JadeSculpturePage);
  }

  slicingClickEvent(): void {
    this.enter(BUILDING_ID.jadeSlicing, UI_PATH.JadeSlicingPage);
  }
}
