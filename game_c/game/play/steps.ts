/*
 * Ties `gameStep` in the shared state to the 3D scene. A change of that field leads to `#enter`,
 * which starts the camera moves and brings in what placing or polishing needs, while `current`
 * looks up the tool for the same field each time it is read. Saws and polisher also come and go
 * through events, independently of the step. `close` ends all of this.
 */
import { Vec3 } from "#engine/math";
import { timer } from "#engine/stage";
import { STAND_IN } from "../../assets/main/models/paths";
import { Fw } from "../../framework";
import { GoodsControl } from "../goods-control";
import type { StoneConf } from "../mine-level-generator";
import { GameEvent, GameStep } from "../names";
import type { Bench } from "./bench";
import { lastCutFace } from "./last-cut-face";
import { HAND } from "./motion";
import { movesInto, movesToFace } from "./shots";
import { BigSaw } from "./tools/big-saw";
import { Picker } from "./tools/picker";
import { Polisher } from "./tools/polisher";
import { SmallSaw } from "./tools/small-saw";
import { Stencil } from "./tools/stencil";
import type { Tool } from "./tools/tool";

const EFFECTS_AT = new Vec3(0, 0, 1.1);

/** Controls the 3D scene in each step: the active tool, the objects that are needed, and the camera. */
export class Steps {
  readonly #tools;

  constructor(
    private readonly bench: Bench,
    stones: StoneConf[],
  ) {
    const [smallSaw, bigSaw, polisher] = [new SmallSaw(bench), new BigSaw(bench), new Polisher(bench)];
    this.#tools = {
      [GameStep.select]: new Picker(bench, stones),
      [GameStep.selectCut]: smallSaw,
      [GameStep.cut]: bigSaw,
      [GameStep.put]: new Stencil(bench),
      [GameStep.polish]: polisher,
    };
    Fw.on(GameEvent.ShowJuXiao, this, (onRight = true) => smallSaw.show(onRight));
    Fw.on(GameEvent.HideJuXiao, this, () => smallSaw.hide());
    Fw.on(GameEvent.ShowJuDa, this, () => bigSaw.show());
    Fw.on(GameEvent.HideJuDa, this, () => bigSaw.hide());
    Fw.on(GameEvent.ShowPaoguang, this, () => polisher.show());
    Fw.on(GameEvent.HidePaoguang, this, () => polisher.hide());
    Fw.on(GameEvent.PolishProgress, this, (progress: number) => polisher.rubbed(progress));
    Fw.on(GameEvent.DiaokeAni, this, () => this.#playEffect("FxDiaoke", 2000));
    Fw.on(GameEvent.CompleteAni, this, () => this.#playEffect("FxWancheng", 3500));
    Fw.on(GameEvent.StoneSelectCutRes, this, () => {
      // In any other step the camera keeps the move that `#enter` chose.
      if (Fw.state.gameStep === GameStep.selectShow) bench.staging.take(...movesToFace(lastCutFace()));
    });
    Fw.onState("gameStep", this, this.#enter);
    // The step is already set when the scene opens. This comes last because `#enter` uses the
    // tools.
    this.#enter(Fw.state.gameStep);
  }

  /** Undefined in steps that only wait for a button. */
  get current(): Tool | undefined {
    return (this.#tools as Partial<Record<GameStep, Tool>>)[Fw.state.gameStep];
  }

  close(): void {
    // Tools rest before the bench is cleared, because stopping a saw still reaches for the stone
    // and the sparks on it. This also ends the picker's timer and the polisher's loops.
    for (const tool of Object.values<Tool>(this.#tools)) tool.rest?.();
    Fw.offAllCaller(this);
    this.bench.clear();
  }

  #enter(step: GameStep): void {
    this.bench.staging.take(...movesInto(step, Fw.state.selectStoneLv));
    if (step === GameStep.put) this.#tools[step].show(loadedWork());
    if (step !== GameStep.polish) return;
    // The polisher only works on a node with this name, so it must be the model that is really
    // brought in, even if that is the replacement.
    Fw.state.selectGoodsMesh = loadedWork();
    this.bench.bring(Fw.state.selectGoodsMesh, HAND);
    this.#tools[step].show();
  }

  #playEffect(name: string, milliseconds: number): void {
    const effect = this.bench.bring(name, EFFECTS_AT);
    Fw.d3.playParticle3D(effect);
    timer.after(milliseconds, null, () => Fw.d3.clearSprite3d2id(effect.serial));
  }
}

/** The model of the selected carving, or its replacement if its file couldn't be loaded. */
function loadedWork(): string {
  const { mesh, maskMesh } = GoodsControl.I.getGoodsMeshInfo(Fw.state.selectGoodsId);
  // A missing mask is enough for the replacement, so that placing and polishing use the same
  // model.
  return Fw.d3.isSprite3dLoaded(mesh) && Fw.d3.isSprite3dLoaded(maskMesh) ? mesh : STAND_IN;
}
