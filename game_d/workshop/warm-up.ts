import { Component, Node } from "#engine/node";
import { rehearse, SpaceView } from "#engine/space";
import { loop } from "#engine/time";
import { carriage } from "../assets/main/models";
import { MODELS, mountedHead, planOf } from "../levels";
import { Content } from "./content";
import { Block } from "./look/block";
import { SPLINTER } from "./look/rehearsal";

/**
 * Draws everything that a level starts with into a few hidden pixels, so that its first frame causes no delay. One
 * object is created per frame, and drawn when its shaders have been linked.
 */
export class WarmUp extends Component {
  readonly #content = new Content();
  #unmade: (() => Node)[] = [];
  #undrawn = 0;

  /** Starts behind the children of `cover`, and ends when that is destroyed. */
  static begin(cover: Node, modelIndex: number): void {
    const peephole = cover.addChild(Object.assign(new Node("warm-up"), { width: 4, height: 4 }), 0);
    const warmUp = peephole.addComponent(WarmUp);
    const content = warmUp.#content;
    const heads = MODELS[modelIndex].LevelRecipe;
    peephole.addComponent(SpaceView, { scene: content.scene });
    warmUp.#unmade = [
      () => content.take("moshi", Math.abs(heads[0]) - 1),
      () => carriage(heads.length, 0, mountedHead(heads[0]).reach),
      () => Block.make(SPLINTER, SPLINTER).node,
    ];
    warmUp.#undrawn = warmUp.#unmade.length;
    // Plans are cached, so the level needn't compute it.
    planOf(modelIndex);
  }

  override update(): void {
    const thing = this.#unmade.shift()?.();
    if (thing) rehearse(thing).then(() => this.#draw(thing));
  }

  #draw(thing: Node): void {
    if (!this.#content.scene.isValid) {
      thing.destroy();
      return;
    }
    this.#content.scene.addChild(thing);
    this.#undrawn--;
    // The shadows were needed for one frame only; from now on they would slow down the menu.
    if (this.#undrawn === 0) loop.once("show", () => Object.assign(this.node, { visible: false }));
  }
}
