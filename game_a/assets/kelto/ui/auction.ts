import { component, use } from "#engine/ui";
import { PAGE } from "../../pieces";
import { customerHand, customerInfo } from "./question";

export const windowAuction = component("WindowAuction", PAGE, [
  use("hand_1", customerHand),
  use("info_1", customerInfo),
  use("hand_2", customerHand),
  use("info_2", customerInfo),
]);
