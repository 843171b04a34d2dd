import { Component, Node } from "#engine/node";
import { rehearse, SpaceView } from "#engine/space";
import { loop } from "#engine/time";
import { carriage } from "../assets/main/models";
import { MODELS, mountedHead } from "../levels";
import { Content } from "./content";
import { Block } from "./look/block";
import { SPLINTER } from "./look/rehearsal";

/**
 * Draws what a level begins with into a few hidden pixels: its first frame then finds all made. One thing is made in
 * each frame, and is drawn once its shaders are linked.
 */
export class WarmUp extends Component {
  readonly #content = new Content();
  #unmade: (() => Node)[] = [];
  #undrawn = 0;

  /** Behind the children of `cover`, with which it ends. */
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
    // After their first frame, their shadows would only hold up the menu's.
    if (this.#undrawn === 0) loop.once("show", () => Object.assign(this.node, { visible: false }));
  }
}
