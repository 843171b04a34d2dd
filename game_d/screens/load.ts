/*
 * Runs the loading screen from the first animation to the opened game scene. Enabling it restores
 * the saved data and moves the bar to 0.4, after which loadRes waits for the files. Success fills
 * the bar and shows the scene; failure swaps the bar for a message with a retry button, which runs
 * loadRes again. The bar's tweens and the file requests run side by side, so the bar has to be
 * stopped before it gets a new goal.
 */
import { assets, firstScreen } from "#engine/assets";
import { PICTURE, SHEET, screen } from "#engine/draw";
import { box, middle, part, picture, text } from "#engine/layout";
import { SOUND } from "#engine/sound";
import { MODEL } from "#engine/space";
import { Script, stage, tweenTo, VIEW, type View } from "#engine/stage";
import { leaveEarlyScreen } from "#engine/start";
import { clock, stopTweens } from "#engine/time";
import { GlobalData } from "../global";
import { loadSubPackage } from "../hosts/sub-package";
import { SETTINGS } from "../settings";
import { SCENE_FILES } from "../workshop/scene-files";
import { WarmUp } from "../workshop/warm-up";
import { alternativeButton, Bar, bar, lettering, onTap, STAGE, wall, words } from "./pieces";

const BAR_WIDTH = 519;
/** Duration of the menu's opening animation, during which nothing is decoded, to avoid stutter. */
const MENU_ARRIVES = 500;

/** The loading screen. Its bar shows elapsed time, not real progress. */
export class load extends Script {
  #bar!: Bar;
  /** The files of the first try. Their loading starts with the animation, which then rarely has to wait for them. */
  #early: Promise<View | null> | null = null;

  override onBuilt(): void {
    const [trough, saw] = [this.owner.at("view/barbg"), this.owner.at("view/barbg/loading")];
    this.#bar = trough.getScript(Bar)!;
    // Keeps the saw at the end of the filled part: a share of 0.4 puts it at 207.6.
    trough.on("filled", this, (share: number) => {
      saw.x = share * BAR_WIDTH;
    });
    onTap(this.owner.at("view/failure/retry"), () => this.loadRes());
  }

  override onEnable(): void {
    this.shiepi();
    GlobalData.loaddata();
    // With sub-packages nothing can start early, because loadRes requests the scene only after
    // loadSubPackage has succeeded.
    if (!SETTINGS.hasSubPackages) this.#early = loadLevelScene();
    tweenTo(this.#bar, { share: 0.4 }, 700, { onComplete: () => this.loadRes() });
  }

  override update(dt: number): void {
    this.owner.at("view/barbg/loading").rotation += 420 * dt;
  }

  /**
   * Moves the content up in windows that are less tall: a ratio of 1.78 gives -100, and 1.4 or
   * less gives -300. From 2 on it stays in place.
   */
  shiepi(): void {
    const ratio = stage.tallness;
    if (ratio < 2) this.owner.at("view").y = ratio > 1.4 ? -100 : -300;
  }

  async loadRes(): Promise<void> {
    console.log("loadres");
    this.#showFailure(false);
    // The bar creeps to 0.8 and waits there if the files take longer than three seconds.
    tweenTo(this.#bar, { share: 0.8 }, 3000);
    const hasFiles = !SETTINGS.hasSubPackages || (await loadSubPackage());
    // False if the sub-package failed, null if the scene did. Both lead to the failure view.
    const scene = hasFiles && (await (this.#early ?? loadLevelScene()));
    // Without this, a retry would await the same failed promise again instead of requesting the
    // files anew.
    this.#early = null;
    // Ends the creep to 0.8, which could otherwise compete with the final tween to 1.
    stopTweens(this.#bar);
    if (scene) this.openscene(scene);
    else this.#showFailure(true);
  }

  openscene(scene: View): void {
    console.log("loadscene");
    GlobalData.videotimes = SETTINGS.videotimes;
    // It draws on the canvas.
    screen.isCovered = false;
    WarmUp.begin(this.owner.node, GlobalData.data.lastlevel - 1);
    tweenTo(this.#bar, { share: 1 }, 700, {
      onComplete: () => {
        // The scene is created only once the bar is full.
        stage.show(scene.create());
        leaveEarlyScreen();
        clock.after(MENU_ARRIVES, () => firstScreen.reached());
      },
    });
  }

  #showFailure(hasFailed: boolean): void {
    if (hasFailed) leaveEarlyScreen();
    this.owner.at("view/failure").visible = hasFailed;
    this.owner.at("view/barbg").visible = !hasFailed;
  }
}

/** Requests everything that the scene needs. Sounds and later atlases are loaded after it has opened. */
async function loadLevelScene(): Promise<View | null> {
  const models = await Promise.all(Object.values(SCENE_FILES).map((path) => assets.load(MODEL, path)));
  // One missing model is enough to give up, before anything is requested from the bundle.
  if (models.includes(null)) return null;
  const bundle = assets.getBundle("main")!;
  const [scene] = await Promise.all([
    bundle.load(VIEW, "test/TestScene.scene"),
    bundle.loadFolder(SHEET, ""),
    bundle.loadFolder(PICTURE, ""),
    bundle.loadFolder(SOUND, ""),
  ]);
  // A loaded scene counts only if every sheet of the bundle is complete; otherwise the caller gets
  // null, as for a missing model.
  return bundle.paths(SHEET).every((path) => bundle.isComplete(SHEET, path)) ? scene : null;
}

const TITLE = {
  ...lettering("gold", 168),
  fill: [
    [0.2, "#fff6c4"],
    [0.55, "#ffd23f"],
    [0.9, "#ffa51c"],
  ],
  outline: { color: "#b45a05", width: 0.16, drop: 0.07 },
  shadows: [{ color: "#1b5db459", y: 14, blur: 16 }],
} as const;

/**
 * Serves both the failure view with its retry button and the bare outOfReach screen, at different
 * heights.
 */
const failureWords = (y: number) => words("words", "加载失败，请检查网络", "ink", 40, { x: 375, y });

/** Shown if not even the loading screen can be loaded. */
export const outOfReach = () => box("outOfReach", STAGE, [failureWords(812)]);

export const loadScene = () =>
  box("load", { ...STAGE, parts: [part(load)] }, [
    wall("bg"),
    box("view", STAGE, [
      picture("title", "load/logo.png", middle(375, 620)),
      text("name", "Brandle", TITLE, middle(375, 900)),
      bar("barbg", { ...middle(375, 1250), w: BAR_WIDTH }, [
        picture("loading", "load/loading.png", middle(0, 19)),
        words("words", "加载中", "ink", 36, { x: BAR_WIDTH / 2, y: 110 }),
      ]),
      box("failure", { ...STAGE, hidden: true }, [failureWords(1170), alternativeButton("retry", 1300, "重试")]),
    ]),
  ]);
