import { Kelto } from "../../ui/bindings";
import { OfferWindow, type Outcome } from "./offer-window";

/** Offers to go on when the gold doesn't cover the day's due. The opener grants it. */
export class WindowLose extends OfferWindow<Kelto.UI_WindowLose, Outcome> {
  static override cls = Kelto.UI_WindowLose;

  protected readonly adPoint = "复活";

  protected grant(): void {
    this.arg.ok = true;
  }
}
