import { component, use } from "#engine/ui";
import { customerHand, customerInfo } from "./question";

/** The window lies in the middle of the page. Free above the first card, for the prices on the shortest phone. */
const TOP = 186;

/** Each card lies on its customer's side, and between them both hands reach for the stone. */
export const windowAuction = component("WindowAuction", { w: 750, h: TOP + 1020 }, [
  use("hand_1", customerHand, { x: 400, y: TOP + 430, turn: 16 }),
  use("info_1", customerInfo, { x: 30, y: TOP }),
  use("hand_2", customerHand, { x: 350, y: TOP + 560, scale: [-1, 1], turn: 16 }),
  use("info_2", customerInfo, { x: 120, y: TOP + 730 }),
]);
