import { component, use } from "#engine/ui";
import { customerHand, customerInfo } from "./question";

/** Each card lies on its customer's side, and between them both hands reach for the stone. */
export const windowAuction = component("WindowAuction", { w: 750, h: 1160 }, [
  use("hand_1", customerHand, { x: 420, y: 468 }),
  use("info_1", customerInfo, { x: 30 }),
  use("hand_2", customerHand, { x: 330, y: 760, scale: [-1, 1] }),
  use("info_2", customerInfo, { x: 120, y: 870 }),
]);
