export { drawFish, drawHuntCatch, drawPrize, drawQuarryFinds, drawWishes, type Throw } from "./gathering";
export { drawSeeds } from "./seeds";
export { drawAuctionItem, drawFirstJades, drawFreeGoods, drawFreeJades, drawGoods, drawJades } from "./trade";
