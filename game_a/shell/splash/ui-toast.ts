/*
 * Puts a text in a label and, when the delay is over, destroys the whole node, so a toast serves
 * once.
 */
import type { Label } from "#engine/draw";
import { Component, registerComponent } from "#engine/node";

export class UIToast extends Component {
  label!: Label;

  Show(text: string, seconds = 2): void {
    this.label.text = text;
    this.scheduleOnce(() => this.Hide(), seconds);
  }

  Hide(): void {
    this.node.active = false;
    this.node.destroy();
  }
}

registerComponent("UIToast", UIToast);
