/*
 * Moves one stone through three pages that are only groups of nodes switched on and off. Buying
 * generates the stone from a seed code and keeps a snapshot of it; selling fills the jade item
 * from that snapshot, not from the live stone. Page changes go through `#turnTo`, which also
 * decides whether the stone can be edited. The nodes and components are bound from outside and may
 * be null, so the methods check for those they need.
 */
import type { Frame } from "#engine/draw";
import { Component, type Node, registerComponent } from "#engine/node";
import { clock, random } from "#engine/time";
import type { KeltoMask } from "../mask";
import { hashSeed, type KeltoStone, type StoneData } from "../stone";
import { type KeltoJadeItem, valueOfPieces } from "./kelto-jade-item";

export enum KeltoPage {
  BUY,
  PROCESS,
  SELL,
}

/** Runs buying, scraping and selling in a single scene, with simple nodes as panels. Nothing is saved. */
export class KeltoSceneController extends Component {
  stone: KeltoStone | null = null;
  mask: KeltoMask | null = null;
  jadeItem: KeltoJadeItem | null = null;
  stoneRoot: Node | null = null;
  jadeRoot: Node | null = null;
  buyPanel: Node | null = null;
  processPanel: Node | null = null;
  sellPanel: Node | null = null;
  jadeShapes: Frame[] = [];
  /** Number of colour pieces that the item shows, 1 to 16. */
  sellTopN = 3;
  /** Progress needed before the stone can be sold, used when there is no mask. */
  sellThreshold = 0.6;

  #page = KeltoPage.BUY;
  /**
   * Set by `enterProcess` and kept afterwards, so it still describes the last stone when the page
   * returns to buying.
   */
  #currentStone: StoneData | null = null;
  #currentShape: Frame | null = null;

  static seedOf(seedCode: string): number {
    return hashSeed(seedCode);
  }

  get page(): KeltoPage {
    return this.#page;
  }

  get currentStone(): StoneData | null {
    return this.#currentStone;
  }

  get currentShape(): Frame | null {
    return this.#currentShape;
  }

  get processProgress(): number {
    return this.mask?.fillRate ?? 0;
  }

  /**
   * With a mask, its own verdict counts and `sellThreshold` is not consulted. `enterSell` doesn't
   * ask for this, so callers that want the rule must check it first.
   */
  get canSell(): boolean {
    return this.mask ? this.mask.isFillComplete : this.processProgress >= this.sellThreshold;
  }

  /**
   * Counts all colour pieces of the stone, whereas `jadeItemValue` counts only those that the item
   * was given.
   */
  get stoneFullValue(): number {
    return valueOfPieces(this.#currentStone?.ses ?? []);
  }

  get jadeItemValue(): number {
    return this.jadeItem?.value ?? 0;
  }

  override onLoad(): void {
    this.enterBuy();
  }

  enterBuy(): void {
    this.#turnTo(KeltoPage.BUY);
  }

  /**
   * The code joins the wall time and a random number below 1,000,000, both in base 36, so that two
   * purchases at the same moment still tend to differ.
   */
  buyRandom(quality: number): void {
    this.enterProcess(clock.wallTime.toString(36) + Math.floor(random() * 1e6).toString(36), quality);
  }

  buyByCode(seedCode: string, quality: number): void {
    this.enterProcess(seedCode, quality);
  }

  /**
   * Generates the stone and opens the scraping page. Without a stone or a mask it logs an error
   * and stays on the present page.
   */
  enterProcess(seedCode: string, quality: number): void {
    const { stone, mask } = this;
    if (!stone || !mask) {
      console.error("[KeltoSceneController] stone / mask 未绑定");
      return;
    }
    // A stone gets its asset pools only when it is first active, and can't be generated before.
    if (this.stoneRoot) this.stoneRoot.active = true;
    // The seed and quality must be in place before `doReset` generates the stone from them.
    // `Object.assign` returns the stone itself, which allows the chained call.
    Object.assign(stone, { seedCode, quality }).doReset();
    this.#currentStone = stone.snapshot;
    // A mask that the stone already has is kept.
    stone.mask ??= mask;
    this.#turnTo(KeltoPage.PROCESS);
  }

  /**
   * An index outside `jadeShapes` still opens the page, with `currentShape` null and the item in
   * its former shape. The item is filled before its root is turned on.
   */
  enterSell(shapeIndex = 0): void {
    if (!this.#currentStone || !this.jadeItem) {
      console.warn("[KeltoSceneController] 没有当前石头或 jadeItem 未绑定");
      return;
    }
    this.#fillItem(this.jadeShapes[shapeIndex] ?? null);
    this.#turnTo(KeltoPage.SELL);
  }

  /**
   * Unlike `enterSell`, this ignores an unknown index, so the present shape stays.
   */
  switchShape(shapeIndex: number): void {
    const shape = this.jadeShapes[shapeIndex];
    if (this.#page === KeltoPage.SELL && shape) this.#fillItem(shape);
  }

  #fillItem(shape: Frame | null): void {
    const item = this.jadeItem;
    if (!item || !this.#currentStone) return;
    this.#currentShape = shape;
    if (shape) item.shape = shape;
    // Refilling from the same snapshot means that a new shape changes neither the pieces nor the
    // value while `sellTopN` stays the same.
    item.setFromStone(this.#currentStone, this.sellTopN);
  }

  /**
   * The stone takes edits only on the processing page. Each node in the list belongs to one page
   * and is hidden on the other two; unbound nodes are passed over.
   */
  #turnTo(page: KeltoPage): void {
    this.#page = page;
    if (this.stone) this.stone.editable = page === KeltoPage.PROCESS;
    const shownOn: [Node | null, KeltoPage][] = [
      [this.buyPanel, KeltoPage.BUY],
      [this.stoneRoot, KeltoPage.PROCESS],
      [this.processPanel, KeltoPage.PROCESS],
      [this.jadeRoot, KeltoPage.SELL],
      [this.sellPanel, KeltoPage.SELL],
    ];
    for (const [node, itsPage] of shownOn) if (node) node.active = page === itsPage;
  }
}

registerComponent("KeltoSceneController", KeltoSceneController);
