import { Label, Sprite } from "#engine/draw";
import { clone, type Node } from "#engine/node";
import { STRESS } from "../../../assets/pieces";
import { CONFIG_NAME, ComponentBase, Core, type OrnamentRow, Util } from "../../core";

/** Ids in the table Language of the texts that tell what can be carved from which jade, in the order of the models. */
const [FIRST, LAST] = [23, 43];
export const HINT_LINE = 45;
/** Margin above and below the texts of a jade, and the gap between two jades. */
const [MARGIN, GAP] = [7, 6];

/** Explains carving, with a card for each kind of jade. A tap anywhere closes it. */
export class jadeSculptureHintPage extends ComponentBase {
  override initTouchEvent(): void {
    Util.addTouchEvent(this.node, { onTouchEnd: this.closeBtnEvent }, this);
  }

  override initView(): void {
    // Otherwise the background would catch touches next to the panel.
    Util.removeTouchEvent(this.findNode("mask")!);
    for (const key of ["jadeNd", "workNd", "descLb"]) this.rc.get(key).active = false;
    this.rc.get("descLb", Label).text = "";
    const models = Core.config.get(CONFIG_NAME.jadeSculptureConfig).slice(0, LAST - FIRST + 1);
    let down = 0;
    for (const jadeId of new Set(models.map(({ Index }) => Index))) {
      const rows = models.filter(({ Index }) => Index === jadeId);
      const height = rows.length * HINT_LINE + 2 * MARGIN;
      this.#addJade(jadeId, down, height);
      for (const [index, row] of rows.entries()) this.#addLine(row, down + MARGIN + index * HINT_LINE);
      down += height + GAP;
    }
  }

  #addJade(jadeId: number, down: number, height: number): void {
    const card = this.#copy("jadeNd", down);
    card.height = height;
    const jade = card.getChildByName("jade")!.getComponent(Sprite)!;
    Util.loadBundleSpFr(jade, `jadeSculpture/img/_slicingIcon/${Core.config.getItem(jadeId)?.Icon}`);
  }

  #addLine({ Id, AccId }: OrnamentRow, down: number): void {
    const words = Core.config.getLanguage(FIRST + Id - 1);
    const line = this.#copy("descLb", down).getComponent(Label)!;
    line.text = words.replace(/【[^】]*】$/, `[color=${STRESS}]$&[/color]`);
    const work = this.#copy("workNd", down).getComponent(Sprite)!;
    Util.loadBundleSpFr(work, `jadeSculpture/img/_itemIcon/${Core.config.getItem(AccId)?.Icon}`);
  }

  /** Copies a node, and moves the copy down by this distance. */
  #copy(key: string, down: number): Node {
    const model = this.rc.get(key);
    const node = model.parent!.addChild(Object.assign(clone(model), { active: true }));
    node.y = model.y - down;
    return node;
  }
}
