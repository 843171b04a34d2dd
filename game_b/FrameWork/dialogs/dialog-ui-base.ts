import { Component } from "#engine/node";
import { Button } from "#engine/widgets";

/** By the name of a button: what it does. The dialog closes after it, unless the answer is false. */
export type DialogActions = Record<string, (() => unknown) | undefined>;

/** A dialog of the frame around the game. */
export class DialogUIBase extends Component {
  openDialog(actions: DialogActions = {}): void {
    for (const { node } of this.node.getComponentsInChildren(Button))
      node.on("click", () => {
        if (actions[node.name]?.() !== false) this.node.destroy();
      });
  }
}
