export { Bar, bar } from "./bar";
export {
  alternativeButton,
  backKey,
  badge,
  button,
  closeKey,
  hideUnavailableOffer,
  offer,
  offerWords,
  sign,
  tile,
  videoOffer,
} from "./buttons";
export { Entrance } from "./entrance";
export { onlyOn } from "./host-only";
export { lettering, words } from "./letters";
export { arrive, rises, springs } from "./motion";
export { board, CARD_TOP, DEEP, fullPage, panel, popUp, ribbon, SKY, STAGE, sheet, wall } from "./panel";
export { onTap, Press, shakeHead } from "./press";
export { Celebration, coinHeap, confetti, floating, prize, throwConfetti, twinkles } from "./prize";
export { coin, film, row } from "./row";
export { tickBox } from "./tick-box";
