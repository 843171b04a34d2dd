export { awaitStoneMaskBake } from "./pending-bakes";
export { createStoneSlot, StoneSlot, type StoneSlotOptions, updateStoneSlotDecoration } from "./stone-slot";
export { carryOff, layDown, pickUp, putDown } from "./weight";
