import { decodeLeniently, page } from "#engine/page";

/** Switches in the page's address. */
export const debug = {
  get free(): boolean {
    return firstField("free") === "1";
  },
  get skip(): boolean {
    return firstField("skip") === "1";
  },
  get noDamage(): boolean {
    return firstField("nodamage") === "1";
  },
  get account(): string | null {
    return firstField("account");
  },
};

page.setGlobal("debug", debug);

function firstField(name: string): string | null {
  const value = new RegExp(`[?&]${name}=([^&]*)`).exec(page.address.split("#")[0])?.[1];
  return value === undefined ? null : decodeLeniently(value);
}
