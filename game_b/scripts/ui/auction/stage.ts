import { Label, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { type ComponentBase, Core, type ItemRow, Util } from "../../core";

const TALK_SIZE = 31;
const CALL_SIZE = 50;
const FLIGHT_SECONDS = 0.38;

/**
 * Everything in the auction hall except the seats: the auctioneer with his texts and hammer, the item, and the light.
 */
export class Stage {
  readonly #rc: ComponentBase["rc"];
  readonly #auctioneer: Skeleton;
  readonly #icon: Sprite;

  constructor(private readonly page: ComponentBase) {
    this.#rc = page.rc;
    this.#auctioneer = this.#rc.get("roleSkel", Skeleton);
    this.#icon = this.#rc.get("iconSp", Sprite);
  }

  present({ Icon }: ItemRow): void {
    Util.loadBundleSpFr(this.#icon, `publicRes/img/itemIcon/${Icon}`);
    Util.popAct([this.#icon.node]);
  }

  say(words: string): void {
    this.#write(words, TALK_SIZE, 0.85);
  }

  /** Shows a short text in large letters. */
  call(words: string): void {
    this.#write(words, CALL_SIZE, 1.3);
  }

  /** Animates the auctioneer while he speaks. */
  talk(): void {
    const seconds = this.#auctioneer.play("idle2", true);
    this.page.unschedule(this.rest);
    this.page.scheduleOnce(this.rest, seconds);
  }

  readonly rest = (): void => {
    this.#auctioneer.play("idle1", true);
  };

  /** Darkens everything except the stage. `opacity` is from 0 to 255. */
  hush(opacity: number): void {
    const dark = this.#rc.get("hushNd");
    stopTweens(dark);
    tween(dark).to(0.4, { opacity }).start();
  }

  /** Plays the hammer animation. Returns its duration in seconds. */
  knock(onHit: () => void): number {
    this.page.unschedule(this.rest);
    this.#auctioneer.onEvent = ({ name }) => {
      if (name !== "knock") return;
      this.#hit();
      onHit();
    };
    return this.#auctioneer.play("play");
  }

  /** Moves the sold item to its new owner. */
  carryTo(owner: Node): void {
    const gone = this.#rc.get("soldSp", Sprite);
    const { node } = gone;
    gone.frame = this.#icon.frame;
    this.#icon.frame = null;
    const from = Util.convertToNodeSpace(this.#icon.node, node.parent!);
    const { x, y } = Util.convertToNodeSpace(owner, node.parent!);
    stopTweens(node);
    node.active = true;
    node.setPosition(from.x, from.y);
    node.setScale(1);
    tween(node)
      .to(FLIGHT_SECONDS, { x, y, ...scaled(0.3) }, { easing: ease.quadIn })
      .call(() => {
        node.active = false;
      })
      .start();
  }

  #write(words: string, size: number, startScale: number): void {
    const label = this.#rc.get("dialogLb", Label);
    label.style = { ...label.style, size };
    label.text = words;
    Util.logoScaleAct(this.#rc.get("dialogNd"), { startScale, time: 0.2 });
  }

  #hit(): void {
    Core.audio2.playSound("auction/audio/hammer");
    const bang = this.#rc.get("bangNd");
    bang.opacity = 255;
    const fade = () => Util.fadeOutAct(bang, { time: 0.2 });
    Util.logoScaleAct(bang, { startScale: 0.3, time: 0.14, completeCb: fade });
    Util.shakeEffectAct(this.#rc.get("stageNd"), { duration: 0.18 });
    this.hush(0);
  }
}
