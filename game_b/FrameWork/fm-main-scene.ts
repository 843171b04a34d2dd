import { firstScreen } from "#engine/assets";
import type { Node } from "#engine/node";
import { leaveEarlyScreen } from "#engine/start";
import { clock, loop } from "#engine/time";
import {
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  GameUtil,
  LAYER,
  loadMainPage,
  type Message,
  UI_PATH,
} from "../scripts/core";
import { LoadingView } from "./loading-view";

const OPENING_PLOTS = [1, 2, 3, 4];

/** The main scene, in which all pages are opened. */
export class FMMainScene extends ComponentBase {
  /** A copy of the loading screen, shown until the first page is open. */
  bgNd!: Node;

  override onLoad(): void {
    super.onLoad();
    Core.ui.init();
    GameUtil.reportAnalytics("homepage");
    this.bgNd.getComponent(LoadingView)!.setProcess_vabri(1);
    this.#openFirstPage();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.releaseGameplay) GameUtil.unlockRandomIndent(data.gameId);
    if (command !== COMMAND_TYPE.finishOpenWindowPage) return;
    GameUtil.isFinishGoSomeBuildTask(data.buildingId);
    if (data.uiPath !== UI_PATH.DialoguePage2) GameUtil.showDialogue();
  }

  async #openFirstPage(): Promise<void> {
    const path = firstPage();
    // Only the opening story can start before its late pictures have loaded. On other pages, parts would be missing.
    if (path !== UI_PATH.PlotPage) firstScreen.reached();
    const open = async () => (await loadMainPage(path)) && Core.ui.openPage(LAYER.MAIN_LAYER, path);
    let page = await open();
    while (!page) {
      await this.bgNd.getComponent(LoadingView)!.askToRetry();
      page = await open();
    }
    await page.arrival;
    this.bgNd.active = false;
    leaveEarlyScreen();
    // Once the page has been drawn, and has asked for its first spoken lines: it starts in the next tick.
    loop.once("show", () => loop.once("layout", () => clock.after(0, () => firstScreen.reached())));
    GameUtil.payOwedRewards();
    if (import.meta.env.WITH_DRIVER) (await import("../trial")).openTrialPage();
  }
}

/** The page for the player's position in the save record. */
function firstPage(): string {
  if (GameUtil.isShowRefuge() && Core.data.get(DATA_NAME.refugeSign) === 1) return UI_PATH.RefugePage;
  const isStoryOver = OPENING_PLOTS.every((plot) => Core.data.isExistPlot(plot)) || Dao.bTest || !GameUtil.isShowPlot();
  return isStoryOver ? UI_PATH.HousePage : UI_PATH.PlotPage;
}
