import { component, use } from "#engine/ui";
import { customerHand, customerInfo } from "./question";

/** Each card lies on its customer's side, and between them both hands reach for the stone. */
export const windowAuction = component("WindowAuction", { w: 750, h: 1020 }, [
  use("hand_1", customerHand, { x: 400, y: 480, turn: 16 }),
  use("info_1", customerInfo, { x: 30 }),
  use("hand_2", customerHand, { x: 350, y: 610, scale: [-1, 1], turn: 16 }),
  use("info_2", customerInfo, { x: 120, y: 730 }),
]);
