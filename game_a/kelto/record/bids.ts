import { pick } from "#engine/time";
import { CustomerConfig, type CustomerRow } from "../tables";
import type { SellJadeData } from "./kelto-data";

export interface EditBuyerOffer {
  customerId: number;
  price: number;
}

export interface AuctionBid {
  customer: CustomerRow;
  price: number;
}

/** Returns null for an empty list. */
export function pickOne<Item>(items: readonly Item[]): Item | null {
  return items.length > 0 ? pick(items) : null;
}

export function getCustomerById(id: number | null | undefined): CustomerRow | null {
  return CustomerConfig.dataList.find((row) => row.id === id) ?? null;
}

export function rollRandomCustomer(): CustomerRow | null {
  return pickOne(CustomerConfig.dataList);
}

export function calcCustomerBid(value: number, customer?: CustomerRow | null): number {
  return Math.max(1, Math.round(value * (customer?.pricing ?? 1)));
}

export function calcSellBidForJade(jade: SellJadeData, customerId: number): number {
  return calcCustomerBid(jade.price, getCustomerById(customerId));
}

export function isFillRateInEditBuyerRange(fillRate: number): boolean {
  return buyersAt(fillRate).length > 0;
}

/** A buyer's offer for a stone that is open to this degree; null if no customer is interested. */
export function rollEditBuyerOffer(value: number, fillRate: number): EditBuyerOffer | null {
  const buyer = pickOne(buyersAt(fillRate));
  return buyer && { customerId: buyer.id, price: calcCustomerBid(value, buyer) };
}

/** Bids of two different customers: the first requires a video. Null if there aren't two customers. */
export function rollAuctionBids(value: number): [AuctionBid, AuctionBid] | null {
  const first = rollRandomCustomer();
  const second = pickOne(CustomerConfig.dataList.filter((row) => row !== first));
  if (!first || !second) return null;
  const bid = (customer: CustomerRow, factor = 1) => ({ customer, price: Math.max(1, Math.round(value * factor)) });
  return [bid(first, first.edit_pricing_ad), bid(second, second.edit_pricing)];
}

function buyersAt(fillRate: number): CustomerRow[] {
  return CustomerConfig.dataList.filter(({ fillMin, fillMax }) => fillMin <= fillRate && fillRate <= fillMax);
}
