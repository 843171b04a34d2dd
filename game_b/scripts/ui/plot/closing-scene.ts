import { Label } from "#engine/draw";
import { Core, DATA_NAME, GameUtil } from "../../core";
import { ROLE_NAMES } from "./cast";
import { Scene } from "./scene";

const NARRATION = "林远离开钱家，掏光口袋租下石巷一间漏风的小破屋，总算有了落脚处。";
const SECONDS_TO_READ = 5;

/** The last scene of the opening: the hero leaves, and finds a place to stay. */
export class ClosingScene extends Scene {
  async play(): Promise<void> {
    const { cast } = this.page;
    await cast.load();
    this.#setStage();
    const { Text, Dub } = Core.config.getPlot(1, 0)!;
    const seconds = await Core.audio2.playSound(`plot/audio/1/${Dub}`);
    const { bubble, label } = cast.getDialogNd("hero");
    bubble.setPosition(-100, 150);
    this.page.speakIn(bubble, label);
    cast.watch("hero");
    cast.getRoldSkel("hero").say(Text, seconds);
    const printIntervalTime = (0.9 * seconds) / Text.length;
    Core.printer.init({ words: Text, wordLb: label, dialogNode: bubble, printIntervalTime });
    await this.pause(seconds);
    await this.page.blackInterlude({ time: 2, bHideBlack: false });
    Core.audio2.stopMusic();
    Core.printer.init({ words: NARRATION, wordLb: this.page.rc.get("black2Lb", Label) });
    await this.pause(SECONDS_TO_READ);
    if (!Core.data.isExistPlot(4)) this.#beginFirstDay();
    Core.data.addPlot(4);
    GameUtil.reportAnalytics("plot", { title: 6 });
    this.page.openHousePage();
  }

  /** The clock has been running since the start of the opening, so it would show a later day. */
  #beginFirstDay(): void {
    Core.data.clearData(DATA_NAME.calendarData);
    Core.calendar.initData();
  }

  #setStage(): void {
    const { cast } = this.page;
    this.node("plot4Nd").active = false;
    this.node("plot3Nd").active = true;
    for (const key of ["roleSpLayer", "roleIconLayer", "plot3SpeedBtn", "plot3ClickLayer"])
      this.node(key).active = false;
    this.node("roleSkelLayer").active = true;
    for (const role of ROLE_NAMES) {
      cast.node(role).active = false;
      cast.getDialogNd(role).bubble.active = false;
    }
    cast.getRoldSkel("hero").timeScale = 1;
    cast.repeat("hero", "idle5");
    cast.repeat("heroine", "idle2");
    // Without the pole, which the hero has won.
    cast.getRoldSkel("youngUncle").skin = "empty";
    cast.repeat("youngUncle", "idle2");
  }
}
