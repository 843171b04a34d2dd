import { box, text } from "#engine/layout";
import { component, use } from "#engine/ui";
import { GOLDEN, PAGE } from "../../pieces";

export const customerCounter = component("customer_counter", {}, [
  box(""),
  box(""),
  box(""),
  text("customer_count", "", GOLDEN),
]);
export const market = component("Market", PAGE, [
  box(""),
  box(""),
  component("slots", {}),
  box(""),
  use("customer", customerCounter),
]);
