import { Sprite } from "#engine/draw";
import { Color, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { JadeRes } from "../jade";

/** In pixels of the page, y up. */
const SHADOW_FALL = new Vec2(5, -7);
const SHADOWS = { fits: new Color(0, 50, 20, 70), clashes: new Color(190, 0, 0, 120) };
/** Faint, so that the jade and its cracks are seen through it. */
const LIGHT = Color.WHITE.withAlpha(130);

/** Makes a flat preview a form of glass with a dark edge and a shadow: a bare green one is lost on green jade. */
export class Glass {
  readonly #shadow = new Node("shadow").addComponent(Sprite);

  /** `picture` is the preview's node. */
  constructor(private readonly picture: Node) {
    picture.parent?.addChild(this.#shadow.node, 0);
  }

  async dress(type: string): Promise<void> {
    const urls = [
      JadeRes.shadowUrl(type),
      `kelto://${JadeRes.lightPath(type)}`,
      `kelto://${JadeRes.outlinePath(type)}`,
    ];
    const [shadow, light, outline] = await Promise.all(urls.map(JadeRes.loadSpriteFrame));
    if (!this.picture.isValid) return;
    this.#shadow.frame = shadow;
    this.picture.addChild(new Node("light")).addComponent(Sprite, { frame: light, color: LIGHT });
    this.picture.addChild(new Node("edge")).addComponent(Sprite, { frame: outline });
    this.picture.parent?.setLayerDeep(this.picture.layer);
  }

  set fits(fits: boolean) {
    this.#shadow.color = fits ? SHADOWS.fits : SHADOWS.clashes;
  }

  /** The shadow falls to the lower right, however the form is turned and scaled. */
  follow(rot: number, scale: number): void {
    this.#shadow.node.position = SHADOW_FALL.times(1 / Math.sqrt(scale))
      .rotated(rot)
      .plus(this.picture);
  }
}
