import { Label } from "#engine/draw";
import { clone, type Node } from "#engine/node";
import { ease, scaled, tween } from "#engine/time";
import { Dao, Util } from "../../core";

const [FROM, TO] = [-25, 25];

/** Shows changes of the oxygen as numbers that rise next to the bar, one after the other. */
export class OxygenNumbers {
  #waiting: Node[] = [];
  #isShowing = false;

  constructor(private readonly model: Node) {}

  add(change: number): void {
    const number = this.model.parent!.addChild(clone(this.model));
    const label = number.getComponent(Label)!;
    label.text = Util.formatNumUnit(change, { bShowPlusSign: true });
    label.style = { ...label.style, fill: change > 0 ? Dao.color.greed : Dao.color.red };
    this.#waiting.push(number);
    this.#showNext();
  }

  clear(): void {
    for (const number of this.#waiting) number.destroy();
    this.#waiting = [];
  }

  #showNext(): void {
    const number = this.#isShowing ? undefined : this.#waiting.shift();
    if (!number) return;
    this.#isShowing = true;
    number.active = true;
    number.y = FROM;
    tween(number)
      .to(0.3, { y: TO }, { easing: ease.quadOut })
      .delay(0.05)
      .to(0.2, scaled(0.4))
      .call(() => {
        number.destroy();
        this.#isShowing = false;
        this.#showNext();
      })
      .start();
  }
}
