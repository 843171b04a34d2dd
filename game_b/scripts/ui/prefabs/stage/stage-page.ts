import type { Label } from "#engine/draw";
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { ComponentBase, Core } from "../../../core";

/** Above and below the words of a bubble, together. */
const BUBBLE_ROOM = 36.64;
const CAMERA = { near: 1.08, seconds: 0.8, share: 0.6 };

/** A page with a stage, on which people speak in bubbles. */
export abstract class StagePage<Data = unknown> extends ComponentBase<Data> {
  /** The bubble that is typed into, and its label. */
  currDialogNd: Node | null = null;
  currDialogLb: Label | null = null;

  override afterClosePage(): void {
    Core.audio2.stopMusic();
    Core.audio2.stopEffects();
    Core.audio.playMusic("bgm", true);
  }

  /** The next words are typed here. The bubble grows with them. */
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

  /** The view leans towards a place of the stage; null brings the whole of it back. */
  lookAt(place: Point | null): void {
    const stage = this.rc.get("stageNd");
    const scale = place ? CAMERA.near : 1;
    const x = -(place?.x ?? 0) * (scale - 1) * CAMERA.share;
    stopTweens(stage);
    tween(stage)
      .to(CAMERA.seconds, { ...scaled(scale), x }, { easing: ease.sineInOut })
      .start();
  }

  /** Never ends once the page has begun anew or has gone: what would follow is dropped with it. */
  pause(seconds = 0): Promise<void> {
    return new Promise((done) => this.scheduleOnce(() => done(), seconds));
  }
}
