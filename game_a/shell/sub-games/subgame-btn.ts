import type { Label, Sprite } from "#engine/draw";
import { guard } from "#engine/events";
import { Component, type Node, registerComponent } from "#engine/node";
import { SubGameConfig, type SubGameRow } from "../../framework/tables/resources-tables";
import { setSpriteFrame } from "../../util/asset-use";
import { SubGameData } from "../sub-game-data";

/** A button on the main screen that opens a sub-game. */
export class SubgameBtn extends Component {
  icon: Sprite | null = null;
  label: Label | null = null;
  /** The red dot that marks a new sub-game until the first tap. */
  red: Node | null = null;
  cfg!: SubGameRow;

  /** Assigns the sub-games to the buttons below `root`, in the order of the table. Unused buttons are hidden. */
  static initBtns(root: Node): void {
    const offered = SubGameConfig.dataList.filter(({ slot, enabled }) => slot > 0 && enabled !== 0);
    for (const [index, button] of root.getComponentsInChildren(SubgameBtn).entries()) {
      if (offered[index]) button.init(offered[index].id);
      else button.node.active = false;
    }
  }

  override start(): void {
    this.node.on("touch-end", this.onBtnClick, this);
  }

  override onDestroy(): void {
    this.node.off("touch-end", this.onBtnClick, this);
  }

  init(gameId: number): void {
    this.cfg = SubGameConfig.data[gameId];
    const { icon, name, highlight } = this.cfg;
    if (this.red) this.red.active = highlight > 0 && !SubGameData.saveData.getInfo(gameId).data.clicked;
    if (this.icon) setSpriteFrame(icon, "resources", this.icon);
    if (this.label) this.label.text = name;
    this.node.active = true;
  }

  onBtnClick(): void {
    guard(() => SubGameData.loadSubGameData(this.cfg.id));
    const { data } = SubGameData.saveData.getInfo(this.cfg.id);
    if (this.cfg.highlight === 0 || data.clicked) return;
    data.clicked = true;
    SubGameData.saveData.save = true;
    if (this.red) this.red.active = false;
  }
}

registerComponent("SubgameBtn", SubgameBtn);
