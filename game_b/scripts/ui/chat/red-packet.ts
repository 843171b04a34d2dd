import { Label, Particles } from "#engine/draw";
import { Component } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { type ChatRow, COIN_TYPE, Core, GameUtil, Util } from "../../core";
import { isTaken, take } from "./chat-line";

const OPENING_SECONDS = 0.6;

/** Makes a money card tappable: the player gets the money after watching a video. */
export class RedPacket extends Component {
  line!: ChatRow;
  amount = 0;
  /** Called when the packet has opened. */
  onPaid?: () => unknown;

  override onLoad(): void {
    const { node } = this;
    this.#cover.active = true;
    Util.shakeAct(this.#packet);
    Util.addTouchEvent(node, {
      onTouchStart: () => !isTaken(this.line) && Util.btnDownAct(node),
      onTouchCancel: () => Util.btnUpAct(node),
      onTouchEnd: () => {
        Util.btnUpAct(node);
        this.#ask();
      },
    });
  }

  get #cover() {
    return this.node.getChildByName("maskNd")!;
  }

  get #packet() {
    return this.#cover.getChildByName("packet")!;
  }

  #ask(): void {
    if (isTaken(this.line)) return;
    GameUtil.watchAd("收取npc的红包", () => {
      if (!take(this.line)) return;
      Core.coin.modify(COIN_TYPE.gold, this.amount, { flyFromNode: this.#cover, flyNum: 10 });
      this.#open();
    });
  }

  #open(): void {
    this.node.getChildByName("descLb")!.getComponent(Label)!.text = "已被接收";
    this.node.getChildByName("sparks")!.getComponent(Particles)!.play();
    tween(this.#packet).to(0.16, scaled(1.7), { easing: ease.backOut }).start();
    Util.fadeOutAct(this.#cover, { time: 0.3 });
    this.scheduleOnce(() => this.onPaid?.(), OPENING_SECONDS);
  }
}
