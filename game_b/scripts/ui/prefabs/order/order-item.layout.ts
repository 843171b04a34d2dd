import { box, middle, part } from "#engine/layout";
import { orderPanel } from "../../../../assets/pieces";
import { ToastPlace } from "../../../../FrameWork/dialogs/toast-place";
import { OrderItem } from "./order-item";

/** Toasts appear here, since they would cover the numbers at their usual place. */
const toasts = box("toasts", { ...middle(496, 170, 436, 130), parts: [part(ToastPlace)] });

/** The anchor is at its upper left corner. */
export const orderItem = orderPanel("OrderItem", { from: "anchor", parts: [part(OrderItem)] }, [], [toasts]);
