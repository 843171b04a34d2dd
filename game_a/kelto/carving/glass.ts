import { Sprite } from "#engine/draw";
import { Color, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { JadeRes } from "../jade";

/** In pixels of the page, y up. */
const SHADOW_FALL = new Vec2(5, -7);
/** Faint under one that fits: the player chooses by the jade that shows through. */
const SHADOWS = { fits: new Color(0, 30, 12, 45), clashes: new Color(255, 0, 20, 170) };
/** The edge is a hairline; twice over it holds on the brightest green. */
const EDGE_COATS = 2;

/** Gives a preview a dark edge and a shadow, like a form of glass: a bare green one is lost on green jade. */
export class Glass {
  readonly #shadow = new Node("shadow").addComponent(Sprite);

  /** `picture` is the preview's node. */
  constructor(private readonly picture: Node) {
    picture.parent?.addChild(this.#shadow.node, 0);
  }

  set fits(fits: boolean) {
    this.#shadow.color = fits ? SHADOWS.fits : SHADOWS.clashes;
  }

  async dress(type: string): Promise<void> {
    const { picture } = this;
    const urls = [JadeRes.shadowUrl(type), `kelto://${JadeRes.outlinePath(type)}`];
    const [shadow, frame] = await Promise.all(urls.map(JadeRes.loadSpriteFrame));
    if (!picture.isValid) return;
    this.#shadow.frame = shadow;
    for (let coat = 0; coat < EDGE_COATS; coat++) picture.addChild(new Node("edge")).addComponent(Sprite, { frame });
    picture.parent?.setLayerDeep(picture.layer);
  }

  /** The shadow falls to the lower right, however the form is turned and scaled. */
  follow(rot: number, scale: number): void {
    const fall = SHADOW_FALL.times(1 / Math.sqrt(scale));
    this.#shadow.node.position = fall.rotated(rot).plus(this.picture);
  }
}
