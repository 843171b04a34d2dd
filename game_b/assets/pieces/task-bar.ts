import { type ElementOptions, middle, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { sized, TALK } from "./letters";

/** The scroll before a task's title, in a box of 76. */
export const taskScroll = picture("scroll", "publicRes://hud/scroll", middle(38, 38));

/**
 * A task's title on a plate, which its script makes wider than the label by 85. It begins behind the scroll, folds
 * towards that by its horizontal scale, and grows upwards with the lines of the title. A tap on it is one on `fold`.
 */
export const taskPlate = (name: string, label: string, fold: string | null, options: ElementOptions = {}) =>
  picture(name, "publicRes://ui/chip", { x: 20, y: 64, w: 485, h: 64, pivot: [0, 1], ...options }, [
    text(label, "", sized(TALK, 27), { x: 46, y: 32, pivot: [0, 0.5], rich: true, align: "left", follow: { y: 0.5 } }),
    fold !== null &&
      button(fold, { w: 485, h: 64, transition: "none", follow: { w: 1, h: 1 } }, [
        picture("", "publicRes://hud/fold", { ...middle(461, 31), follow: { x: 1, y: 0.5 } }),
      ]),
  ]);
