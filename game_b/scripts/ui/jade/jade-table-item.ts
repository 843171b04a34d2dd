import { type Frame, Label, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { tween } from "#engine/time";
import { ComponentBase, Util } from "../../core";

/** A change of the price, together with the previous state. */
export interface PriceStep {
  lastRise?: number;
  lastTotalRise: number;
  lastDotPosIndex: number;
  currRise: number;
  currTotalRise: number;
  currDotPosIndex: number;
  initPrice: number;
}

enum STATE {
  fall,
  rise,
  start,
}

const NAMES = ["降价", "涨价", "起价"];
const COLOURS = ["#5cf66d", "#f55a52", "#5ddff5"];
const stateOf = (rise: number) => (rise > 0 ? STATE.rise : STATE.fall);

/** A section of the price chart: two dots with their values. */
export class JadeTableItem extends ComponentBase<PriceStep> {
  readonly deltaY = 17;
  readonly deltaAngle = 8;
  /** Pictures of a dot, by its state. */
  dotSpFrArr: (Frame | null)[] = [];
  cellSpFrArr: (Frame | null)[] = [];
  lineSpFrArr: (Frame | null)[] = [];

  override initView(): void {
    const { lastRise, lastTotalRise, lastDotPosIndex, currRise, currDotPosIndex, initPrice } = this.data;
    const before = lastRise === undefined ? STATE.start : stateOf(lastRise);
    const now = stateOf(currRise);
    this.#showSide("last", before, before === STATE.start ? initPrice : initPrice * lastTotalRise, lastDotPosIndex);
    this.#showSide("curr", now, initPrice * currRise, currDotPosIndex);
    const line = this.rc.get("lineSp");
    line.getComponent(Sprite)!.frame = this.lineSpFrArr[now];
    line.y = lastDotPosIndex * this.deltaY;
    line.angle += now === STATE.rise ? this.deltaAngle : -this.deltaAngle;
    line.scaleX = 0;
    tween(line).to(0.25, { scaleX: 1 }).start();
  }

  #showSide(side: "last" | "curr", state: STATE, amount: number, level: number): void {
    const dot = this.rc.get(`${side}DotSp`);
    dot.getComponent(Sprite)!.frame = this.dotSpFrArr[state];
    dot.y = level * this.deltaY;
    this.rc.get(`${side}CellSp`, Sprite).frame = this.cellSpFrArr[state];
    this.#write(`${side}NameLb`, NAMES[state], COLOURS[state]);
    this.#write(`${side}GoldLb`, Util.formatNumUnit(amount), COLOURS[state]);
  }

  #write(key: string, words: string, colour: string): void {
    const label = this.rc.get(key, Label);
    label.text = words;
    label.color = Color.from(colour);
  }
}
