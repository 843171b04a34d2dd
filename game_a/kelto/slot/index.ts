export { keepWithin } from "./keep-within";
export { awaitStoneMaskBake } from "./pending-bakes";
export { hangPriceTag, priceTagOf } from "./price-tag";
export { animateShadow, dropIn, flyAway, pickUp, putDown } from "./stone-motion";
export { createStoneSlot, StoneSlot, type StoneSlotOptions, updateStoneSlotDecoration } from "./stone-slot";
