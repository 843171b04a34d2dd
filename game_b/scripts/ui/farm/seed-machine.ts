import { type Frame, Particles, Sprite } from "#engine/draw";
import { Component, Node, NodePool } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Core, Util } from "../../core";
import { type Drawn, symbolsFor } from "./symbols";

/** Number of symbols that pass in each window before it stops. */
const RUSHING = [50, 100, 150, 200, 250, 300];
const SECONDS = [0.5, 1, 1.5, 2, 2.5, 3];
/** Distance between two symbols. */
const STEP = 84;
const START = -STEP / 2;

/** Speeds in pixels per second at which symbols start to blur, and at which only the blurred picture is drawn. */
const [SHARP, BLURRED] = [1500, 3600];
/** Height and speed of the blurred picture, which repeats. */
const BLUR = { height: 96, speed: 1700 };
/** Minimum number of seconds between two ticking sounds. */
const TICK = 0.05;
/** Sounds of the stopping windows. The last one is the final note. */
const STOPS = [1, 2, 1, 2, 1, 3];

/** A slot machine with six windows. Their strips of symbols stop one after the other. */
export class SeedMachine extends Component {
  static override stored = ["itemSpFrArr", "frameSpFrArr"];

  /** Pictures by kind of crop. */
  itemSpFrArr: Frame[] = [];
  /** Frames: plain, then by quality. */
  frameSpFrArr: Frame[] = [];
  isRolling = false;

  /** The strips of the windows, from left to right. */
  #strips: Node[] = [];
  #blurs: Node[] = [];
  #frames: Node[] = [];
  readonly #pool = new NodePool();
  /** The window that stops next, and the number of symbols that have passed in it. */
  #next = 0;
  #passed = 0;
  #sinceTick = 0;
  #time = 0;
  #heights: number[] = [];

  override onLoad(): void {
    const all = (path: (number: number) => string) =>
      RUSHING.map((_, index) => this.node.getChildByPath(path(index + 1))!);
    this.#strips = all((number) => `glass_${number}/$window${number}Layout`);
    this.#blurs = all((number) => `glass_${number}/rush`);
    this.#frames = all((number) => `window_${number}`);
    for (const [index, kind] of [0, 1, 2, 2, 1, 0].entries()) this.#fill(index, [kind]);
  }

  override onDestroy(): void {
    this.#pool.clear();
  }

  override update(dt: number): void {
    if (this.isRolling) this.#rush(dt);
  }

  /** Resolves when the last strip stops; never, if the page is closed before. */
  async spin(drawn?: Drawn): Promise<void> {
    this.isRolling = true;
    this.#next = this.#passed = 0;
    const symbols = symbolsFor(drawn);
    const shown = this.#strips.map((strip) => strip.children[0].getComponent(Sprite)!.frame);
    for (const strip of this.#strips) for (const symbol of strip.children.toReversed()) this.#pool.put(symbol);
    for (const [index, symbol] of symbols.entries()) {
      this.#light(index, 0);
      this.#fill(index, [symbol, ...Array.from({ length: RUSHING[index] }, () => Util.randomInt(0, 2))]);
      // The new strip starts with the symbol that is currently visible.
      this.#strips[index].children.at(-1)!.getComponent(Sprite)!.frame = shown[index];
    }
    this.#heights = this.#strips.map(({ y }) => y);
    await Promise.all(symbols.map((_, index) => this.#roll(index)));
    this.isRolling = false;
    if (drawn) this.#celebrate(symbols, drawn);
  }

  /** The first symbol is at the top. The last one will be visible at the end. */
  #fill(index: number, kinds: readonly number[]): void {
    const strip = this.#strips[index];
    strip.y = START;
    for (const [place, kind] of kinds.entries()) {
      const symbol = this.#pool.get() ?? new Node("symbol").addComponent(Sprite).node;
      symbol.getComponent(Sprite)!.frame = this.itemSpFrArr[kind];
      symbol.setPosition(0, (kinds.length - place - 0.5) * STEP);
      strip.addChild(symbol);
    }
  }

  #roll(index: number): Promise<void> {
    const strip = this.#strips[index];
    return new Promise((stopped) => {
      tween(strip)
        .by(SECONDS[index], { y: -RUSHING[index] * STEP }, { easing: ease.sineInOut })
        .call(() => this.#stop(index))
        .call(stopped)
        .start();
    });
  }

  #stop(index: number): void {
    Core.audio2.playSound(`farm/audio/reelStops${STOPS[index]}`);
    this.#next = index + 1;
    this.#passed = 0;
    this.#blur(index, 0);
    const strip = this.#strips[index];
    tween(strip).by(0.05, { y: -9 }).by(0.12, { y: 9 }, { easing: ease.backOut }).start();
    this.#jump(this.#frames[index], 1.07);
  }

  /** Moves the strips. Fast symbols are blurred; only the window that stops next makes a sound. */
  #rush(dt: number): void {
    this.#time += dt;
    this.#sinceTick += dt;
    for (const [index, strip] of this.#strips.entries()) {
      const speed = (this.#heights[index] - strip.y) / dt;
      this.#heights[index] = strip.y;
      this.#blur(index, index < this.#next ? 0 : (speed - SHARP) / (BLURRED - SHARP));
      const passed = Math.round((START - strip.y) / STEP);
      if (index !== this.#next || passed === this.#passed || this.#sinceTick < TICK) continue;
      this.#passed = passed;
      this.#sinceTick = 0;
      Core.audio2.playSound("farm/audio/reelTicks");
    }
  }

  #blur(index: number, share: number): void {
    const blur = this.#blurs[index];
    blur.opacity = 255 * Math.min(1, Math.max(0, share));
    blur.active = share > 0;
    blur.y = BLUR.height / 2 - ((this.#time * BLUR.speed + index * 30) % BLUR.height);
    this.#strips[index].visible = share < 1;
  }

  #light(index: number, frame: number): void {
    this.#frames[index].getComponent(Sprite)!.frame = this.frameSpFrArr[frame];
  }

  /** Highlights the windows with the drawn kind in the colour of its quality, one after the other. */
  #celebrate(symbols: readonly number[], { kind, quality }: Drawn): void {
    Core.audio2.playSound(`farm/audio/lights${quality}`);
    const winners = symbols.flatMap((symbol, index) => (symbol === kind ? [index] : []));
    const sparks = this.node.getChildByName("sparks")!.getComponent(Particles)!;
    for (const [turn, index] of winners.entries()) {
      this.#light(index, quality + 1);
      this.scheduleOnce(() => {
        sparks.node.x = this.#frames[index].x;
        sparks.emit(3 + 5 * quality);
      }, 0.07 * turn);
      this.#jump(this.#frames[index], 1.12, 0.07 * turn);
      this.#jump(this.#strips[index].children[0], 1.3, 0.07 * turn);
    }
  }

  #jump(node: Node, size: number, delay = 0): void {
    stopTweens(node);
    node.setScale(1);
    tween(node).delay(delay).to(0.08, scaled(size)).to(0.22, scaled(1), { easing: ease.backOut }).start();
  }
}
