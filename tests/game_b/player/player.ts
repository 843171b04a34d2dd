import { Core } from "../../../game_b/scripts/core/core";
import { Dao } from "../../../game_b/scripts/core/dao";
import { BUILDING_ID, GAME_ID, ITEM_ID, ITEM_TYPE, TASK_TYPE } from "../../../game_b/scripts/core/enums";
import * as GameUtil from "../../../game_b/scripts/core/game-util";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import type { ItemPair, TaskRow } from "../../../game_b/scripts/core/tables/rows";
import { isTriggerProb, randomInt } from "../../../game_b/scripts/core/util/draws";
import { FINDS, worthOfTry } from "./finding";
import { Hands, heldItems, Stuck } from "./hands";
import { readChat, watchDialogue } from "./reading";

/** Maximum number of attempts for a task. If more are needed, the task counts as impossible. */
const MAX_ROUNDS = 1500;
const FINDS_IN_A_ROUND = 8;
/** Price of the most expensive stone that the stall always offers. */
const DEAREST_STONE = 240_000;

/**
 * Plays the story without videos: reads the chats, completes the tasks, and earns the gold for them. It uses only the
 * rules and takes half a second, so changes of the tables can be tested with many random seeds. `tests/game_b/story`
 * plays the real pages.
 */
export class Player {
  readonly hands = new Hands();
  #rounds = 0;
  #task?: TaskRow;

  /** `habit` is what the player also does, before each step of the story. */
  constructor(private readonly habit?: (hands: Hands) => void) {}

  playStory(): void {
    GameUtil.initDialogueData();
    try {
      while (this.#goOn());
    } catch (error) {
      if (error instanceof Stuck) error.message += `, at task ${this.#task?.TaskId} ${this.#task?.Title}`;
      throw error;
    }
  }

  #goOn(): boolean {
    this.habit?.(this.hands);
    const dialogue = Core.data.get(DATA_NAME.dialogueDataArr).at(-1);
    const chat = GameUtil.getUnfinishedChat();
    const task = Core.config.getTaskConfig(GameUtil.getUnfinishedTask()?.taskId);
    if (dialogue && !dialogue.bFinished) watchDialogue(dialogue, this.hands);
    else if (chat && readChat(chat, this.hands)) return true;
    else if (task) this.#workOn(task);
    else return false;
    return true;
  }

  #workOn(task: TaskRow): void {
    this.#rounds = task === this.#task ? this.#rounds + 1 : 0;
    this.#task = task;
    if (this.#rounds > MAX_ROUNDS) throw new Stuck("no end in sight");
    const isToBring = task.type !== TASK_TYPE.buyBuild && task.type !== TASK_TYPE.clickBuild2;
    const missing = GameUtil.getTaskItemProgressArr().find((item) => item.currItemNum < item.needItemNum);
    if (isToBring && missing) this.#obtain(missing.itemId, missing.needItemNum - missing.currItemNum);
    else this.#finish(task);
  }

