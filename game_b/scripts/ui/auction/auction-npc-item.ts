import { Label, Sprite } from "#engine/draw";
import { stopTweens, tween } from "#engine/time";
import { ComponentBase, Util } from "../../core";

/** The portrait that is the player's. */
const PLAYER = 2;
const SIGN_SECONDS = 2;
const SHAKE = { time: 0.04, angle: 10, times: 3 };

/** A look of the face; the calm one has the plain portrait. */
type Mood = "_npcIcon" | "eager" | "glad";

/** One of the hall's eight seats. */
export class AuctionNpcItem extends ComponentBase<{ spfrId: number } | undefined> {
  /** From 1 to 8. */
  id = 0;
  /** The player sits here. */
  bSelf = false;

  override initNode(): void {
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

  /** A bid. */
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

  /** Whether the highest bid came from here. */
  showLead(leads: boolean): void {
    this.rc.get("leadNd").active = leads;
  }

  /** The hammer fell for this seat. */
  rejoice(): void {
    this.#look("glad");
    this.unschedule(this.hideSign);
    this.scheduleOnce(this.hideSign, SIGN_SECONDS);
    const { y } = this.node;
    stopTweens(this.node);
    tween(this.node)
      .to(0.14, { y: y + 22 })
      .to(0.14, { y })
      .repeat(2)
      .start();
  }

  #look(mood: Mood): void {
    const face = this.rc.get("npcSp", Sprite);
    if (this.data) Util.loadBundleSpFr(face, `auction/img/${mood}/icon_${this.data.spfrId}`);
  }
}
