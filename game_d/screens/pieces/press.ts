import { keepTouchArea, Script, type StageImage, type StageNode } from "#engine/stage";
import { ease, stopTweens, tween } from "#engine/time";
import { GlobalData, Sound } from "../../global";

const [DOWN, UP] = [0.06, 0.12];
const DEEPEST_BREATH = 0.05;

/** Animates a button while it is pressed: the face of a tile moves down, all others shrink a little. */
export class Press extends Script<StageImage> {
  /** Path of the tile's picture without extension, and how far its face moves down. */
  tile: { path: string; drop: number } | null = null;
  /** Change of the scale in each frame, for buttons that pulse. */
  breath = 0;
  /** From 0 (released) to 1 (pressed). */
  depth = 0;

  #breathed = 0;
  #dropped = 0;

  get #share(): number {
    return 1 - this.depth * (this.tile ? 0.02 : 0.09);
  }

  override onBuilt(): void {
    keepTouchArea(this.node, () => this.#share);
  }

  override onMouseDown(): void {
    this.#move(1, DOWN);
  }

  override onMouseUp(): void {
    this.#move(0, UP);
  }

  override onDisable(): void {
    stopTweens(this);
    this.depth = 0;
    this.#dropFace();
  }

  override update(dt: number): void {
    this.#breathed = (this.#breathed + this.breath * dt * 60) % (2 * DEEPEST_BREATH);
    const swell = DEEPEST_BREATH - Math.abs(this.#breathed - DEEPEST_BREATH);
    const scale = (1 + swell) * this.#share;
    if (scale !== this.owner.scaleX) this.owner.setScale(scale);
    this.#dropFace();
  }

  #move(depth: number, seconds: number): void {
    stopTweens(this);
    // Makes even the shortest tap visible.
    this.depth = Math.max(this.depth, 0.5);
    tween<Press>(this).to(seconds, { depth }, { easing: ease.quadIn }).start();
  }

  #dropFace(): void {
    const dropped = this.depth > 0.25 ? (this.tile?.drop ?? 0) : 0;
    if (dropped === this.#dropped) return;
    for (const child of this.owner.children) child.y += dropped - this.#dropped;
    this.#dropped = dropped;
    if (this.tile) this.owner.skin = `${this.tile.path}${dropped ? "-down" : ""}.png`;
  }
}

/** Calls `act` on a click, with the button sound. Clicks are ignored while `isBusy` returns true. */
export function onTap(button: StageNode, act: () => unknown, isBusy?: () => boolean): void {
  button.on("click", null, () => {
    if (isBusy?.()) return;
    GlobalData.soundManage(Sound.button);
    act();
  });
}

/** Shakes a button that can't be used at the moment. */
export function shakeHead(button: StageNode): void {
  stopTweens(button);
  const shake = tween(button);
  for (const rotation of [-5, 4, -2.5, 0]) shake.to(0.06, { rotation }, { easing: ease.sineInOut });
  shake.start();
}
