import { assets } from "../assets";
import { screen } from "../draw";
import { TouchArea } from "../input";
import { Rect, type Size } from "../math";
import { scenes } from "../node";
import { relayPointer } from "./pointer";
import { StageNode } from "./stage-node";
import { VIEW } from "./view";

/** The root of games C and D, and their dispatcher: the design area, shown whole and centred. Emits "resize". */
class Stage extends StageNode {
  /** The whole window in stage pixels; it reaches beyond the stage above and below, or on both sides. */
  window = new Rect();
  readonly #scenes = this.addChild(new StageNode("scenes"));

  /** Puts the stage into the running scene, and keeps it fitted to the window. */
  setUp(size: Size): void {
    this.setSize(size.width, size.height);
    this.#fit();
    if (this.node.parent) return;
    relayPointer(this);
    scenes.keep(this.node);
    screen.on("window-resized", this.#fit, this);
  }

  /** The window's height by its width. */
  get tallness(): number {
    return this.window.height / this.window.width;
  }

  get scene(): StageNode | null {
    return this.#scenes.children.at(-1) ?? null;
  }

  /** Loads a scene and shows it; null, with the old one still there, after a failure. */
  async open(address: string): Promise<StageNode | null> {
    const view = await assets.load(VIEW, address);
    return view && this.show(view.create());
  }

  /** The scene before is taken off and destroyed first. A scene that listens hears the pointer in the whole window. */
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
    // The world's origin is the window's lower left corner.
    this.setPosition(left, top - shown.height);
    screen.setDesignSize(shown.width, shown.height);
    this.event("resize");
  }
}

export const stage = new Stage("stage");
