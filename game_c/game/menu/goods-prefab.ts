import { middle, text } from "#engine/layout";
import { bump, pool, Script, type StageImage, type StageLabel, stage, timer, tweenTo, type View } from "#engine/stage";
import { ease, scaled } from "#engine/time";
import { Fw } from "../../framework";
import { workPicture } from "../addresses";
import { GoodsControl } from "../goods-control";
import { GameEvent } from "../names";
import { RIMMED, shakeHead, spring, throwSparks } from "../pieces";
import { GoodsTable } from "../tables/goods-table";
import { buyBatch } from "./start-play";

export const STARS = [1, 2, 3, 4, 5];
export const starPicture = (isLit: boolean) => `resources/goodsview/img_goods_star${isLit ? "" : "_off"}.png`;

const TIP_POOL = "tips_earn";

/** What each card showed when the menu was last open. Changes since then are animated. */
const lastSeen = new Map<number, Shown>();

interface Shown {
  lv: number;
  isUnlocked: boolean;
}

/** Where and how large a finished carving was shown last: the stage position of its foot, and its scale. */
const ON_CLOTH = { x: 375, y: 835, scale: 3 };
/** Times since the menu has opened: a new carving lands, its stars appear, locks fall. */
const [LANDS_MS, STARS_MS, LOCKS_MS] = [640, 900, 2000];

/** One compartment of the cabinet, with its carving, description and stars. A tap buys stones for that carving. */
export class GoodsPrefab extends Script {
  goodsId = 1;
  tipsEarnPrefab!: View;

  override onEnable(): void {
    this.#refresh();
    Fw.on(GameEvent.StarChange, this, this.#refresh);
    Fw.on(GameEvent.GoodsEarn + this.goodsId, this, this.#tipsEarn);
    if (this.goodsId === Fw.state.selectGoodsId) this.#pulse();
  }

  override onClick(): void {
    const { owner, goodsId } = this;
    if (owner.at("lock").visible) {
      shakeHead(owner.at("lock"));
      Fw.sound.playSound("refusal");
      bump(owner.parent!.at("StarShow/icon"), 1.5);
      Fw.platform.msg("暂未达到解锁条件");
      return;
    }
    buyBatch(goodsId, owner);
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  #refresh(): void {
    this.#show();
    this.#showWhatIsNew();
  }

  #show(): void {
    const { owner } = this;
    const { lv, showImg, lock: isUnlocked } = GoodsControl.I.getGoodsShowInfo(this.goodsId);
    owner.alpha = lv > 0 ? 1 : 0.75;
    for (const name of ["icon", "shadow"]) owner.at<StageImage>(name).skin = showImg;
    // The silhouette of a carving that hasn't been made yet.
    for (const name of ["rim", "hollow"])
      owner.at<StageImage>(name).skin = lv > 0 ? "" : workPicture(GoodsTable[this.goodsId].mesh, 1);
    for (const name of ["idBg", "sheen", "jadeLight"]) owner.at(name).visible = lv > 0;
    owner.at("jadeLight").alpha = 0.1 + 0.09 * lv;
    owner.at("id").visible = lv === 0;
    for (const name of ["add", "addLight"]) owner.at(name).visible = lv === 0 && isUnlocked;
    // The start button, which glows in the same rhythm, buys stones for the last unlocked carving.
    owner.at("next").visible = lv > 0 && this.goodsId === GoodsControl.I.maxId;
    owner.at("lock").visible = lv === 0 && !isUnlocked;
    owner.at("coin").visible = lv > 0 || isUnlocked;
    for (const count of STARS) owner.at<StageImage>(`star${count}`).skin = starPicture(count <= lv);
  }

  #showWhatIsNew(): void {
    const { lv, lock: isUnlocked } = GoodsControl.I.getGoodsShowInfo(this.goodsId);
    const seen = lastSeen.get(this.goodsId) ?? { lv, isUnlocked };
    lastSeen.set(this.goodsId, { lv, isUnlocked });
    if (lv > seen.lv) this.#bringHome(seen.lv, lv);
    else if (isUnlocked && !seen.isUnlocked) this.#dropLock();
  }

