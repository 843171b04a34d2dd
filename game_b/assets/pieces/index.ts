export { type KeyOptions, mainButton, pictureKey, signKey, travelButton, videoButton } from "./buttons";
export { type CellOptions, itemCell, wanted } from "./cells";
export { price, purse } from "./gold";
export * from "./letters";
export { PAGE, page, turningRays, veil } from "./page";
export { bubble, card, type DialogOptions, dialog, nameplate, panel, ribbon, slate, tag, ui } from "./panels";
