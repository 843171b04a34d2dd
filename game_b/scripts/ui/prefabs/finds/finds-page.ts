import { Shape } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { Color } from "#engine/math";
import { stopTweens, tween } from "#engine/time";
import { COMMAND_TYPE, ComponentBase, Core, GameUtil, type Message, type OwedReward, Util } from "../../../core";
import { Finds } from "./finds";

interface Search {
  /** What was drawn. */
  rows: readonly { ItemId: number }[];
  /** The key of the skeleton that searches, and its animation. */
  skel: string;
  animation: string;
  /** So many of these are a search. Each has the events "swing" and "blow". */
  rounds: number;
  /** As the player takes the finds. */
  closeCb?: () => unknown;
}

/** After the reward dialog has covered them. */
const FINDS_GO = 0.3;

/** The light over the scene, by search: noon, afternoon, sunset, dusk. */
const HOURS = [
  { colour: "#ffffff", opacity: 0 },
  { colour: "#ffb347", opacity: 44 },
  { colour: "#ff6f5e", opacity: 48 },
  { colour: "#5a48c8", opacity: 56 },
];

/** Where one searches for things, once for free, or longer for a video. */
export abstract class FindsPage extends ComponentBase {
  override bCoverScreen = true;
  /** No search is on. */
  bFinishPlaySkel = true;
  /** Since the page was opened. None looks and sounds like the one before. */
  protected searches = 0;
  #reward?: OwedReward;

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId!);
  }

  /** Whoever leaves during a search has the finds all the same. */
  override onDestroy(): void {
    if (this.#reward) GameUtil.payReward(this.#reward);
    super.onDestroy();
  }

  /** For pages to fill: a search begins, and is over. */
  protected onSearch(): void {}
  protected onSearched(): void {}

  protected abstract onSwing(): void;

  /** The last blow brings the finds to light. */
  protected abstract onBlow(isLast: boolean): void;

  protected async search({ rows, closeCb, ...search }: Search): Promise<void> {
    const reward = Core.data.owe(rows.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 })));
    // A slow video may end when the player has left, or searches again.
    if (this.node.isValid && this.bFinishPlaySkel && !(await this.#play(reward, search))) return;
    GameUtil.showReward(reward, { closeCb: () => this.node.isValid && closeCb?.() });
  }

  /** False if the page has gone meanwhile. */
  async #play(reward: OwedReward, { skel: key, animation, rounds }: Omit<Search, "rows">): Promise<boolean> {
    const [skel, finds] = [this.rc.get(key, Skeleton), this.rc.get("findsNd", Finds)];
    this.#reward = reward;
    this.bFinishPlaySkel = false;
    finds.hide(reward.itemDataArr);
    let blows = 0;
    skel.onEvent = ({ name }) => {
      if (name === "swing") return this.onSwing();
      const isLast = ++blows === rounds;
      if (isLast) finds.leap();
      this.onBlow(isLast);
    };
    const { time } = Util.playSkel(skel, 0, animation, true);
    this.onSearch();
    if (!(await this.wait(rounds * time))) return false;
    skel.onEvent = null;
    Util.playSkel(skel, 0, "idle", true);
    this.searches++;
    this.#passTime();
    this.onSearched();
    this.#reward = undefined;
    this.bFinishPlaySkel = true;
    this.scheduleOnce(() => this.bFinishPlaySkel && finds.clear(), FINDS_GO);
    return true;
  }

  /** While the reward dialog covers the scene. */
  #passTime(): void {
    const light = this.rc.get("hoursNd");
    const { colour, opacity } = turnOf(HOURS, this.searches);
    stopTweens(light);
    light.getComponent(Shape)!.color = Color.from(colour);
    tween(light).to(0.5, { opacity }).start();
  }
}

/** Each in its turn. */
export const turnOf = <Kind>(all: readonly Kind[], count: number): Kind => all[count % all.length];
