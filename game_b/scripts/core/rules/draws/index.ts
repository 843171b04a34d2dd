export { drawFish, drawHuntCatch, drawPrize, drawQuarryFinds, drawWishes, type Throw } from "./gathering";
export { offeredPrize } from "./offered-prize";
export { isNeedDrawn } from "./promised";
export { drawSeeds } from "./seeds";
export { drawAuctionItem, drawFirstJades, drawFreeGoods, drawFreeJades, drawGoods, drawJades } from "./trade";
