import { middle, picture, text } from "#engine/layout";
import { component, label, loader } from "#engine/ui";
import { card, goldButton, ON_PAPER, woodButton } from "../../pieces";

const CARD = { w: 600, h: 290 };

export const customerInfo = component("customer_info", { ...CARD, controllers: { withAD: false }, opaque: true }, [
  card(CARD),
  text("info", "{price=9999}", ON_PAPER, { ...middle(300, 88, 548, 132), rich: true }),
  woodButton("no", "算了", { x: 30, y: 164 }),
  goldButton("yes", "成交", { x: 320, y: 164, video: "withAD" }),
]);

/** Dims the page and blocks its touches, except for a bright circle at its position. */
export const spotlight = component("spotlight", { bound: false }, [
  picture("", "kelto://shop/spotlight", { ...middle(0, 0, 4096, 4096), opaque: true }),
]);

/**
 * Its position is the middle of the thing that the customer wants. The fingertips stop beside it, and don't cover the
 * price.
 */
export const customerHand = label("customer_hand", { touchable: false }, [
  loader("hand", { x: -930, y: -170, w: 880, h: 290 }),
]);
