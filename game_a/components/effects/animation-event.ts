import { Component, registerComponent } from "#engine/node";

/** Emits "anim_hit" on its node. Animation clips call the method by its name in the frame in which a blow lands. */
export class AnimationEvent extends Component {
  _aniAttackEvent(): void {
    this.node.emit("anim_hit");
  }
}

registerComponent("AnimationEvent", AnimationEvent);
