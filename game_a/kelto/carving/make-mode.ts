import type { UiEvent } from "#engine/ui";
import { playVoice } from "../audio";
import { KeltoDebugDraw, KeltoLog, pagePerfMark } from "../debug";
import { sampleJadeLocInStone, sampleWorldPose } from "../geometry";
import { findJadeRow } from "../jade";
import { KeltoData } from "../record";
import { Guide, GuideStep } from "../screens/guide";
import { nudge } from "../screens/nudge";
import type { StoneSlot } from "../slot";
import type { CarvedJadeData } from "../store";
import type { Carving, Workshop } from "../workshop/workshop";
import { Block } from "./block";
import { FitHint } from "./fit-hint";
import { JadeList } from "./jade-list";
import { Previews } from "./previews";
import { poseAt } from "./stored-place";

/** Seconds until the stone has arrived at its place. */
const SETTLE_SECONDS = 0.25;

/** Places carvings on a skinned stone and sends them to the carver. Until then they are stored where they lie. */
export class MakeMode implements Carving {
  readonly #list: JadeList;
  readonly #previews: Previews;
  readonly #hint = new FitHint();
  /** The stone on the workbench. Its stored carvings are restored when it has arrived there. */
  #work: { slot: StoneSlot; block: Block; isRestored: boolean } | null = null;

  constructor(private readonly page: Workshop) {
    const tiles = page.m_jade_list.m_jade_list;
    this.#list = new JadeList(tiles);
    this.#previews = new Previews(page, () => this.#refresh());
    tiles.on("item-click", (_, index) => this.#spawn(index));
    page.m_send_make.onClick(this.#send, this);
    page.onClick(this.#showProblems, this);
  }

  get price(): number {
    return this.#prices.reduce<number>((sum, price) => sum + (price ?? 0), 0);
  }

  enter(slot: StoneSlot): void {
    const { page } = this;
    if (!slot.stoneComp) return;
    const work = { slot, block: new Block(slot.stoneComp, page.node), isRestored: false };
    this.#work = work;
    Guide.updateStep(GuideStep.scrape);
    pagePerfMark("fillJadeList 开始");
    this.#list.fill();
    pagePerfMark("fillJadeList 完成");
    slot.stoneComp.scheduleOnce(() => {
      if (work !== this.#work) return;
      work.isRestored = true;
      this.#restorePreviews(slot);
    }, SETTLE_SECONDS);
    this.#refresh();
    page.m_withList.selectedIndex = 1;
    Guide.scheduleRefresh();
    slot.stoneComp.playSkinnedSweep();
  }

  exit(): void {
    KeltoLog.debug("make", "exit");
    this.store();
    KeltoDebugDraw.clearAll();
    this.#work?.block.leave();
    this.#work = null;
    this.#hint.withdraw();
    this.#previews.clear();
  }

  store(): void {
    if (!this.#work?.isRestored || !this.page.isValid) return;
    const { data, stoneNode } = this.#work.slot;
    const { all } = this.#previews;
    if (data.sent || (all.length === 0 && !data.jades)) return;
    data.jades = this.#carvings.map((carving, index) => ({
      ...carving,
      loc: sampleJadeLocInStone(stoneNode, all[index].content) ?? undefined,
      size: Math.round(1000 * all[index].craftScale),
    }));
    KeltoData.save();
  }

  zoomed(ratio: number): void {
    for (const preview of this.#previews.all) preview.followStone(ratio);
    this.#refresh();
  }

  /** One price for each preview. */
  get #prices(): (number | null)[] {
    return this.#previews.all.map((preview) => this.#work?.block.priceOf(preview) ?? null);
  }

  get #carvings(): CarvedJadeData[] {
    const prices = this.#prices;
    const stoneWorld = sampleWorldPose(this.#work!.slot.stoneNode);
    return this.#previews.all.map(({ row, worldPose }, index) => ({
      type: row.type,
      price: Math.max(1, prices[index] ?? 0),
      stoneWorld,
      jadeWorld: worldPose,
    }));
  }

  get #allFit(): boolean {
    const { all } = this.#previews;
    return all.length > 0 && all.every(({ valid }) => valid);
  }

  #refresh(): void {
    if (!this.#work) return;
    const { all } = this.#previews;
    this.#work.block.judge(all);
    this.#hint.withdraw();
    if (KeltoData.inst.day === 1 && all.length === 1 && !all[0].valid && all[0].isSelected)
      this.#hint.offer(all[0], this.#work.block);
    this.page.m_send_make.enabled = this.#allFit;
    this.page.refreshPricing();
  }

  /** A tap while the stone still moves is ignored: it was meant for what was there before. */
  async #spawn(index: number): Promise<void> {
    const work = this.#work;
    const row = work?.isRestored && (await this.#list.choose(index));
    if (!row || work !== this.#work) return;
    this.#previews.add(row);
    playVoice("paper");
    this.#refresh();
  }

  /** Restores the previews that the record holds. */
  #restorePreviews({ data, stoneNode }: StoneSlot): void {
    pagePerfMark("restorePreviews 开始", `jades=${data.jades?.length ?? 0}`);
    for (const { type, loc, size } of data.jades ?? []) {
      const row = findJadeRow(type);
      const pose = poseAt(loc, stoneNode, this.page);
      if (!row) continue;
      const preview = this.#previews.add(row);
      if (pose) preview.place(size ? { ...pose, scale: (size / 1000) * this.page.zoom } : pose);
    }
    pagePerfMark("restorePreviews 完成", `previews=${this.#previews.all.length}`);
    this.#refresh();
  }

  /** Called for taps on the page: the disabled send button lets them through. Shows why nothing can be sent. */
  #showProblems({ press }: UiEvent): void {
    const { m_send_make: button, m_jade_list: list } = this.page;
    if (!this.#work || button.enabled || !press) return;
    const { x, y } = press.positionIn(button);
    if (x < 0 || y < 0 || x > button.width || y > button.height) return;
    const { all } = this.#previews;
    for (const preview of all) preview.marks.flare();
    if (all.length === 0) nudge(list.m_jade_list, { x: 0, y: -12 });
  }

  #send(): void {
    const slot = this.#work?.slot;
    if (!slot || !this.page.isWorkingOn(slot, "make")) return;
    const { all } = this.#previews;
    // The stone may still be moving together with the tray: place the previews again where it is now.
    for (const preview of all) preview.place({});
    this.#refresh();
    // While the stone can't be read its carvings would be stored as worthless, so nothing is sent.
    if (!this.#allFit || this.#prices.includes(null)) {
      console.warn(`[EditView:Make] send_make 拒绝：previews=${all.length} allValid=${this.#allFit}`);
      return;
    }
    slot.data.jades = this.#carvings;
    slot.data.sent = true;
    KeltoData.save();
    void this.page.delay(SETTLE_SECONDS, () => playVoice("seal"));
    console.log(`[EditView:Make] send_make 成功 jades=${all.length}`);
    this.page.enterShow();
  }
}
