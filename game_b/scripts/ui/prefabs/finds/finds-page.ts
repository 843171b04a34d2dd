import { Skeleton } from "#engine/figures";
import { COMMAND_TYPE, ComponentBase, Core, GameUtil, type Message, type OwedReward, Util } from "../../../core";
import { Finds } from "./finds";

interface Search {
  /** The drawn items. */
  rows: readonly { ItemId: number }[];
  /** The key of the skeleton that searches, and its animation. */
  skel: string;
  animation: string;
  /** How often the animation is played. It has the events "swing" and "blow". */
  rounds: number;
  /** Called when the player takes the items. */
  closeCb?: () => unknown;
}

/** Seconds until the items are hidden, when the reward dialog covers them. */
const FINDS_GO = 0.3;

/** Base of pages on which the player searches for items: once for free, or longer after a video. */
export abstract class FindsPage extends ComponentBase {
  override bCoverScreen = true;
  /** False while a search animation runs. */
  bFinishPlaySkel = true;
  /** Number of searches since the page was opened. Looks and sounds vary with it. */
  protected searches = 0;
  #reward?: OwedReward;

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.releaseTask) GameUtil.renewOrderUi(this.rc.get("orderNd"), this.buildingId!);
  }

  /** If the page is closed during a search, the items are paid at once. */
  override onDestroy(): void {
    if (this.#reward) GameUtil.payReward(this.#reward);
    super.onDestroy();
  }

  /** Override these to react when a search starts and ends. */
  protected onSearch(): void {}
  protected onSearched(): void {}

  protected abstract onSwing(): void;

  /** Called for each blow. The last one reveals the items. */
  protected abstract onBlow(isLast: boolean): void;

  protected async search({ rows, closeCb, ...search }: Search): Promise<void> {
    const reward = Core.data.owe(rows.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 })));
    // After a slow video, the page may be closed or another search running: then only the reward is shown.
    if (this.node.isValid && this.bFinishPlaySkel && !(await this.#play(reward, search))) return;
    GameUtil.showReward(reward, { closeCb: () => this.node.isValid && closeCb?.() });
  }

  /** Returns false if the page was closed in the meantime. */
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
    this.onSearched();
    this.#reward = undefined;
    this.bFinishPlaySkel = true;
    this.scheduleOnce(() => this.bFinishPlaySkel && finds.clear(), FINDS_GO);
    return true;
  }
}

/** Selects an element by the number of searches, cyclically. */
export const pickInTurn = <Kind>(all: readonly Kind[], count: number): Kind => all[count % all.length];
