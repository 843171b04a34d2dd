/*
 * Shows loading progress as a bar and a text, driven by events on `Vq.message`. An invoke event
 * shows the view at 0, progress events move it, and a remove event hides it until the next invoke.
 */
import type { Label, Sprite } from "#engine/draw";
import { clamp } from "#engine/math";
import { Component, registerComponent } from "#engine/node";
import { leaveEarlyScreen } from "#engine/start";
import type { ProgressBar } from "#engine/widgets";
import { setSpriteFrame } from "../../util/asset-use";
import { gEvents, START_LOAD } from "../events";
import { Vq } from "../vq";

/** The loading screen. It is shown from the first frame on, and again whenever the game state changes. */
export class LoadingView2 extends Component {
  barLoad!: ProgressBar;
  txtProg!: Label;
  logo!: Sprite;

  /**
   * True from an invoke to its removal. Repeated invokes don't reset the bar, and progress that
   * arrives outside this span is dropped.
   */
  #invoked = false;

  override onLoad(): void {
    Vq.message.on(gEvents.on_invoke_loading, this.#onInvoke, this);
    Vq.message.on(gEvents.on_remove_loading, this.#onRemove, this);
    Vq.message.on(gEvents.on_load_progress_changed, this.#showProgress, this);
    Vq.message.on(START_LOAD, this.changeLogo, this);
  }

  /** Expects "bundle://path"; anything else hides the logo. */
  changeLogo(address?: string): void {
    if (!address) return;
    const parts = address.split("://");
    this.logo.node.active = parts.length === 2;
    if (parts.length === 2) setSpriteFrame(parts[1], parts[0], this.logo);
  }

  #onInvoke(): void {
    if (this.#invoked) return;
    // The flag is set before `#showProgress`, which would otherwise ignore the call.
    this.node.active = this.#invoked = true;
    this.#showProgress(0);
  }

  #onRemove(): void {
    if (!this.#invoked) return;
    this.node.active = this.#invoked = false;
    leaveEarlyScreen();
  }

  #showProgress(share: number): void {
    if (!this.#invoked) return;
    this.barLoad.progress = share;
    // Only the text is clamped here: 0.4567 becomes 457, then 45.7, and is shown as "45.7%".
    this.txtProg.text = `${(Math.round(clamp(share, 0, 1) * 1000) / 10).toFixed(1)}%`;
  }
}

registerComponent("LoadingView", LoadingView2);
