import { Component, registerComponent } from "#engine/node";

/** Passes on the frame of a clip in which a blow lands. */
export class AnimationEvent extends Component {
  _aniAttackEvent(): void {
    this.node.emit("anim_hit");
  }
}

registerComponent("AnimationEvent", AnimationEvent);
