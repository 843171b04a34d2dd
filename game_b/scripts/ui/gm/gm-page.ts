import { Label } from "#engine/draw";
import { clone } from "#engine/node";
import { EditBox, ScrollView, Toggle } from "#engine/widgets";
import {
  CONFIG_NAME,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  GameUtil,
  type GmData,
  type ItemRow,
  LAYER,
  UI_PATH,
} from "../../core";

const GOLD = 500_000;
/** Seconds between two entries that are added to the list, so that the page can open before it is complete. */
const ENTRY_INTERVAL = 0.001;
const ENTRY_MARGIN = 40;

const SCENES = {
  auctionPlotBtn: UI_PATH.AuctionPlotPage,
  jadePlotBtn: UI_PATH.JadePlotPage,
  slapBtn: UI_PATH.SlapPage,
  boxingBtn: UI_PATH.BoxingPage,
};

/** The debug page: gives any item, and jumps to any point of the story. */
export class GmPage extends ComponentBase {
  override bCoverScreen = true;

  override initNode(): void {
    this.rc.get("itemNd").active = false;
    this.rc.get("clearCarBtn").active = Dao.bTest;
  }

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.rc.get("freeWatchAdTg").on("toggle", this.freeWatchAdTgEvent, this);
    this.rc.get("unlockAllBuildTg").on("toggle", this.unlockAllBuildTgEvent, this);
    this.onTap("skipChatBtn", this.skipChatBtnEvent);
    this.onTap("finishTaskBtn", this.finishTaskBtnEvent);
    this.onTap("startPlotBtn", this.startPlotBtnEvent);
    this.onTap("clearCarBtn", GameUtil.openClearCarsGame);
    for (const [key, path] of Object.entries(SCENES)) this.onTap(key, () => Core.ui.openPage(LAYER.WINDOW_LAYER, path));
  }

  override initView(): void {
    for (const [index, row] of Core.config.get(CONFIG_NAME.itemConfig).entries())
      this.scheduleOnce(() => this.#addEntry(row), ENTRY_INTERVAL * index);
    this.initGm();
  }

  initGm(): void {
    const { bUnlockAllBuild = false, bFreeWatchAd = false } = Core.data.get(DATA_NAME.gmData);
    this.rc.get("unlockAllBuildTg", Toggle).isChecked = bUnlockAllBuild;
    this.rc.get("freeWatchAdTg", Toggle).isChecked = bFreeWatchAd;
  }

  freeWatchAdTgEvent({ isChecked }: Toggle): void {
    keep({ bFreeWatchAd: isChecked });
  }

  unlockAllBuildTgEvent({ isChecked }: Toggle): void {
    keep({ bUnlockAllBuild: isChecked });
  }

  /** Continues the story at the chat or dialogue whose id was entered. */
  skipChatBtnEvent(): void {
    const id = Number(this.rc.get("chatIdEditBox", EditBox).text);
    if (!Core.config.getChatConfig(id) && !Core.config.getDialogueConfig(id)) {
      Core.dialog.openToast("ID ERROR");
      return;
    }
    for (const key of [DATA_NAME.taskDataArr, DATA_NAME.chatDataArr, DATA_NAME.dialogueDataArr])
      Core.data.clearData(key);
    // Removes later entries, since the last one determines where the story continues.
    const before = Core.data.get(DATA_NAME.chatOrDialogueIdArr).filter((other) => other < id);
    Core.data.set(DATA_NAME.chatOrDialogueIdArr, { value: before });
    GameUtil.createChatOrDialogue(id);
    this.closePage();
  }

  finishTaskBtnEvent(): void {
    const task = GameUtil.getUnfinishedTask();
    const goods = task && Core.config.getTaskConfig(task.taskId)?.Requirement;
    for (const [itemId, itemNum] of goods ?? []) Core.data.addItem(itemId, { itemNum, bGm: true });
  }

  async startPlotBtnEvent(): Promise<void> {
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.PlotPage);
    page?.init({ data: { bGm: true } });
  }

  #addEntry({ ItemId, Name }: ItemRow): void {
    const entry = clone(this.rc.get("itemNd"));
    const label = this.findComp(entry, "descLb", Label)!;
    label.text = Name;
    label.layOut();
    entry.width = label.node.width + ENTRY_MARGIN;
    entry.active = true;
    this.rc.get("gmListSv", ScrollView).content!.addChild(entry);
    const itemNum = ItemId === Dao.goldId ? GOLD : 1;
    entry.on("click", () => Core.data.addItem(ItemId, { itemNum }));
  }
}

function keep(changed: GmData): void {
  Object.assign(Core.data.get(DATA_NAME.gmData), changed);
  Core.data.save();
}
