import { screen } from "#engine/draw";
import { Component } from "#engine/node";

/** Tells the strip at the top that views leave free. It doesn't move its node. */
export class CustomSafeArea extends Component {
  get top(): number {
    return screen.safeArea.y;
  }
}
