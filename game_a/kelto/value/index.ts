export { KeltoPriceValue } from "./price-value";
export { KELTO_VALUE_EVENT_UPDATED, KeltoValueCal } from "./value-cal";
