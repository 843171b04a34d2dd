import { part } from "#engine/layout";
import { orderPanel } from "../../../../assets/pieces";
import { OrderItem } from "./order-item";

/** The anchor is at its upper left corner. */
export const orderItem = orderPanel("OrderItem", { from: "anchor", parts: [part(OrderItem)] });
