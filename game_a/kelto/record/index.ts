export {
  type AuctionBid,
  calcCustomerBid,
  calcSellBidForJade,
  type EditBuyerOffer,
  getCustomerById,
  isFillRateInEditBuyerRange,
  rollAuctionBids,
  rollEditBuyerOffer,
  rollRandomCustomer,
} from "./bids";
export { type DaySettlementResult, settleDayEnd } from "./day-end";
export { addLoan, getGold, getRentForDay, getTotalDueToday, getTotalLoan, spendGold, updateGold } from "./gold";
export { KeltoData, type LoanEntry, type SellCustomerEntry, type SellJadeData } from "./kelto-data";
export { buyOpenHoleCounts, moveToStock, newInStock, refreshStonesForBuy } from "./offer";
export { ensureSellJadeDisplayLocs, pushJadeToSell, sellJadeAt } from "./on-sale";
export { repairRecord } from "./repair";
export * from "./sell-customers";
