/*
 * Offers URL parameters as getters, which read the parameter anew at each access, and publishes
 * them as the global `debug`.
 */
import { page } from "#engine/page";
import { getQueryParam } from "../../sdk/host/query-param";

/** Switches that can be set in the page's URL. */
export const debug = {
  // Only "1" switches it on; "true" counts as off.
  get free(): boolean {
    return getQueryParam("free") === "1";
  },
  get skip(): boolean {
    return getQueryParam("skip") === "1";
  },
  get noDamage(): boolean {
    return getQueryParam("nodamage") === "1";
  },
  get account(): string | null {
    return getQueryParam("account");
  },
};

page.setGlobal("debug", debug);
