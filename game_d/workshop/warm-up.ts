import { Component, Node } from "#engine/node";
import { SpaceView } from "#engine/space";
import { carriage } from "../assets/main/models";
import { MODELS, mountedHead } from "../levels";
import { Content } from "./content";
import { Block } from "./look/block";
import { SPLINTER } from "./look/rehearsal";

/** Draws what a level begins with, one thing a frame, into a few hidden pixels: its first frame then finds all made. */
export class WarmUp extends Component {
  readonly #content = new Content();
  #waiting: (() => Node)[] = [];

  /** Behind the children of `cover`, with which it ends. */
  static begin(cover: Node, modelIndex: number): void {
    const peephole = cover.addChild(Object.assign(new Node("warm-up"), { width: 4, height: 4 }), 0);
    const warmUp = peephole.addComponent(WarmUp);
    const content = warmUp.#content;
    const heads = MODELS[modelIndex].LevelRecipe;
    peephole.addComponent(SpaceView, { scene: content.scene });
    warmUp.#waiting = [
      () => content.take("moshi", Math.abs(heads[0]) - 1),
      () => carriage(heads.length, 0, mountedHead(heads[0]).reach),
      () => Block.make(SPLINTER, SPLINTER).node,
    ];
  }

  override update(): void {
    const make = this.#waiting.shift();
    if (make) this.#content.scene.addChild(make());
    else this.node.active = false;
  }
}
