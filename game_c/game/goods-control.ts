import { clamp } from "#engine/math";
import { timer } from "#engine/stage";
import { Fw } from "../framework";
import { workPicture } from "./addresses";
import { GameEvent } from "./names";
import { readGoodsLevels, writeGoodsLevels } from "./saves";
import { GoodsTable } from "./tables/goods-table";

export interface GoodsShowInfo {
  id: number;
  mean: string;
  /** Empty for a work that is not yet made. */
  showImg: string;
  lv: number;
  star: number;
  /** True when the work is UNLOCKED. */
  lock: boolean;
}

export interface GoodsMeshInfo {
  id: number;
  mesh: string;
  maskMesh: string;
  texRate: number;
}

interface Work {
  id: number;
  /** 0 until it is made. */
  lv: number;
  /** On the timer. */
  nextEarn: number;
}

const TICK_MS = 60;

/** The nine works: their levels, and the coins that they pay from the first use of this on. */
export class GoodsControl {
  static #instance?: GoodsControl;

  static get I(): GoodsControl {
    GoodsControl.#instance ??= new GoodsControl();
    return GoodsControl.#instance;
  }

  readonly #works: Work[];

  constructor() {
    this.#works = [...readGoodsLevels()].map(([id, lv]) => ({ id, lv, nextEarn: timer.now + periodOf({ id, lv }) }));
    timer.every(TICK_MS, this, this.#pay);
  }

  get star(): number {
    return this.#works.reduce((total, { lv }) => total + lv, 0);
  }

  /** Works of the two finest grades. */
  get green(): number {
    return this.#works.filter(({ lv }) => lv >= 4).length;
  }

  /** The last work that is unlocked. */
  get maxId(): number {
    return this.#works.findLast(({ id }) => this.getGoodsShowInfo2Lock(id))!.id;
  }

  /** A level never falls. */
  updateGoodsLv(id: number, lv: number): void {
    const work = this.#work(id);
    if (lv <= work.lv) return;
    work.lv = lv;
    work.nextEarn = timer.now + periodOf(work);
    writeGoodsLevels(this.#works);
    Fw.emit(GameEvent.StarChange);
  }

  getGoodsShowInfo(id: number): GoodsShowInfo {
    const [{ mean, mesh }, { lv }] = [GoodsTable[id], this.#work(id)];
    return { id, mean, showImg: lv ? workPicture(mesh, lv) : "", lv, star: lv, lock: this.getGoodsShowInfo2Lock(id) };
  }

  getGoodsShowInfo2Lv(id: number): number {
    return this.#work(id).lv;
  }

  getGoodsShowInfo2Star(id: number): number {
    return this.#work(id).lv;
  }

  getGoodsShowInfo2Mean(id: number): string {
    return GoodsTable[id].mean;
  }

  getGoodsShowInfo2EarnProgress(id: number): number {
    const work = this.#work(id);
    return clamp(1 - (work.nextEarn - timer.now) / periodOf(work), 0, 1);
  }

  /** True when the work is UNLOCKED. */
  getGoodsShowInfo2Lock(id: number): boolean {
    return this.star >= GoodsTable[id].unlockStar;
  }

  getGoodsMeshInfo(id: number): GoodsMeshInfo {
    const { mesh, texRate } = GoodsTable[id];
    return { id, mesh, maskMesh: `mask_${mesh}`, texRate };
  }

  getGoodsMeshInfo2TexRate(id: number): number {
    return GoodsTable[id].texRate;
  }

  getGoodsMeshInfo2Price(id: number, lv: number): number {
    return GoodsTable[id].lvConf[lv].price;
  }

  #work(id: number): Work {
    return this.#works[id - 1];
  }

  /** Time that has passed without ticks isn't paid back. */
  #pay(): void {
    const { now } = timer;
    for (const work of this.#works) {
      if (work.lv === 0 || work.nextEarn >= now) continue;
      const { cd, earn } = GoodsTable[work.id].lvConf[work.lv];
      work.nextEarn = now + cd;
      Fw.state.coin += earn;
      Fw.emit(GameEvent.GoodsEarn + work.id, earn);
    }
  }
}

function periodOf({ id, lv }: Pick<Work, "id" | "lv">): number {
  return (GoodsTable[id].lvConf[lv] ?? GoodsTable[id]).cd;
}
