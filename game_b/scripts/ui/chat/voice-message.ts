import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { Component } from "#engine/node";
import { Core, Util } from "../../core";

/** Plays a voice message when it is tapped, always from the start. */
export class VoiceMessage extends Component {
  voiceId = 0;

  #round = 0;

  override onLoad(): void {
    const { node } = this;
    node.getChildByName("deseLb")!.getComponent(Label)!.text = Core.config.getChatVoice(this.voiceId)?.Name ?? "";
    Util.addTouchEvent(node, {
      onTouchStart: () => Util.btnDownAct(node, { bPlaySound: false }),
      onTouchCancel: () => Util.btnUpAct(node),
      onTouchEnd: () => {
        Util.btnUpAct(node);
        this.play();
      },
    });
  }

  override onDestroy(): void {
    Core.audio2.stopEffect(this.#path);
  }

  /** Resolves with the end of the sound, when the animated bars stop. */
  async play(): Promise<void> {
    const skel = this.node.getComponentInChildren(Skeleton)!;
    const round = ++this.#round;
    skel.play("play", true);
    const seconds = await Core.audio2.playSound(this.#path);
    if ((await this.wait(seconds)) && round === this.#round) skel.play("play");
  }

  get #path(): string {
    return `chat/audio/${this.voiceId}`;
  }
}
