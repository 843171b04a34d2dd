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
  /** Empty if the carving hasn't been made yet. */
  showImg: string;
  lv: number;
  star: number;
  /** True if the carving is UNLOCKED. */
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
  /** 0 until it has been made. */
  lv: number;
  /** Time of the next payment, in the time of `timer`. */
  nextEarn: number;
}

const TICK_MS = 60;

/** The nine carvings: their levels, and the coins that they earn while the game runs. */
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

  /** Number of carvings in the two best grades. */
  get green(): number {
    return this.#works.filter(({ lv }) => lv >= 4).length;
  }

  /** The id of the last unlocked carving. */
  get maxId(): number {
    return this.#works.findLast(({ id }) => this.getGoodsShowInfo2Lock(id))!.id;
  }

  /** Levels are only ever raised. */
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

  /** True if the carving is UNLOCKED. */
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

  /** Only one payment is made, however much time has passed since the last tick. */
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
