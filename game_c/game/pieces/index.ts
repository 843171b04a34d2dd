export { groove } from "./bar";
export { Button, badgeButton, button } from "./button";
export { atFoot, atHead, headLine, isTall, SpansWindow, STAGE } from "./edges";
export { Hint, hint, type Way } from "./hint";
export { BRUSHED, ENGRAVED, GUIDE_PLATE, NUMBER, PLAIN, RIMMED, TITLE } from "./letters";
export { dust, glints, glow, lampLight, rain, shower, sparks, throwSparks } from "./lights";
export { breathes, hovers, shakeHead, spring, stamp } from "./motion";
export { icon, price, row } from "./row";
