import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { group, type Scene3D, scatter } from "#engine/space";
import { ease } from "#engine/time";
import { BoxGold, errorSum, isBoxLevel, LevelTarget, MODELS, scoreOf, WINNING_SCORE } from "../levels";
import { Content } from "./content";
import { Grinding } from "./grinding";
import type { WorkshopHost } from "./host";
import type { Level } from "./level";
import { rehearse } from "./look/rehearsal";
import { GLINTS } from "./look/shavings";
import { move, moveAway, pause, popUp } from "./motion";
import { Swing } from "./swing";
import { Tool, Turntable } from "./tool";
import { TreasureBoxes } from "./treasure-boxes";

/**
 * Initial rotation of the pair in degrees. It turns by 90 while it is shown, and is never seen exactly from its edge.
 */
const WOUND_BACK = 42;

/** The 3D part of the game, and the sequence of phases in a level. Points are in stage coordinates. */
export class Workshop {
  readonly scene: Scene3D;
  grinding!: Grinding;
  swing: Swing | null = null;
  boxes: TreasureBoxes | null = null;

  readonly #content = new Content();
  #level: Level | null = null;

  constructor(
    private readonly host: WorkshopHost,
    private readonly sliceCount: number,
  ) {
    this.scene = this.#content.scene;
    rehearse(this.scene);
  }

  /** Whether a touch would start to drag the blank. */
  get isReady(): boolean {
    return !this.grinding.isclick && !this.grinding.isrolling;
  }

  startgame(): void {
    this.#clear();
    const { level: number, lastlevel } = this.host.saved();
    const modelIndex = lastlevel - 1;
    const root = this.scene.addChild(group("level"));
    const level = {
      root,
      number,
      modelIndex,
      model: MODELS[modelIndex],
      content: this.#content,
      host: this.host,
    };
    this.#level = level;
    this.#content.frame("bench", 500);
    this.grinding = Grinding.begin(level, this.sliceCount);
    this.grinding.node.once("ground", () => this.#finishTool(level));
  }

  press(at: Point): void {
    this.grinding.press(at);
    this.swing?.press(at);
  }

  drag(to: Point): void {
    this.grinding.drag(to);
    this.swing?.drag(to);
  }

  lift(at: Point): void {
    this.grinding.lift();
    this.swing?.lift(at);
  }

  async #finishTool(level: Level): Promise<void> {
    const { workpiece } = this.grinding;
    const score = scoreOf(level.number, errorSum(workpiece.blank.samples, LevelTarget(level.modelIndex)));
    const isWon = score >= WINNING_SCORE;
    if (isWon) this.host.keepWin(score, isBoxLevel(level.number) ? BoxGold[0] : 0);
    await workpiece.standUp();
    const tool = await Tool.createdaobing(level, workpiece.node);
    level.content.light(isWon ? "prize" : "spot", 500, { x: -0.8, y: 1.5 });
    const comparing = pause(level.root, 2000);
    const tardao = await this.#checkdao(level, tool);
    workpiece.showFlaws(tool.blades, 1400);
    await comparing;
    if (isWon) {
      for (const shown of [tool.node, tardao]) shown.getComponent(Turntable)?.destroy();
      moveAway(tardao, { x: 5 }, 1000);
      await this.#reward(level, tool);
    } else {
      this.host.stopRecording();
      workpiece.layOutFallen();
    }
    this.host.showTool(tool.takeAway());
    this.#clear();
    this.host.endLevel(score);
  }

  /** Shows the finished tool next to the intended one, both rotating. */
  async #checkdao({ root, content, modelIndex }: Level, tool: Tool): Promise<Node> {
    content.frame("pair", 500);
    move(tool.parts, { eulerY: WOUND_BACK }, 500, ease.sineInOut);
    await move(tool.node, { x: -0.8 }, 500);
    const tardao = root.addChild(content.take("dao", modelIndex));
    tardao.setPosition(0.8, 1.2);
    tardao.eulerY = WOUND_BACK;
    popUp(tardao);
    scatter(root, GLINTS, 12, [0.8, 1.8, -0.3]);
    for (const shown of [tool.node, tardao]) shown.addComponent(Turntable);
    return tardao;
  }

  #reward(level: Level, tool: Tool): Promise<void> {
    if (isBoxLevel(level.number)) {
      this.boxes = new TreasureBoxes(level, tool);
      return this.boxes.play();
    }
    this.swing = new Swing(level, tool);
    return this.swing.play();
  }

  #clear(): void {
    this.#level?.root.destroy();
    this.#content.light("day", 300);
    this.#level = this.swing = this.boxes = null;
  }
}
