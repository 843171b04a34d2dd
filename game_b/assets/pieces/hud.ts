import { box, middle, type Place, picture, text } from "#engine/layout";
import { type ButtonOptions, button } from "#engine/widgets";
import { pictureKey } from "./buttons";
import { AMOUNT, CAPTION, sized, TALK } from "./letters";

const hud = (name: string, place: Place) => picture("", `publicRes://hud/${name}`, place);
const ui = (name: string, place: Place) => picture("", `publicRes://ui/${name}`, place);

/** Who I am: the portrait, a round picture 84 wide, with day, clock and gold beside it. 312 by 116. */
export const infoFrame = (name: string, place: Place) =>
  box(name, { ...place, w: 312, h: 116 }, [
    ui("chip", { x: 70, y: 6, w: 242, h: 44 }),
    text("$dateLb", "", sized(TALK, 24), { x: 128, y: 28, pivot: [0, 0.5] }),
    text("$timeLb", "", sized(TALK, 24), { x: 298, y: 28, pivot: [1, 0.5] }),
    ui("chip-gold", { x: 70, y: 58, w: 222, h: 52 }),
    ui("coin", middle(134, 84, 48, 48)),
    text("$goldLb", "", sized(AMOUNT, 31), middle(222, 84, 128, 48)),
    hud("portrait-sky", middle(58, 58)),
    picture("$portraitSp", null, middle(58, 58, 84, 84)),
    hud("portrait-ring", middle(58, 58)),
  ]);

/** A way that the frame offers: a square key with a picture of "hud/" and its name. */
export const hudKey = (name: string, icon: string, title: string, options: Parameters<typeof pictureKey>[3] = {}) =>
  pictureKey(name, `publicRes://hud/${icon}`, title, options);

/** The phone, larger than the other keys: 142 by 150. */
export const phoneKey = (name: string, dot: string, place: Place) =>
  pictureKey(name, "publicRes://hud/phone", "手机", { ...place, w: 142, h: 150, size: 32, finish: "leaf" }, [
    picture(dot, "publicRes://ui/badge", { ...middle(132, 10), hidden: true }),
  ]);

/** The board that leads to another district, 188 by 78: it reaches to the screen's right edge. */
export const districtKey = (name: string, icon: "city" | "slum", title: string, options: ButtonOptions = {}) =>
  button(name, { ...options, w: 188, h: 78 }, [
    hud("district", {}),
    hud(icon, middle(40, 38, 80, 80)),
    text("title", title, sized(CAPTION, 29), middle(118, 38, 110, 60)),
  ]);
