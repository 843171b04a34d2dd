import { Kelto } from "../../ui/bindings";
import { OfferWindow, type Outcome } from "./offer-window";

/** Shown when the gold doesn't cover the amount due: offers to continue for a video. The caller grants it. */
export class WindowLose extends OfferWindow<Kelto.UI_WindowLose, Outcome> {
  static override cls = Kelto.UI_WindowLose;

  protected readonly adPoint = "复活";

  protected grant(): void {
    this.arg.ok = true;
  }
}
