import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";

/** The stall with the carvings on sale. */
@ViewManager
export class SellView extends Kelto.UI_Market {
  onEnter(): void {}

  onExit(): void {}
}
