import { box, middle, type Place, part, picture, text } from "#engine/layout";
import { type ButtonOptions, button } from "#engine/widgets";
import { FMButton } from "../../scripts/core/components/fm-button";
import { type KeyOptions, pictureKey } from "./buttons";
import { AMOUNT, CAPTION, sized, TALK } from "./letters";

const hud = (name: string, place: Place) => picture("", `publicRes://hud/${name}`, place);
const ui = (name: string, place: Place) => picture("", `publicRes://ui/${name}`, place);

/** The player's portrait, which is a round picture 84 wide, with day, time and gold beside it. 312 by 116. */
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

type HudKeyOptions = KeyOptions & { finish?: "sun" | "leaf" | "sky" };

/** A button of the main screen: square, with an icon from "hud/" and a caption. */
export const hudKey = (
  name: string,
  icon: string,
  title: string,
  options: HudKeyOptions = {},
  extras?: Parameters<typeof pictureKey>[4],
) =>
  pictureKey(name, `publicRes://hud/${icon}`, title, { size: title.length > 3 ? 25 : undefined, ...options }, extras);

/** The button of the roadmap, 116 by 104, with the remaining time on a plate below it. */
export const roadmapKey = (name: string, left: string, place: KeyOptions) =>
  hudKey(name, "roadmap", "重夺家业", { ...place, w: 116, h: 104, finish: "sun" }, [
    picture("plate", "publicRes://ui/chip", { ...middle(58, 127), w: 116, h: 40 }, [
      text(left, "", sized(TALK, 22), middle(58, 19, 100, 34)),
    ]),
  ]);

/** The button of the phone, which is larger than the others: 142 by 150. "dot" and "waves" are shown while it rings. */
export const phoneKey = (name: string, dot: string, place: KeyOptions) =>
  pictureKey(name, "publicRes://hud/phone", "手机", { ...place, w: 142, h: 150, size: 32, finish: "leaf" }, [
    picture("waves", "publicRes://hud/ringing", { ...middle(71, 75), hidden: true }),
    picture(dot, "publicRes://ui/badge", { ...middle(132, 10), hidden: true }),
  ]);

/**
 * The sign that leads to the other district, with a small picture of it. 172 by 124. Its anchor is on the picture,
 * since hints
 * are placed at the anchor.
 */
export const districtKey = (name: string, to: "city" | "slum", title: string, options: ButtonOptions = {}) =>
  button(name, { ...options, w: 172, h: 124, pivot: [46 / 172, 35 / 124], parts: [part(FMButton)] }, [
    hud(`board-${to}`, { y: 46 }),
    hud(to, middle(46, 34)),
    text("title", title, sized(CAPTION, 33), middle(80, 84, 130, 60)),
  ]);
