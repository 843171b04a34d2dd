import { Skeleton } from "#engine/figures";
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

/** Where one searches for things, once for free, or longer for a video. */
export abstract class FindsPage extends ComponentBase {
  override bCoverScreen = true;
  /** No search is on. */
  bFinishPlaySkel = true;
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
    this.onSearched();
    this.#reward = undefined;
    this.bFinishPlaySkel = true;
    this.scheduleOnce(() => this.bFinishPlaySkel && finds.clear(), FINDS_GO);
    return true;
  }
}
