export { keepWithin } from "./keep-within";
export { awaitStoneMaskBake } from "./pending-bakes";
export { hangPriceTag, priceTagOf } from "./price-tag";
export { createStoneSlot, StoneSlot, type StoneSlotOptions, updateStoneSlotDecoration } from "./stone-slot";
export { carryOff, layDown, lift, pickUp, putDown } from "./weight";
