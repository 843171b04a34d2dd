import { clamp, type Point } from "#engine/math";
import { clock, ease, type PageTimer, stopTweens, type TweenValues, tween } from "#engine/time";
import { type UiObject, UiRoot } from "#engine/ui";
import { KeltoData } from "../record";
import type { HomeView } from "./home-view";

/** The steps of the tutorial. These numbers are stored in the record. */
export const GuideStep = { tapOffer: 0, buy: 1, openWorkshop: 2, pickStone: 3, scrape: 4, pickForm: 5 } as const;
export const GUIDE_DONE = 6;

const RETRY_MS = 200;
const MAX_ATTEMPTS = 30;
const BOB = 20;
const BOB_SECONDS = 0.5;
const RUB = 36;
/** From the upper edge of a target to the middle of the hint text. */
const TIP_GAP = 54;
const TIP_LETTER = 38;
const TIP_MARGIN = 32;
const BELOW_HEADER = 166;
/** Hints aren't placed higher than this, or they would cover the prices while the workbench appears. */
const BELOW_PRICES = 310;
const BENCH_STONE_RADIUS = 250;
const REMINDER_SECONDS = 1.6;

interface Pointing {
  tip: string;
  /** Returns nothing while the target isn't on the screen. */
  target(home: HomeView): UiObject | null | undefined;
  /** Vertical offset of the paw from the target's middle. */
  down: number;
  /** Rotation of the paw, chosen so that it covers neither price nor name. */
  turn: number;
  /** Places the hint next to the target and not below the header. */
  tipIsNear?: true;
}

const workshopIn = (home: HomeView, state: string) =>
  home.m_state.selectedPage === "edit" && home.m_edit.guideWorkshopState === state ? home.m_edit : null;

const POINTINGS: Record<number, Pointing | undefined> = {
  [GuideStep.tapOffer]: { tip: "点击原石选购", target: (home) => home.m_buy.getGuideStoneGcom(), down: 30, turn: -100 },
  [GuideStep.openWorkshop]: { tip: "点击开石", target: (home) => home.m_edit_btn, down: -20, turn: -125 },
  [GuideStep.pickStone]: {
    tip: "选择原石",
    target: (home) => workshopIn(home, "show")?.getGuideStockGcom(),
    down: 30,
    turn: -100,
    tipIsNear: true,
  },
  [GuideStep.pickForm]: {
    tip: "选择器型",
    target: (home) => workshopIn(home, "make")?.getGuideJadeListItem(),
    down: 20,
    turn: -35,
    tipIsNear: true,
  },
};

/**
 * The tutorial: guides a new player through the first stone with a cat's paw and hints. The pages report progress to
 * it.
 */
class Tutorial {
  #hasScraped = false;
  #timer: PageTimer | null = null;
  /** Set by the home view, through which the tutorial finds its targets. */
  findView: () => HomeView | undefined = () => undefined;

  get view(): HomeView | undefined {
    return this.findView();
  }

  get step(): number {
    return KeltoData.inst.guide;
  }

  set step(step: number) {
    if (step !== this.step) this.#hasScraped = false;
    KeltoData.inst.guide = step;
    KeltoData.save();
  }

  get isActive(): boolean {
    return this.step < GUIDE_DONE;
  }

  /** `done` is the step that was completed. Late or repeated calls are ignored, so that no step is skipped. */
  updateStep(done: number): void {
    if (done !== this.step) return;
    this.step++;
    this.scheduleRefresh();
  }

  onHomeReady(): void {
    if (!this.view) return;
    this.#hide();
    if (this.step === GuideStep.tapOffer) this.view.changePage("buy");
    this.scheduleRefresh();
  }