  #finish(task: TaskRow): void {
    const { hands } = this;
    const [value = 0] = Array.isArray(task.Value) ? task.Value : [];
    switch (task.type) {
      case TASK_TYPE.merchant:
        hands.deliver(Core.config.getMerchantIndentConfig(task.IndentId)!, true);
        break;
      case TASK_TYPE.giveHxlItem:
        hands.handOverAtHome();
        break;
      case TASK_TYPE.buyBuild:
        this.#buyBuilding(task);
        break;
      case TASK_TYPE.buyHouseProperty:
        this.#buyHome(value);
        break;
      case TASK_TYPE.goSomeBuild:
        hands.goTo(task.BuildId);
        break;
      case TASK_TYPE.clickBuild:
      case TASK_TYPE.clickBuild2:
        hands.tap(task.BuildId);
        break;
      case TASK_TYPE.subItem:
      case TASK_TYPE.game:
        this.#play(task.GameId, value);
        break;
      default:
        // The player has everything, but the task only finishes when another item is obtained.
        this.#earn();
    }
  }

  /** Makes one attempt to get an item. If that is random, more may be needed. */
  #obtain(itemId: number | undefined, count: number): void {
    const { hands } = this;
    const item = Core.config.getItem(itemId);
    if (!item) hands.find(this.#task!.BuildId);
    else if (itemId === Dao.goldId) this.#earn(hands.gold + count);
    else if (itemId === ITEM_ID.board) hands.pickUpBoard();
    else if (item.BuildId === BUILDING_ID.jadeSlicing) this.#cutStone();
    else if (item.BuildId === BUILDING_ID.jadeSculpture) hands.carve(modelOf(item.ItemId));
    else if (FINDS.has(item.BuildId)) hands.find(item.BuildId);
    else if (this.#canPay(item.Cost)) item.BuildId === BUILDING_ID.jade ? hands.buyStone(item) : hands.buy(item);
  }

  #cutStone(): void {
    const stone = heldItems().find(([itemId]) => Core.config.getItem(itemId)?.Type === ITEM_TYPE.jade);
    if (stone) this.hands.cut(stone[0]);
    else if (this.#canPay(DEAREST_STONE)) this.hands.buyStone();
  }

  #buyHome(id: number): void {
    const home = Core.config.get("Estate").find(({ EstateId }) => EstateId === id)!;
    if (this.#canPay(home.Cost)) this.hands.buyHome(home);
  }

  /** Only begging costs gold: a donation for the beggar whom the story names. */
  #play(gameId: GAME_ID, role: number): void {
    const alms = Core.config.get("Pauper").find(({ Id }) => gameId === GAME_ID.beg && Id === role)?.Cost ?? 0;
    if (this.#canPay(alms)) this.hands.play(gameId, alms);
  }

  #canPay(price: number): boolean {
    this.#earn(price);
    return this.hands.gold >= price;
  }

  /** Does the merchant's order first, since it pays for a part of the price. */
  #buyBuilding({ Requirement, IndentId }: TaskRow): void {
    const { hands } = this;
    const order = GameUtil.getUnfinishedMerchantIndent() && Core.config.getMerchantIndentConfig(IndentId);
    const [[, price]] = Requirement!;
    // Goods with a pace can't be obtained without a video.
    if (order?.AD_Num.every((pace) => pace === 0)) {
      const missing = order.Request.find(([itemId]) => !hands.held(itemId));
      if (missing) this.#obtain(...missing);
      else hands.deliver(order, false);
    } else if (this.#canPay(price)) hands.play(GAME_ID.buyBuild, price);
  }

  /** Finds and sells items once, unless there is enough gold. */
  #earn(goal = Infinity): void {
    const { hands } = this;
    hands.collect();
    if (hands.gold >= goal) return;
    hands.deliverRandomOrder();
    const goods = this.#goods();
    const worth = goods.reduce((sum, [itemId, count]) => sum + count * Core.config.getItem(itemId)!.Cost, 0);
    if (goods.length === 0 || hands.gold + worth < goal) this.#gather();
    hands.sell(this.#goods());
  }

  #gather(): void {
    const open = [...FINDS].filter(([id]) => GameUtil.isUnlockBuild(id, false));
    if (open.length === 0) return;
    const best = open.reduce((a, b) => (worthOfTry(a[1]) >= worthOfTry(b[1]) ? a : b));
    const [place] = isTriggerProb(0.7) ? best : open[randomInt(0, open.length - 1)];
    for (let times = 0; times < FINDS_IN_A_ROUND; times++) this.hands.find(place);
  }

  /** Items that can be sold on the street stall, and that no task or order needs. */
  #goods(): ItemPair[] {
    return heldItems().filter(([itemId]) => {
      const item = Core.config.getItem(itemId)!;
      return item.Shelving === 0 && item.Type !== ITEM_TYPE.seed && !GameUtil.isTaskItem(itemId);
    });
  }
}

const modelOf = (itemId: number) => Core.config.get("Ornament").find(({ AccId }) => AccId === itemId)!;
