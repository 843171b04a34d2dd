import { Component, registerComponent } from "#engine/node";
import type { Button } from "#engine/widgets";

export class AgeTips extends Component {
  btnOk!: Button;

  override start(): void {
    this.btnOk.node.on("click", this.close, this);
  }

  close(): void {
    this.node.active = false;
  }
}

registerComponent("AgeTips", AgeTips);
