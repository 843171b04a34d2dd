import { Label, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import { stopTweens, type Tween, tween } from "#engine/time";
import { ComponentBase, Util } from "../../core";

/** Id of the player's portrait. */
const PLAYER = 2;
const SIGN_SECONDS = 2;
const GRUMBLE_SECONDS = 1.2;
const SHAKE = { time: 0.04, angle: 10, times: 3 };

/** A facial expression. The neutral one uses the plain portrait. */
type Mood = "_npcIcon" | "eager" | "glad" | "sour";

/** One of the eight seats in the auction hall. */
export class AuctionNpcItem extends ComponentBase<{ spfrId: number } | undefined> {
  /** From 1 to 8. */
  id = 0;
  /** Whether this is the player's seat. */
  bSelf = false;
  #home = { x: 0, y: 0 };

  override initNode(): void {
    this.#home = { x: this.node.x, y: this.node.y };
    for (const key of ["signNd", "dialogNd", "talkSign", "selfSignNd", "leadNd"]) this.rc.get(key).active = false;
  }

  override initData(): void {
    this.id = Util.getNodeId(this.node);
    this.bSelf = this.data?.spfrId === PLAYER;
  }

  override initView(): void {
    for (const key of ["signLb", "idLb"]) this.rc.get(key, Label).text = String(this.id);
    this.rc.get("selfSignNd").active = this.bSelf;
    Util.loadBundleSpFr(this.rc.get("seatSp", Sprite), `auction/seat${this.bSelf ? "-mine" : ""}`);
    this.#look("_npcIcon");
  }

  /** Shows the sign for a bid. */
  showSign(): void {
    const [sign, words] = [this.rc.get("signNd"), this.rc.get("talkSign")];
    Util.popAct([sign], { delay: 0 });
    sign.active = words.active = true;
    stopTweens(words);
    words.angle = 0;
    const { time, angle, times } = SHAKE;
    tween(words)
      .to(time, { angle })
      .to(time, { angle: 0 })
      .to(time, { angle: -angle })
      .to(time, { angle: 0 })
      .repeat(times)
      .call(() => {
        words.active = false;
      })
      .start();
    this.#look("eager");
    this.unschedule(this.hideSign);
    this.scheduleOnce(this.hideSign, SIGN_SECONDS);
  }

  readonly hideSign = (): void => {
    this.rc.get("signNd").active = this.rc.get("talkSign").active = false;
    this.#look("_npcIcon");
  };

  /** Called when somebody else has bid more. */
  grumble(): void {
    this.hideSign();
    this.#lookFor("sour", GRUMBLE_SECONDS);
    const { x } = this.#home;
    this.#sitStill()
      .to(0.05, { x: x + 7 })
      .to(0.1, { x: x - 7 })
      .to(0.05, { x })
      .repeat(2)
      .start();
  }

  /** Called when the price of this seat's own item rises. */
  gloat(): void {
    this.#lookFor("glad", SIGN_SECONDS);
    this.#hop(12, 1);
  }

  /** An idle animation: leans forward as if to bid, mutters, or shakes the head. */
  fidget(way: number): void {
    if (this.rc.get("signNd").active) return;
    if (way === 0) {
      this.#lookFor("eager", 0.7);
      this.#hop(9, 1);
    } else if (way === 1) {
      const words = this.rc.get("talkSign");
      Util.popAct([words], { delay: 0 });
      words.active = true;
      this.#lookFor("_npcIcon", 0.9);
    } else this.#shakeHead();
  }

  /** Called when this seat leaves the item to the player. */
  giveUp(): void {
    this.#lookFor("sour", SIGN_SECONDS);
    this.#shakeHead();
  }

  /** Marks the seat with the highest bid. */
  showLead(leads: boolean): void {
    this.rc.get("leadNd").active = leads;
  }

  /** Called when this seat has won the item. */
  rejoice(): void {
    this.#lookFor("glad", SIGN_SECONDS);
    this.#hop(22, 2);
  }

  #shakeHead(): void {
    this.#sitStill().to(0.12, { angle: 4 }).to(0.24, { angle: -4 }).to(0.12, { angle: 0 }).repeat(2).start();
  }

  #hop(height: number, times: number): void {
    const { y } = this.#home;
    this.#sitStill()
      .to(0.14, { y: y + height })
      .to(0.14, { y })
      .repeat(times)
      .start();
  }

  /** Resets the seat, so that the next animation starts from its normal pose. */
  #sitStill(): Tween<Node> {
    const { node } = this;
    stopTweens(node);
    node.angle = 0;
    node.setPosition(this.#home.x, this.#home.y);
    return tween(node);
  }

  #lookFor(mood: Mood, seconds: number): void {
    this.#look(mood);
    this.unschedule(this.hideSign);
    this.scheduleOnce(this.hideSign, seconds);
  }

  #look(mood: Mood): void {
    const face = this.rc.get("npcSp", Sprite);
    if (this.data) Util.loadBundleSpFr(face, `auction/img/${mood}/icon_${this.data.spfrId}`);
  }
}
