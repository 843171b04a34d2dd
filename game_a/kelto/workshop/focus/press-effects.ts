import type { Node } from "#engine/node";
import { clock, ease, type PageTimer, tween } from "#engine/time";
import { type UiObject, UiPackage } from "#engine/ui";
import { Vq } from "../../../framework";
import { dynamicLoadInst } from "../../../util";
import { playVoice } from "../../audio";
import type { Workshop } from "../workshop";
import { MAX_MARKS, PriceWatch, type Wave } from "./price-watch";

const FLIGHT = { seconds: 0.8, height: 80 };
/** The pitch rises by one step for each full wave in a row. */
const CLIMB = ([0, 1, 2, 3, 4] as const).map((step) => `jade${step}` as const);
const CLIMB_VOLUME = 0.45;
const INTO_PROFIT = "priceLeaps";
const CRACK = "chips";
/** Minimum time between two crack sounds, for when the brush follows a crack. */
const CRACK_PAUSE_MS = 900;

/** Effects while the finger is down: sparks under it, and rising marks and notes when the price changes. */
export class PressEffects {
  readonly #watch: PriceWatch;
  readonly #marks = new Set<UiObject>();
  readonly #timers = new Set<PageTimer>();
  #sparks: Promise<Node | null>;
  #isInProfit: boolean;
  #climbed = 0;
  #lastCrack = -Infinity;

  constructor(
    private readonly page: Workshop,
    private readonly paid: number,
    price: number,
    crackArea: number,
  ) {
    this.#watch = new PriceWatch(price, crackArea);
    this.#isInProfit = price > paid;
    this.#sparks = dynamicLoadInst("kelto", "prefab/particle", page.m_pointer.node);
  }

  follow(price: number, crackArea: number): void {
    if (this.#watch.meetsCrack(crackArea)) this.#crack();
    const wave = this.#watch.waveFor(price);
    if (!wave) return;
    this.#ring(wave, price);
    this.#mark(wave.direction);
    for (let index = 1; index < wave.count; index++) {
      const timer = clock.after(index * wave.gap * 1000, () => {
        this.#timers.delete(timer);
        this.#mark(wave.direction);
      });
      this.#timers.add(timer);
    }
  }

  end(): void {
    for (const timer of this.#timers) clock.cancel(timer);
    for (const mark of this.#marks) mark.destroy();
    void this.#sparks.then((node) => node?.destroy());
  }

  #crack(): void {
    this.#mark("down");
    if (clock.now - this.#lastCrack > CRACK_PAUSE_MS) {
      playVoice(CRACK);
      Vq.vibrate();
    }
    this.#lastCrack = clock.now;
  }

  #ring({ direction, count }: Wave, price: number): void {
    const wasInProfit = this.#isInProfit;
    this.#isInProfit = price > this.paid;
    if (this.#isInProfit && !wasInProfit) playVoice(INTO_PROFIT);
    else if (direction === "down" || count < MAX_MARKS) this.#climbed = 0;
    else if (this.#climbed < CLIMB.length) playVoice(CLIMB[this.#climbed++], { volume: CLIMB_VOLUME });
  }

  #mark(direction: Wave["direction"]): void {
    const mark = UiPackage.createFromUrl(`ui://Kelto/${direction}`);
    if (!mark) return;
    const { x, y } = this.page.m_pointer;
    mark.setPivot(0.5, 0.5, true);
    mark.setPosition(x, y);
    this.#marks.add(this.page.addChild(mark));
    tween(mark)
      .to(FLIGHT.seconds, { y: y - FLIGHT.height, scaleX: 0.6, scaleY: 0.6, alpha: 0 }, { easing: ease.sineOut })
      .call(() => this.#marks.delete(mark) && mark.destroy())
      .start();
  }
}
