import { Sprite } from "#engine/draw";
import { Color, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { JadeRes } from "../jade";

/** Offset of the shadow in page pixels, y up. */
const SHADOW_FALL = new Vec2(5, -7);
/** Fainter under a valid carving, so that the player can judge the jade that shows through. */
const SHADOWS = { fits: new Color(0, 30, 12, 110), clashes: new Color(90, 0, 10, 190) };
const RIMS = { fits: new Color(196, 255, 176), clashes: new Color(255, 176, 160) };

/** Gives a preview a bright rim and a shadow, like a piece of glass: a flat green shape can't be seen on green jade. */
export class Glass {
  readonly #rim = new Node("rim").addComponent(Sprite);
  readonly #shadow = new Node("shadow").addComponent(Sprite);

  /** `picture` is the preview's node. */
  constructor(private readonly picture: Node) {
    picture.parent?.addChild(this.#shadow.node, 0);
    picture.addChild(this.#rim.node);
  }

  set fits(fits: boolean) {
    const state = fits ? "fits" : "clashes";
    this.#shadow.color = SHADOWS[state];
    this.#rim.color = RIMS[state];
  }

  async dress(type: string): Promise<void> {
    const { picture } = this;
    const urls = [JadeRes.shadowUrl(type), JadeRes.rimUrl(type)];
    const [shadow, rim] = await Promise.all(urls.map(JadeRes.loadSpriteFrame));
    if (!picture.isValid) return;
    this.#shadow.frame = shadow;
    this.#rim.frame = rim;
    picture.parent?.setLayerDeep(picture.layer);
  }

  /** Keeps the shadow at the lower right, however the preview is rotated and scaled. */
  follow(rot: number, scale: number): void {
    const fall = SHADOW_FALL.times(1 / Math.sqrt(scale));
    this.#shadow.node.position = fall.rotated(rot).plus(this.picture);
  }
}