  onFocusScratchStarted(): void {
    if (this.step !== GuideStep.scrape || this.#hasScraped) return;
    this.#hasScraped = true;
    this.#hide();
  }

  /** Shows paw and hint after a delay in seconds, and retries until their target exists. */
  scheduleRefresh(delay = 0.35): void {
    this.cancelRefreshRetry();
    if (delay > 0) this.#timer = clock.after(delay * 1000, () => this.#attempt(1));
    else this.#attempt(1);
  }

  cancelRefreshRetry(): void {
    clock.cancel(this.#timer);
  }

  /** Returns false if the step's target isn't there yet. */
  refresh(): boolean {
    const { view, step } = this;
    this.#hide();
    if (!view || !this.isActive) return true;
    if (step === GuideStep.scrape) return this.#showScraping(view);
    const pointing = POINTINGS[step];
    if (!pointing) return true;
    const target = pointing.target(view);
    if (!target?.isOnStage || target.width < 1 || target.height < 1) return false;
    const { x, y } = target.toBox({ x: target.width / 2, y: target.height / 2 }, view);
    const aside = target.height / 2 + TIP_GAP;
    const near = { x, y: y - aside < BELOW_PRICES ? y + aside : y - aside };
    showTip(view, pointing.tip, pointing.tipIsNear ? near : { x: view.width / 2, y: BELOW_HEADER });
    view.m_hand.rotation = pointing.turn;
    movePaw(view, { x, y: y + pointing.down }, { shiftY: BOB }, BOB_SECONDS);
    showTaps(rippleOf(view));
    return true;
  }

  #attempt(count: number): void {
    if (this.refresh()) return;
    if (count < MAX_ATTEMPTS) this.#timer = clock.after(RETRY_MS, () => this.#attempt(count + 1));
    else console.warn(`[Guide] 刷新手指超时 step=${this.step} attempts=${count}`);
  }

  #showScraping(view: HomeView): boolean {
    if (!workshopIn(view, "focus")) return false;
    const { width, height } = UiRoot.current!;
    const { x, y } = view.fromRoot({ x: width / 2, y: height / 2 });
    showTip(view, "长按开始打磨", { x, y: y - BENCH_STONE_RADIUS - TIP_GAP });
    if (this.#hasScraped) {
      // The player knows it by now, so a short reminder is enough.
      tween<UiObject>(view.m_text_tip).delay(REMINDER_SECONDS).to(0.4, { alpha: 0 }).start();
      return true;
    }
    view.m_hand.rotation = -35;
    movePaw(view, { x: x - RUB, y: y - RUB }, { shiftX: 2 * RUB, shiftY: 2 * RUB }, 0.8);
    return true;
  }

  #hide(): void {
    if (!this.view) return;
    const ripple = rippleOf(this.view);
    for (const moving of [this.view.m_hand, this.view.m_text_tip, ripple]) stopTweens(moving);
    ripple.alpha = 0;
    this.view.m_hand.visible = this.view.m_text_tip.visible = false;
  }
}

export const Guide = new Tutorial();

function showTip({ m_text_tip: tip, width }: HomeView, words: string, { x, y }: Point): void {
  tip.width = words.length * TIP_LETTER + 2 * TIP_MARGIN;
  const margin = tip.width / 2 + 16;
  tip.setPosition(clamp(x, margin, width - margin), y);
  Object.assign(tip, { text: words, alpha: 1, visible: true });
}

const rippleOf = ({ m_hand }: HomeView): UiObject => m_hand.getChildByName("ripple")!;

/** A ring spreads from the paw's tip whenever it is at its lowest point: this is where to tap. */
function showTaps(ripple: UiObject): void {
  tween(ripple)
    .set({ scaleX: 0.3, scaleY: 0.3, alpha: 0 })
    .delay(BOB_SECONDS)
    .set({ alpha: 1 })
    .to(BOB_SECONDS, { scaleX: 1, scaleY: 1, alpha: 0 }, { easing: ease.sineOut })
    .forever()
    .start();
}

/** Moves the paw back and forth until it is stopped. */
function movePaw({ m_hand: paw }: HomeView, from: Point, way: TweenValues<UiObject>, seconds: number): void {
  Object.assign(paw, { x: from.x, y: from.y, shiftX: 0, shiftY: 0, visible: true });
  tween<UiObject>(paw).to(seconds, way, { easing: ease.sineInOut }).andBack().forever().start();
}
