import { Graphics } from "#engine/draw";
import { Color, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { stopTweens, tween } from "#engine/time";
import type { Hull } from "../geometry";
import { meanOf, pointInConvex } from "../geometry/polygons";

const LINE = { color: new Color(255, 214, 170), width: 2.2, dash: 9, gap: 6 };
const CRACK = new Color(255, 40, 20);
/** The tiles of a crack are enlarged by this factor, to close the gaps between them. */
const OVERLAP = 1.25;
/** The cracks flash when the limits appear, then stay faintly visible. Opacities. */
const CRACKS = { flash: 235, rest: 70, seconds: 0.28, flashes: 3 };

/**
 * Drawn on the stone while a carving is invalid: the outline that it must stay inside, and the deep cracks to avoid.
 */
export class CutLimits {
  readonly #node = new Node("limits");
  readonly #cracks = this.#node.addChild(new Node("cracks"));
  #isShown = false;

  /** `edge` and `deepCracks` are in the space of `stone`. Cracks outside the edge are left out. */
  constructor(stone: Node, edge: Hull, deepCracks: Hull[]) {
    this.#node.opacity = 0;
    this.#node.setLayerDeep(stone.layer);
    stone.addChild(this.#node);
    const crackPen = this.#cracks.addComponent(Graphics);
    for (const tile of deepCracks) {
      const middle = Vec2.from(meanOf(tile));
      if (tile.length < 3 || !pointInConvex(middle, edge)) continue;
      const [first, ...rest] = tile.map((corner) => middle.lerp(corner, OVERLAP));
      crackPen.moveTo(first.x, first.y);
      for (const { x, y } of rest) crackPen.lineTo(x, y);
      crackPen.close().fill(CRACK);
    }
    const pen = this.#node.addComponent(Graphics);
    for (const [from, to] of dashesAlong(edge)) pen.moveTo(from.x, from.y).lineTo(to.x, to.y);
    pen.stroke(LINE.color, LINE.width);
  }

  show(isShown: boolean): void {
    if (isShown === this.#isShown) return;
    this.#isShown = isShown;
    stopTweens(this.#node);
    tween(this.#node)
      .to(0.2, { opacity: isShown ? 255 : 0 })
      .start();
    if (isShown) this.#flashCracks();
  }

  destroy(): void {
    for (const node of [this.#node, this.#cracks]) stopTweens(node);
    this.#node.destroy();
  }

  #flashCracks(): void {
    const { flash, rest, seconds, flashes } = CRACKS;
    stopTweens(this.#cracks);
    this.#cracks.opacity = rest;
    const once = tween(this.#cracks).to(seconds, { opacity: flash }).to(seconds, { opacity: rest });
    once.repeat(flashes).start();
  }
}

function dashesAlong(edge: Hull): [Vec2, Vec2][] {
  const dashes: [Vec2, Vec2][] = [];
  const pitch = LINE.dash + LINE.gap;
  let walked = 0;
  for (const [at, corner] of edge.entries()) {
    const [from, to] = [Vec2.from(corner), Vec2.from(edge[(at + 1) % edge.length])];
    const length = from.distanceTo(to);
    for (let start = -(walked % pitch); start < length; start += pitch) {
      const [first, last] = [Math.max(0, start), Math.min(length, start + LINE.dash)];
      if (last > first) dashes.push([from.lerp(to, first / length), from.lerp(to, last / length)]);
    }
    walked += length;
  }
  return dashes;
}
