import { Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Node } from "#engine/node";
import { JadeRes } from "../jade";

const RIMS = { fits: new Color(196, 255, 176), clashes: new Color(255, 176, 160) };

/** The bright line on a preview's rim. Inside it the jade stays visible, since its green and its cracks are priced. */
export class Glass {
  readonly #rim = new Node("rim").addComponent(Sprite);

  /** `picture` is the preview's node. */
  constructor(private readonly picture: Node) {
    picture.addChild(this.#rim.node);
  }

  set fits(fits: boolean) {
    this.#rim.color = fits ? RIMS.fits : RIMS.clashes;
  }

  async dress(type: string): Promise<void> {
    const rim = await JadeRes.loadSpriteFrame(JadeRes.rimUrl(type), () => this.picture.isValid);
    if (!this.picture.isValid) return;
    this.#rim.frame = rim;
    this.#rim.node.layer = this.picture.layer;
  }
}
