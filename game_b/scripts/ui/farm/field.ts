import { Component } from "#engine/node";

/** Heights of the field on the shortest and on the tallest common phone. */
const [SHORT, TALL] = [1008, 1298];
/** On these phones: distance of the first row from the upper edge. */
const FIRST = [412, 510];
const DEPTH = [0.82, 1];
/** Distance of the last row from the lower edge. */
const LAST = 118;
const COLUMNS = [-237, 0, 237];

/** Arranges the nine plots in three rows, which share the available height. */
export class Field extends Component {
  override onEnable(): void {
    this.node.on("size-changed", this.#arrange, this);
    this.#arrange();
  }

  override onDisable(): void {
    this.node.offAll(this);
  }

  #arrange(): void {
    const { height, localRect } = this.node;
    const share = Math.min(1, Math.max(0, (height - SHORT) / (TALL - SHORT)));
    const between = ([short, tall]: readonly number[]) => short + (tall - short) * share;
    const first = between(FIRST);
    for (let index = 0; index < 9; index++) {
      const place = this.node.getChildByName(`farm_${index + 1}`)!;
      const row = Math.floor(index / 3);
      const down = first + ((height - LAST - first) * row) / 2;
      place.setPosition(localRect.x + localRect.width / 2 + COLUMNS[index % 3], localRect.yMax - down);
      place.setScale(between(DEPTH));
    }
  }
}
