import { Component } from "../node";
import type { Camera } from "./camera";
import { screen } from "./screen";

/** The root of a 2D scene. Its node covers the visible area, and its camera shows this area. */
export class Canvas extends Component {
  static override executionOrder = -1000;
  static override stored = ["fitsScreen", "camera"];

  #fitsScreen = true;
  #camera: Camera | null = null;

  /**
   * Turn it off for a canvas that is only drawn to textures, outside the visible area. Its camera then never draws to
   * the screen.
   */
  get fitsScreen(): boolean {
    return this.#fitsScreen;
  }

  set fitsScreen(fits: boolean) {
    this.#fitsScreen = fits;
    if (this.isRunning) this.#fit();
  }

  /** Optional: if there is no camera for the screen, the visible area is drawn with all layers. */
  get camera(): Camera | null {
    return this.#camera;
  }

  set camera(camera: Camera | null) {
    this.#camera = camera;
    if (this.isRunning) this.#fit();
  }

  override onLoad(): void {
    this.#fit();
  }

  override onEnable(): void {
    screen.on("resized", this.#fit, this);
    this.#fit();
  }

  override onDisable(): void {
    screen.offAll(this);
  }

  #fit(): void {
    if (!this.#fitsScreen) return;
    const { node } = this;
    const { width, height } = screen.visibleSize;
    node.worldPosition = { x: width * node.anchorX, y: height * node.anchorY };
    node.setSize(width, height);
    if (!this.#camera) return;
    this.#camera.halfHeight = height / 2;
    this.#camera.node.worldPosition = { x: width / 2, y: height / 2 };
  }
}
