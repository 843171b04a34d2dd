/*
 * Keeps the daily missions' progress and pays their rewards, besides showing them as a list. Other
 * screens report events through updatamission(), which works while the page is closed. A claim
 * from a row either pays at once or starts a video, whose callback pays the second reward. Both
 * ways end in the same payment step, which advances the state and refreshes the list and the
 * menu's dot.
 */
import { part } from "#engine/layout";
import { list, Script, type StageList } from "#engine/stage";
import { GlobalData, type MissionKey, MissionState, VideoType } from "../global";
import { level } from "./level-ui";
import { MISSION_GOLD, type MissionEntry, missionItem, missionRow } from "./mission-item";
import { mygold } from "./mygold";
import { backKey, board, fullPage, onTap, ribbon } from "./pieces";

/** The five daily missions: counts their progress for the whole game, and shows the list. */
export class mission extends Script {
  static instance: mission;

  /** The mission for which a video is playing. */
  vediotype: MissionKey = "sign";
  #list!: StageList<MissionEntry>;

  override onBuilt(): void {
    mission.instance = this;
    this.#list = this.owner.at("bg/board/list");
    this.#list.render = (cell, entry) => cell.getScript(missionItem)?.init(entry);
    // The listeners sit on the cells themselves, so they are added once here and not in render.
    for (const cell of this.#list.cells) cell.on("claim", this, this.#claim);
    onTap(this.owner.at("bg/close"), () => level.ui.close("_mission"));
  }

  override onEnable(): void {
    this.updatabutton();
  }

  updatamission(key: MissionKey): void {
    const [target, count, state] = GlobalData.mdata[key];
    // Looks at the count including this event: with target 3 and count 2, this call completes the
    // mission. Later calls only raise the count, since the state is no longer running.
    const isCompleted = state === MissionState.running && count + 1 >= target;
    GlobalData.mdata[key] = [target, count + 1, isCompleted ? MissionState.complete : state];
    GlobalData.savedata();
    if (isCompleted) level.menu.missionComplete(true);
  }

  updatabutton(): void {
    const entries = Object.entries(GlobalData.mdata).map(([key, value]) => ({ key: key as MissionKey, value }));
    const stateOf = ({ value: [, , state] }: MissionEntry) => state;
    level.menu.missionComplete(GlobalData.checkvideotime() && entries.some((entry) => stateOf(entry) > 0));
    // Higher states come first; equal ones keep their stored order, as sorting is stable.
    this.#list.array = entries.sort((a, b) => stateOf(b) - stateOf(a));
    this.#list.refresh();
  }

  novideo(): void {
    // Fills the rows again, because each asks checkvideotime() whether to show its video button.
    this.#list.refresh();
  }

  vediocallback(): void {
    this.#pay(this.vediotype, MissionState.claimedTwice);
  }

  #claim(key: MissionKey): void {
    if (GlobalData.mdata[key][2] === MissionState.complete) {
      this.#pay(key, MissionState.claimedOnce);
      return;
    }
    // The video's callback gets no key, so it is remembered here.
    this.vediotype = key;
    GlobalData.watchVideo(VideoType.mission);
  }

  #pay(key: MissionKey, state: number): void {
    // Must precede the refresh, or the row would still offer the reward just paid.
    GlobalData.mdata[key][2] = state;
    GlobalData.playEffect("missionDone");
    this.updatabutton();
    mygold.instance.addgold(MISSION_GOLD);
  }
}

export const missionsPage = () =>
  fullPage("_mission", part(mission), [
    board(1170, [list("list", { x: 30, y: 92, w: 634, h: 1030, cell: missionRow(), cells: 5, gap: [0, 20] })]),
    ribbon("任务"),
    backKey("close"),
  ]);
