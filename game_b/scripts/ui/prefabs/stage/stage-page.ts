import type { Label } from "#engine/draw";
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { ComponentBase, Core } from "../../../core";

/** Margins above and below a bubble's text, together. */
const BUBBLE_ROOM = 36.64;
const CAMERA = { near: 1.08, seconds: 0.8, share: 0.6 };

/** Base class for pages with a stage, on which characters speak in bubbles. */
export abstract class StagePage<Data = unknown> extends ComponentBase<Data> {
  /** The current speech bubble and its label. */
  currDialogNd: Node | null = null;
  currDialogLb: Label | null = null;

  override afterClosePage(): void {
    Core.audio2.stopMusic();
    Core.audio2.stopEffects();
    Core.audio.playMusic("bgm", true);
  }

  /** Selects the bubble for the next text, and resizes it while the text is typed. */
  speakIn(bubble: Node, label: Label): void {
    const size = ["size-changed", this.refreshDialogNdHeight, this] as const;
    this.currDialogLb?.node.off(...size);
    this.currDialogNd = bubble;
    this.currDialogLb = label;
    label.node.on(...size);
    this.refreshDialogNdHeight();
  }

  refreshDialogNdHeight(): void {
    const { currDialogNd: bubble, currDialogLb: label } = this;
    if (!bubble || !label) return;
    bubble.height = label.node.height + BUBBLE_ROOM;
    label.node.y = bubble.height * (0.5 - bubble.anchorY);
  }

  /** Moves the view towards a point of the stage; null returns to the whole stage. */
  lookAt(place: Point | null): void {
    const stage = this.rc.get("stageNd");
    const scale = place ? CAMERA.near : 1;
    const x = -(place?.x ?? 0) * (scale - 1) * CAMERA.share;
    stopTweens(stage);
    tween(stage)
      .to(CAMERA.seconds, { ...scaled(scale), x }, { easing: ease.sineInOut })
      .start();
  }

  /** Never resolves if the page was restarted or closed in the meantime, so that the rest of the scene is dropped. */
  pause(seconds = 0): Promise<void> {
    return new Promise((done) => this.scheduleOnce(() => done(), seconds));
  }
}
