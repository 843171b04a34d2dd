import { type Touch, TouchArea } from "#engine/input";
import type { Node } from "#engine/node";
import { ComponentBase } from "../pages/component-base";
import { getDist } from "../util/nodes";

const STEP = 0.05;

/**
 * A picture in a masked area that can be moved with one finger and scaled with two. Touches are handled by its own
 * node.
 */
export class ImgZoom extends ComponentBase {
  maskNode!: Node;
  imgNode!: Node;
  bMoveX = true;
  bMoveY = true;
  bScale = true;
  initScale = 1;
  minScale = 1;
  maxScale = 2;

  /** Distance between the fingers in the last step. */
  #pointsDis = 0;

  override initTouchEvent(): void {
    const area = this.node.getComponent(TouchArea) ?? this.node.addComponent(TouchArea);
    area.multitouch = true;
    this.node.on("touch-start", this.#onTouchStart, this);
    this.node.on("touch-move", this.#onTouchMove, this);
  }

  override onEnable(): void {
    if (this.bScale) this.imgNode.setScale(this.initScale);
  }

  #onTouchStart({ fingers }: Touch): void {
    if (fingers.length === 2) this.#pointsDis = this.#distance(fingers);
  }

  #onTouchMove(touch: Touch): void {
    const { fingers } = touch;
    if (fingers.length === 1) this.#move(touch);
    else if (fingers.length !== 2 || !this.bScale || !this.#zoom(this.#distance(fingers))) return;
    this.#clamp();
  }

  #move({ location, delta }: Touch): void {
    const ground = this.imgNode.parent!;
    const [now, before] = [ground.toLocal(location), ground.toLocal(location.minus(delta))];
    if (this.bMoveX) this.imgNode.x += now.x - before.x;
    if (this.bMoveY) this.imgNode.y += now.y - before.y;
  }

  /** Changes the scale by a fixed step, however far the fingers moved. Returns false if a limit is reached. */
  #zoom(distance: number): boolean {
    const scale = this.imgNode.scaleX;
    const way = Math.sign(distance - this.#pointsDis);
    if (way < 0 && scale <= this.minScale) {
      this.imgNode.setScale(this.minScale);
      return false;
    }
    this.#pointsDis = distance;
    if (way > 0 && scale >= this.maxScale) {
      this.imgNode.setScale(this.maxScale);
      return false;
    }
    this.imgNode.setScale(scale + way * STEP);
    return true;
  }

  #distance(fingers: Touch["fingers"]): number {
    const [one, other] = fingers.map(({ location }) => this.node.toLocal(location));
    return getDist(one, other);
  }

  /** Keeps the picture's edges outside the masked area. */
  #clamp(): void {
    const { imgNode, maskNode, initScale } = this;
    const { localRect: mask } = maskNode;
    const middle = imgNode.parent!.toLocal({ x: mask.x + mask.width / 2, y: mask.y + mask.height / 2 }, maskNode);
    const { scaleX, scaleY, localRect: picture } = imgNode;
    const [width, height] = [picture.width * scaleX, picture.height * scaleY];
    // The offset of the picture's middle from that of the masked area.
    const aside = { x: middle.x - (picture.x * scaleX + width / 2), y: middle.y - (picture.y * scaleY + height / 2) };
    const x = within(imgNode.x - aside.x, (width - mask.width) / 2);
    const y = within(imgNode.y - aside.y, (height - mask.height) / 2);
    const isFlat = scaleX <= initScale && height < mask.height;
    imgNode.setPosition(x + aside.x, (isFlat ? 0 : y) + aside.y);
  }
}

function within(place: number, room: number): number {
  const right = place > 0 && place > room ? room : place;
  return right < 0 && right < -room ? -room : right;
}
