import { clamp, type Point } from "#engine/math";
import { bump, pool, StageImage, StageNode, stage } from "#engine/stage";
import { COIN_POOL, coinRandom, FlyCoinItem } from "./fly-coin-item";

const FlyCoinConfig = { zOrder: 1002, maxCount: 10, ani1Rudis: 200 };

/** For all options, 0 counts as not set. */
export interface FlyCoinOptions {
  x?: number;
  y?: number;
  toX?: number;
  toY?: number;
  count?: number;
  singleScale?: number;
  singleScaleX?: number;
  singleScaleY?: number;
  singleSkin?: string;
  singleWidth?: number;
  singleHeight?: number;
  /** Type of animation. Only 1 exists. */
  ani?: number;
  /** Whether to remove coins that are left of the previous burst. */
  clear?: boolean;
}

/**
 * Creates bursts of coins that fly to the icon of the counter that was added last, or to the corner of the stage if
 * there is none.
 */
export class FlyCoinAnimator {
  protected readonly root = stage.addChild(new StageNode("flyingCoins"));

  #icons: StageNode[] = [];
  #burst: StageImage[] = [];

  constructor(private readonly single: { skin: string; width: number; height: number }) {
    this.root.zOrder = FlyCoinConfig.zOrder;
  }

  addPanel(icon: StageNode): void {
    this.#icons.push(icon);
  }

  removePanel(icon: StageNode): void {
    this.#icons = this.#icons.filter((other) => other !== icon);
  }

  playAni({ x, y, toX, toY, count, ani, clear, ...look }: FlyCoinOptions = {}): void {
    if (clear) for (const coin of this.#burst) coin.removeFromParent();
    this.#burst = [];
    if (ani && ani !== 1) return;
    const coins = clamp(count || FlyCoinConfig.maxCount, 1, FlyCoinConfig.maxCount);
    const target = { x: toX || this.counterPlace.x, y: toY || this.counterPlace.y };
    const speed = () => (FlyCoinConfig.ani1Rudis / 10) * (0.5 + coinRandom());
    this.#burst = Array.from({ length: coins }, (_, index) => {
      const angle = (2 * Math.PI * index) / coins;
      const coin = pool.take(COIN_POOL, () => this.#createCoin());
      this.#applyLook(coin, look);
      coin.setPosition(x || stage.width / 2, y || stage.height / 2);
      coin.getScript(FlyCoinItem)!.launch({ x: Math.sin(angle) * speed(), y: Math.cos(angle) * speed() }, target);
      return this.root.addChild(coin);
    });
  }

  /** The position of the icon to which coins fly by default. */
  get counterPlace(): Point {
    const icon = this.#icons.at(-1);
    return icon?.parent?.toStage(icon) ?? { x: 0, y: 0 };
  }

  #createCoin(): StageImage {
    const coin = new StageImage("coin");
    coin.sprite.sizing = "node";
    coin.setPivot(0.5, 0.5, true);
    coin.addScript(FlyCoinItem, { onLanded: () => this.#onLanded() });
    return coin;
  }

  #applyLook(coin: StageImage, look: FlyCoinOptions): void {
    const { skin, width, height } = this.single;
    const [scaleX, scaleY] = [look.singleScaleX, look.singleScaleY].map((scale) => scale || look.singleScale || 1);
    coin.skin = look.singleSkin || skin;
    coin.setSize((look.singleWidth || width) * scaleX, (look.singleHeight || height) * scaleY);
  }

  #onLanded(): void {
    const icon = this.#icons.at(-1);
    if (icon) bump(icon);
  }
}
