import { Component } from "#engine/node";
import { Button } from "#engine/widgets";

/** Actions by the name of their button. Afterwards the dialog closes, unless the action returns false. */
export type DialogActions = Record<string, (() => unknown) | undefined>;

/** Base class for the framework's dialogs. */
export class DialogUIBase extends Component {
  openDialog(actions: DialogActions = {}): void {
    for (const { node } of this.node.getComponentsInChildren(Button))
      node.on("click", () => {
        if (actions[node.name]?.() !== false) this.node.destroy();
      });
  }
}
