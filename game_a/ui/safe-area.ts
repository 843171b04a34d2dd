import { screen } from "#engine/draw";
import { Component } from "#engine/node";

/** Reports the height of the area at the top (the notch) that views leave free. It doesn't move its own node. */
export class CustomSafeArea extends Component {
  get top(): number {
    return screen.safeArea.y;
  }
}

/** Pages draw their background this far below their lower edge, so the inset can't be larger. */
const MAX_BOTTOM_INSET = 56;

/** Height of the area at the bottom that pages leave to the phone's gesture bar. */
export function footInset(): number {
  return Math.min(MAX_BOTTOM_INSET, screen.visibleSize.height - screen.safeArea.yMax);
}