  /** A new carving flies from the cloth, where it was finished, into its compartment. */
  #bringHome(oldLevel: number, lv: number): void {
    const { owner } = this;
    const [arriving, icon] = [owner.parent!.at<StageImage>("arriving"), owner.at<StageImage>("icon")];
    const own = [icon, owner.at("shadow")];
    for (const part of own) part.visible = false;
    arriving.skin = icon.skin;
    arriving.visible = true;
    arriving.setScale(ON_CLOTH.scale);
    arriving.setPosition(ON_CLOTH.x, ON_CLOTH.y - owner.parent!.y);
    const [x, y] = [owner.x - owner.width / 2 + icon.x, owner.y - owner.height / 2 + icon.y];
    tweenTo(arriving, { x, y, ...scaled(1) }, LANDS_MS - 120, { delay: 120, easing: ease.cubicIn });
    timer.after(LANDS_MS, this, () => {
      for (const part of own) part.visible = true;
      arriving.visible = false;
      Fw.sound.playSound("workOnShelf");
      bump(icon, 1.2);
      throwSparks(owner.at("sparks"), 16 + 8 * lv);
    });
    this.#lightStars(STARS.slice(oldLevel, lv));
  }

  #lightStars(newStars: number[]): void {
    for (const [index, count] of newStars.entries()) {
      const star = this.owner.at<StageImage>(`star${count}`);
      star.skin = starPicture(false);
      timer.after(STARS_MS + 180 * index, this, () => {
        star.skin = starPicture(true);
        bump(star, 2.4);
        bump(this.owner.parent!.at("StarShow/icon"));
        Fw.sound.playSound("star");
      });
    }
  }

  /** Shows a falling padlock. The card itself is already unlocked. */
  #dropLock(): void {
    const lock = this.owner.at("fallingLock");
    lock.visible = true;
    spring(this.owner.at("add"), LOCKS_MS + 400);
    timer.after(LOCKS_MS, this, () => {
      this.#playDelayedSound("lockOpens");
      throwSparks(this.owner.at("sparks"), 12);
      tweenTo(lock, { shiftY: 80, rotation: 35, alpha: 0 }, 420, { easing: ease.backIn });
    });
  }

  /** Delays the sound by the card's position, since the same sound from all cards at once would be too loud. */
  #playDelayedSound(name: string): void {
    timer.after((this.goodsId - 1) * 55, this, () => Fw.sound.playSound(name));
  }

  #pulse(): void {
    const { owner } = this;
    owner.zOrder = 1;
    // Cards at the side grow towards the middle, to stay on the screen.
    const shiftX = (stage.width / 2 - owner.x) * 0.1;
    tweenTo(owner, { ...scaled(1.2), shiftX }, 300, { easing: ease.elasticInOut });
    tweenTo(owner, { ...scaled(1), shiftX: 0 }, 600, { delay: 300, easing: ease.elasticInOut });
  }

  #tipsEarn(amount: number): void {
    const { owner } = this;
    const tip = pool.take(TIP_POOL, () => this.tipsEarnPrefab.create() as StageLabel);
    const onComplete = () => {
      tip.removeFromParent();
      pool.put(TIP_POOL, tip);
    };
    this.#playDelayedSound("coin");
    bump(owner.at("icon"), 1.05);
    tip.text = `${amount}`;
    tip.alpha = 1;
    tip.setPosition(owner.x, owner.y);
    owner.parent!.addChild(tip);
    tweenTo(tip, { alpha: 0 }, 240, { delay: 740 });
    tweenTo(tip, { y: owner.y - owner.height / 2 }, 1000, { easing: ease.circOut, onComplete });
  }
}

export const tipsEarnPrefab = () => text("TipsEarnPrefab", "", RIMMED, { ...middle(0, 0), pivot: [0.5, 0.2], z: 2 });
