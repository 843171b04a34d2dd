/*
 * Describes the early screen: the boot layout at page size, with progress to one decimal.
 */
import type { EarlyScreen } from "#tools/site";
import { PAGE } from "./assets/pieces";
import { bootScreen } from "./assets/start/boot-screen";

export default {
  layout: bootScreen,
  size: PAGE,
  fit: "grows",
  share: { element: "percent", form: "0.0%" },
} satisfies EarlyScreen;
