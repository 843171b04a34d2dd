import { Component, registerComponent } from "#engine/node";

/** Emits "anim_hit" when a clip reaches the frame in which a blow lands; the clip names the method. */
export class AnimationEvent extends Component {
  _aniAttackEvent(): void {
    this.node.emit("anim_hit");
  }
}

registerComponent("AnimationEvent", AnimationEvent);
