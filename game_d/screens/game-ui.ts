import { host } from "#engine/page";
import { SpaceView } from "#engine/space";
import { CoversWindow, type StageEvent, stage, timer } from "#engine/stage";
import { GlobalData, NO_TRIAL } from "../global";
import { TtAdapter } from "../hosts/douyin";
import { FULL_COUNT } from "../levels";
import type { WorkshopHost } from "../workshop/host";
import { Workshop } from "../workshop/workshop";
import { finish } from "./finish";
import { level } from "./level-ui";
import { main } from "./main";
import { mygold } from "./mygold";
import { CLOSED_AT_START, Panels } from "./panels";
import { shiyong } from "./shiyong";
import { SwingLine } from "./swing-line";
import { win } from "./win";

/** Milliseconds. After a longer frame, the next blank gets half as many slices. */
const SLOW_FRAME = 25;
/** Stage pixels. A double tap never moves so far. */
const DRAGS_FROM = 60;

const placeOf = ({ stageX, stageY }: StageEvent) => ({ x: stageX, y: stageY });

/** The script of the level scene: connects the 3D workshop with the panels above it. */
export class GameUI extends Panels {
  static instance: GameUI;

  /** Whether there are rewarded videos left. */
  havedideo = true;

  #workshop!: Workshop;
  #pressedAt = { x: 0, y: 0 };

  override onBuilt(): void {
    GameUI.instance = level.ui = this;
    super.onBuilt();
  }

  override onLoad(): void {
    for (const slot of CLOSED_AT_START) this.close(slot);
    GlobalData.init();
    const isSlow = host.isIOS || timer.delta > SLOW_FRAME;
    this.#workshop = new Workshop(this.#host(), isSlow ? FULL_COUNT / 2 : FULL_COUNT);

    const surface = this.panel("_touchevent");
    surface.addScript(CoversWindow);
    surface.addScript(SpaceView, { scene: this.#workshop.scene });
    surface.on("mousedown", this, this.#mousedown);
    surface.on("click", this, this.#leaveMenu);
    surface.on("mousemove", this, this.#mousemove);
    surface.on("mouseup", this, (event: StageEvent) => this.#workshop.lift(placeOf(event)));
    this.startgame();
  }

  /** The trial skin for the next swing. It is saved at once, because the player has watched a video for it. */
  get shiyonogid(): number {
    return GlobalData.data.shiyongskin;
  }

  set shiyonogid(skin: number) {
    GlobalData.data.shiyongskin = skin;
    GlobalData.savedata();
  }

  startgame(): void {
    main.instance.setlevel(GlobalData.data.level);
    this.#workshop.startgame();
  }

  gounlockbox(): void {
    this.#workshop.boxes?.answer(true);
  }

  finishbox(): void {
    this.#workshop.boxes?.answer(false);
  }

  novideo(): void {
    this.havedideo = false;
  }

  #mousedown(event: StageEvent): void {
    this.#pressedAt = placeOf(event);
    if (!this.isOpen("_menu")) this.#workshop.press(this.#pressedAt);
  }

  /**
   * The first touch only closes the menu: when it is a click or a drag, which the second half of a double tap on a
   * panel's button never is.
   */
  #leaveMenu(): void {
    if (!this.isOpen("_menu") || !this.#workshop.isReady) return;
    this.close("_menu");
    this.close("_gamebox");
    shiyong.instance.init();
  }

  /** If the finger leaves the window, the drag ends. */
  #mousemove({ passed }: StageEvent): void {
    const { x, y } = this.#pressedAt;
    if (passed.some((place) => Math.hypot(place.x - x, place.y - y) > DRAGS_FROM)) this.#leaveMenu();
    for (const place of passed)
      if (stage.window.contains(place)) this.#workshop.drag(place);
      else this.#workshop.lift(place);
  }

  #host(): WorkshopHost {
    return {
      saved: () => GlobalData.data,
      hasVideos: () => this.havedideo,
      soundManage: (sound) => GlobalData.soundManage(sound),
      playEffect: (name, options) => GlobalData.playEffect(name, options),
      vibrate: () => GlobalData.vibrate(),
      skin: () => (this.shiyonogid === NO_TRIAL ? GlobalData.data.usingskin : this.shiyonogid),
      endTrial: () => {
        this.shiyonogid = NO_TRIAL;
      },
      mayHint: () => !this.isCovered && (GlobalData.data.level === 1 || !this.isOpen("_menu")),
      dragHint: main.instance.dragHint,
      swipeHint: main.instance.tip,
      swingLine: new SwingLine(this.owner),
      keepWin: (score, gold) => win.instance.keep(score, gold),
      offerChest: (gold) => main.instance.showvedio(gold),
      takegold: (amount) => mygold.instance.takegold(amount),
      stopRecording: () => TtAdapter.GameRecorder_Stop(),
      showTool: (tool) => finish.instance.showTool(tool),
      endLevel: (score) => {
        this.open("_finish");
        finish.instance.init(score);
      },
    };
  }
}
