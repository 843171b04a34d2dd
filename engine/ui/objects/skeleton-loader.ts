import { assets } from "../../assets";
import type { Skeleton } from "../../figures";
import { Node } from "../../node";
import type { LoaderOptions } from "../authoring/options";
import { UiLoader } from "./loader";

/** Plays a skeleton. The code for skeletons is only downloaded when the first one is used. */
export class UiSkeletonLoader extends UiLoader {
  /** Null until it is loaded. */
  skeleton: Skeleton | null = null;
  #animation = "";

  override configure(options: LoaderOptions): void {
    this.#animation = options.plays ?? "";
    super.configure(options);
  }

  /** The animation that is repeated. By default, this is the first one. */
  get animation(): string {
    return this.#animation;
  }

  set animation(name: string) {
    this.#animation = name;
    if (this.skeleton) this.#play();
  }

  override clear(): void {
    super.clear();
    this.skeleton = null;
  }

  protected override async load(url: string): Promise<void> {
    const { SKELETON, Skeleton } = await import("../../figures");
    const data = await assets.load(SKELETON, this.addressOf(url));
    if (!data || !this.asksFor(url)) return;
    this.skeleton = new Node("skeleton").addComponent(Skeleton, { data });
    this.#play();
    this.hold(this.skeleton.node);
  }

  #play(): void {
    this.skeleton!.play(this.#animation || this.skeleton!.data!.animations[0], true);
  }
}
