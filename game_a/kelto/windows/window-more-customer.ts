import { Kelto } from "../../ui/bindings";
import { OfferWindow, type Outcome } from "./offer-window";

/** Offers one more customer per day for a video. The caller grants it. */
export class WindowMoreCustomer extends OfferWindow<Kelto.UI_WindowMoreCustomer, Outcome> {
  static override cls = Kelto.UI_WindowMoreCustomer;

  protected readonly adPoint = "招揽";

  protected grant(): void {
    this.arg.ok = true;
  }
}
