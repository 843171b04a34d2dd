import { screen } from "#engine/draw";
import { Component } from "#engine/node";

/** Tells the strip at the top that views leave free. It doesn't move its node. */
export class CustomSafeArea extends Component {
  get top(): number {
    return screen.safeArea.y;
  }
}

/** So far the pictures of pages run on below their foot. */
const MOST_AT_FOOT = 56;

/** The strip at the foot that pages leave to a phone's gesture bar. */
export function footInset(): number {
  return Math.min(MOST_AT_FOOT, screen.visibleSize.height - screen.safeArea.yMax);
}
