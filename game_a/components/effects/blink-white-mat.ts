import { assets, DATA } from "#engine/assets";
import { Sprite } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";
import { tween } from "#engine/time";
import { UserNodeEvents } from "../user-node-events";

/** Material settings of a sprite, as stored in an asset of the kind `DATA`. */
type SpriteMaterial = Partial<Pick<Sprite, "white" | "grey" | "blend">>;

const WHITE = "draft:///res/mat/white_sprite";

/** Shows all sprites of its node with a white material for a moment when the node emits "damaged". */
export class BlinkWhiteMat extends Component {
  /** Duration in seconds. */
  blinkDur = 0.2;

  #sprites: Sprite[] = [];
  #white: SpriteMaterial | null = null;
  /** The sprites' materials before the flash. Empty while they don't flash. */
  readonly #own = new Map<Sprite, SpriteMaterial>();

  override start(): void {
    this.#sprites = this.node.getComponentsInChildren(Sprite);
    this.node.on(UserNodeEvents.UnitDamaged, this.blink, this);
    void this.#load();
  }

  override onDestroy(): void {
    this.node.off(UserNodeEvents.UnitDamaged, this.blink, this);
    this.#restore();
  }

  blink(): void {
    if (!this.#white) return;
    console.log("blink");
    for (const sprite of this.#sprites) {
      const { white, grey, blend } = sprite;
      if (!this.#own.has(sprite)) this.#own.set(sprite, { white, grey, blend });
      Object.assign(sprite, this.#white);
    }
    tween(this)
      .delay(this.blinkDur)
      .call(() => this.#restore())
      .start();
  }

  #restore(): void {
    for (const [sprite, material] of this.#own) if (sprite.isValid) Object.assign(sprite, material);
    this.#own.clear();
  }

  async #load(): Promise<void> {
    this.#white = (await assets.load(DATA, WHITE)) as SpriteMaterial | null;
  }
}

registerComponent("BlinkWhiteMat", BlinkWhiteMat);
