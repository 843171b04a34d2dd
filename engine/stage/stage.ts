import { assets } from "../assets";
import { screen } from "../draw";
import { TouchArea } from "../input";
import { Rect, type Size } from "../math";
import { scenes } from "../node";
import { relayPointer } from "./pointer";
import { StageNode } from "./stage-node";
import { VIEW } from "./view";

/**
 * The root node of games C and D. It has the design size, and is scaled and centred so that it fits into the window.
 * Emits "resize".
 */
class Stage extends StageNode {
  /** The area of the whole window in stage coordinates. It is larger than the stage in one direction. */
  window = new Rect();
  /** Whether the next scene is being loaded. */
  isLeaving = false;
  readonly #scenes = this.addChild(new StageNode("scenes"));

  /** Adds the stage to the running scene, and updates its size with the window. */
  setUp(size: Size): void {
    this.setSize(size.width, size.height);
    this.#fit();
    if (this.node.parent) return;
    relayPointer(this);
    scenes.keep(this.node);
    screen.on("window-resized", this.#fit, this);
  }

  /** The ratio of height to width of the window. */
  get tallness(): number {
    return this.window.height / this.window.width;
  }

  get scene(): StageNode | null {
    return this.#scenes.children.at(-1) ?? null;
  }

  /** Loads and shows a scene. If this fails, it returns null and the previous scene stays. */
  async open(address: string): Promise<StageNode | null> {
    this.isLeaving = true;
    const view = await assets.load(VIEW, address);
    this.isLeaving = false;
    return view && this.show(view.create());
  }

  /** Destroys the previous scene first. The touch area of a scene is the whole window. */
  show(scene: StageNode): StageNode {
    this.scene?.destroy();
    scene.node.addComponent(TouchArea, { contains: () => true });
    return this.#scenes.addChild(scene);
  }

  #fit(): void {
    const { width, height } = screen.windowSize;
    const pagePixels = Math.min(width / this.width, height / this.height);
    const shown = { width: width / pagePixels, height: height / pagePixels };
    const [left, top] = [(shown.width - this.width) / 2, (shown.height - this.height) / 2];
    this.window = new Rect(-left, -top, shown.width, shown.height);
    // The origin of world coordinates is the lower left corner of the window.
    this.setPosition(left, top - shown.height);
    screen.setDesignSize(shown.width, shown.height);
    this.event("resize");
  }
}

export const stage = new Stage("stage");
