import { component, use } from "#engine/ui";
import { customerHand, customerInfo } from "./question";

/** Space above the first card, for the prices on the shortest phone. The window is in the middle of the page. */
const TOP = 186;

/** Each card is on the side of its customer. Both hands reach for the stone between them. */
export const windowAuction = component("WindowAuction", { w: 750, h: TOP + 1020 }, [
  use("hand_1", customerHand, { x: 400, y: TOP + 430, turn: 16 }),
  use("info_1", customerInfo, { x: 30, y: TOP }),
  use("hand_2", customerHand, { x: 350, y: TOP + 560, scale: [-1, 1], turn: 16 }),
  use("info_2", customerInfo, { x: 120, y: TOP + 730 }),
]);
