/*
 * Runs the play screen from opening to closing. Enabling it picks a batch of stones, shows panel 1
 * and starts loading; once the models and then the scene have arrived, `Steps` is created, and
 * touches and frames go to its current step. Before that and after closing, `#steps` is null, so
 * the optional calls do nothing. The position and state of the finger are kept in `Fw.state`.
 */
import { assets } from "#engine/assets";
import { MODEL, type Scene3D } from "#engine/space";
import { Script, type StageEvent, stage, type View } from "#engine/stage";
import { modelPath, STAND_IN } from "../../assets/main/models/paths";
import { Fw } from "../../framework";
import { adService } from "../ads/ad-service";
import { onFirstVisit, pointAt } from "../first-visit";
import { GoodsControl } from "../goods-control";
import { MineLevelGenerator, type StoneConf } from "../mine-level-generator";
import { GameEvent, GameStep } from "../names";
import { Preloader3D, TOOL_MODELS } from "../preloader-3d";
import { Bench } from "./bench";
import { preloadNoises } from "./noises";
import { PanelRail } from "./panel-rail";
import { Steps } from "./steps";

const TOOLS = [...TOOL_MODELS, STAND_IN, `mask_${STAND_IN}`];

/**
 * The play screen, on which one set of stones is worked on. It opens and closes the 3D scene, and passes touches to it.
 */
export class GameView extends Script {
  panels: (View | null)[] = [];

  /** Null until the scene and its models have loaded. */
  #steps: Steps | null = null;

  override onEnable(): void {
    const { state } = Fw;
    state.juHp = state.juHpMax;
    Preloader3D.I.load2();
    // This must read `isSuper` before it is reset below, which makes the flag count for a single
    // batch.
    const batch = MineLevelGenerator.I.getLevelData(state.level, state.isSuper);
    state.lvd = batch;
    state.isSuper = false;

    const rail = new PanelRail(this.owner.at("page"), this.panels);
    rail.show(1);
    Fw.on(GameEvent.TabPanel, this, (number: number) => rail.show(number));
    state.gameStep = GameStep.select;
    this.#load(batch.stone);
    onFirstVisit("IsFirstGameView", GameEvent.GuideGameView, this, guideToMiddleStone);
  }

  override onMouseDown(event: StageEvent): void {
    // A press on a button belongs to the panel, so it neither starts a gesture nor overwrites the
    // point where the last one began.
    if (!this.#steps || isOnButton(event)) return;
    Object.assign(Fw.state, { mouseDownPointX: event.stageX, mouseDownPointY: event.stageY, mouseDownStatus: true });
    this.#steps.current?.press?.(event);
  }

  override onMouseMove(event: StageEvent): void {
    this.#steps?.current?.move?.(event);
  }

  override onMouseUp(): void {
    // Reset even while no step exists, so that the flag can't stay set after the finger is lifted.
    Fw.state.mouseDownStatus = false;
    this.#steps?.current?.lift?.();
  }

  override onClick(event: StageEvent): void {
    if (!isOnButton(event)) this.#steps?.current?.tap?.();
  }

  override update(dt: number): void {
    this.#steps?.current?.update?.(dt);
  }

  override onDisable(): void {
    this.#steps?.close();
    this.#steps = null;
    Fw.state.mouseDownStatus = false;
    Fw.offAllCaller(this);
    adService.hideCustomAds();
  }

  #load(stones: StoneConf[]): void {
    const open = (scene: Scene3D | null) => {
      // Loading can finish after the screen has closed. The scene then has no owner to close it
      // later, so it is destroyed at once.
      if (!scene || !this.isRunning) return scene?.destroy();
      this.#steps = new Steps(new Bench(scene, this.owner.at("d3")), stones);
      this.owner.at("bg1").visible = false;
      // Covers the tools and the first stone only. `stones` must not be empty, or `stones[0]` has
      // no mesh to read.
      for (const name of [...TOOLS, stones[0].mesh]) Fw.d3.compileShader(name);
      this.#fetchCarving();
    };
    // The scene is requested only after the sprites have loaded, because `Bench` adds them without
    // waiting.
    Fw.d3.loadSprite3dCache([...stones.map(({ mesh }) => mesh), ...TOOLS], () => Fw.d3.loadScene3d("GameScene", open));
    preloadNoises(stones.map(({ lv }) => lv));
  }

  /** Its large file is requested while the player still looks at the stones, and again if it is lost. */
  #fetchCarving(): void {
    const { mesh, maskMesh } = GoodsControl.I.getGoodsMeshInfo(Fw.state.selectGoodsId);
    for (const name of [mesh, maskMesh]) assets.loadShown(MODEL, modelPath(name), () => this.isRunning);
  }
}

/**
 * Ignores case, so names starting with "Btn" and "btn" both count.
 */
const isOnButton = ({ target }: StageEvent) => target.name.toLowerCase().startsWith("btn");

function guideToMiddleStone(): void {
  const [x, y, radius] = [stage.width / 2, stage.height / 2, 100];
  pointAt({ x, y }, radius, "点击选择原石", { x, y: y + radius + 20 }, true);
}
