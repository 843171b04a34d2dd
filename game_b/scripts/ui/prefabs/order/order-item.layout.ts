import { part } from "#engine/layout";
import { orderPanel } from "../../../../assets/pieces";
import { OrderItem } from "./order-item";

/** Its upper left corner lies on the anchor of the page's node for it. */
export const orderItem = orderPanel("OrderItem", { from: "anchor", parts: [part(OrderItem)] });
