import { assets } from "../../assets";
import { type Frame, loadPicture, loadRemotePicture, PICTURE, Sprite, type Texture } from "../../draw";
import { Color, type Size } from "../../math";
import { Node } from "../../node";
import { assignGiven } from "../assign-given";
import type { Align, FillMode, LoaderOptions, VerticalAlign } from "../authoring/options";
import { frameOf } from "../packages/loaded";
import { fit } from "./fitting";
import { UiObject } from "./object";

/** Shows a picture by its address, or a node. Call `layOut` after changing how it fits. */
export class UiLoader extends UiObject {
  /** The bundle for addresses without one. */
  bundle = "resources";
  fill: FillMode = "scale";
  align: Align = "center";
  verticalAlign: VerticalAlign = "middle";
  shrinkOnly = false;
  /** Whether the loader gets the size of its content. */
  autoSize = false;

  /** Contains the content. Its origin is the content's top left corner. */
  readonly container = this.node.addChild(new Node("container"));
  /** The node with the picture. It has the displayed size, and its anchor is in the middle. */
  readonly content = this.container.addChild(new Node("content"));

  readonly #sprite = this.content.addComponent(Sprite, { sizing: "node" });
  #url = "";
  #guest: { node: Node; size: Size } | null = null;
  #remote: Texture | null = null;

  constructor() {
    super();
    this.node.once("destroyed", this.clear, this);
  }

  override configure(options: LoaderOptions): void {
    super.configure(options);
    const { fill, align, verticalAlign, shrinkOnly, autoSize, tint, url } = options;
    assignGiven(this as UiLoader, { fill, align, verticalAlign, shrinkOnly, autoSize, url });
    if (tint) this.color = tint;
    this.container.setLayerDeep(this.node.layer);
  }

  /**
   * "bundle://path", a path in `bundle`, "https://…", or "ui://…" for an image item of a package. If the picture is in
   * memory, it is shown immediately.
   */
  get url(): string {
    return this.#url;
  }

  set url(url: string) {
    if (url === this.#url) return;
    this.clear();
    this.#url = url;
    if (url) void this.load(url);
  }

  /** Null until it is loaded. */
  get frame(): Frame | null {
    return this.#sprite.frame;
  }

  /** Shows this frame instead of an address. */
  set frame(frame: Frame | null) {
    this.clear();
    this.#show(frame);
  }

  /** Multiplied with the colours of the picture. */
  get color(): Color {
    return this.#sprite.color;
  }

  set color(color: Color | string) {
    this.#sprite.color = Color.from(color);
  }

  /** The original size of the content, or 0 if there is none. */
  get sourceSize(): Size {
    const { width, height } = this.#guest?.size ?? this.frame ?? { width: 0, height: 0 };
    return { width, height };
  }

  /**
   * Replaces the content with a node, which is destroyed with the loader. If it has no size, it gets that of the
   * loader.
   */
  host(node: Node): void {
    this.clear();
    this.hold(node);
  }

  clear(): void {
    this.#url = "";
    this.#sprite.frame = null;
    this.#guest?.node.destroy();
    this.#guest = null;
    this.#remote?.destroy();
    this.#remote = null;
  }

  layOut(): void {
    const source = this.sourceSize;
    if (!source.width || !source.height) return;
    const { scaleX, scaleY, x, y } = fit(source, this);
    const { x: left, yMax: top } = this.node.localRect;
    this.container.setPosition(left + x, top - y);
    // A picture gets a different size instead of a scale, so that its slices aren't stretched.
    this.container.setScale(this.#guest ? scaleX : 1, this.#guest ? scaleY : 1);
    this.content.setSize(source.width * scaleX, source.height * scaleY);
    this.content.setPosition(this.content.width / 2, -this.content.height / 2);
  }

  protected override onResized(): void {
    this.layOut();
  }

  /** Whether this address is still the current one after loading. */
  protected asksFor(url: string): boolean {
    return this.isValid && url === this.#url;
  }

  protected addressOf(url: string): string {
    if (url.includes("://")) this.bundle = assets.split(url).bundle;
    return url.includes("://") ? url : `${this.bundle}://${url}`;
  }

  protected hold(node: Node): void {
    this.#guest = { node, size: { width: node.width || this.width, height: node.height || this.height } };
    node.setLayerDeep(this.container.layer);
    node.setPosition(node.width * node.anchorX, node.height * (node.anchorY - 1));
    this.#refit();
    this.container.addChild(node);
  }

  /** Shows the picture at this address when it is loaded. */
  protected async load(url: string): Promise<void> {
    if (url.startsWith("ui://")) this.#show(frameOf(url));
    else if (/^https?:/.test(url)) await this.#loadRemote(url);
    else {
      const address = this.addressOf(url);
      const loading = loadPicture(address, () => this.asksFor(url));
      this.#show(assets.get(PICTURE, address));
      const frame = await loading;
      if (this.asksFor(url)) this.#show(frame);
    }
  }

  async #loadRemote(url: string): Promise<void> {
    const frame = await loadRemotePicture(url);
    if (!this.asksFor(url)) {
      frame?.texture.destroy();
      return;
    }
    this.#remote = frame?.texture ?? null;
    this.#show(frame);
  }

  #show(frame: Frame | null): void {
    this.#sprite.frame = frame;
    if (frame) this.#refit();
  }

  #refit(): void {
    if (this.autoSize) this.setSize(this.sourceSize.width, this.sourceSize.height);
    this.layOut();
  }
}
